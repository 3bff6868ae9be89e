import { type CopyKey } from '#/config/copy/QVLocalisedString';
import { Tag } from '#/design-system/shared/tags/Tag';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';

interface NewFloatingBannerProps {
  title: CopyKey;
  description: CopyKey;
  /** Dismisses it. */
  onPress: () => void;
}

/** Introduces something to customers who see it for the first time. */
export const NewFloatingBanner = ({ title, description, onPress }: NewFloatingBannerProps) => (
  <Row
    marginY={12}
    marginX="screenEdge"
    padding="siblingSpace"
    contentDistribution="space-between"
    borderWidth={1}
    borderRadius={4}
    borderColor="information"
    backgroundColor="informationBackground"
  >
    <Column shrink maxWidth="95%">
      <Row alignChildren="center" gap="siblingSpace">
        <Text shrink fontVariation="700" lineHeight={26}>
          {QVLocalisedString(title)}
        </Text>
        <Tag
          title={QVLocalisedString('account.titles.new')}
          backgroundColour="newTag"
          textColour="newTagText"
          align="center"
        />
      </Row>
      <Text lineHeight="default">{QVLocalisedString(description)}</Text>
    </Column>
    <Touchable
      hitSlop={10}
      accessibilityRole="button"
      accessibilityLabel="dismiss-icon"
      alignSelf="start"
      onInteraction={onPress}
    >
      <Icon name="cross" size={24} fill="link" />
    </Touchable>
  </Row>
);
