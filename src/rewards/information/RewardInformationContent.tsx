/*
 * Lays out the help for one reward: icon, heading and bullets in a scrolling part, with the
 * buttons fixed below it. The words, icon and link come from getRewardHelpModalContent, so the
 * only kind this layout treats differently is the boost builder, which gets its table. Whether the
 * sheet is open is the caller's affair; the close button just calls back.
 */
import { useWindowDimensions } from 'react-native';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { RewardIcon } from '#/content-components/tags/RewardIcon';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { fullWidthButton } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { LinearGradient } from '#/design-system/sportsbook/layout/LinearGradient';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Heading } from '#/design-system/sportsbook/text/Heading';
import { Text } from '#/design-system/sportsbook/text/Text';
import { openExternalUrl } from '#/shell/openExternalUrl';
import type { Reward } from '../model/rewardKinds';
import { BoostBuilderTable } from './BoostBuilderTable';
import { getRewardHelpModalContent } from './rewardHelpContent';

/**
 * Used twice, as the height of the fade and as the padding under the scrolled content. They have
 * to match, or the last bullet could not be scrolled clear of the fade.
 */
const FADE_HEIGHT = 48;
/** Of the screen: the sheet leaves its owner in sight. */
const LARGEST_SHARE = 0.7;

/**
 * The text is the key, so one reward must not list the same bullet twice. The dot is centred in a
 * box of fixed height and not against the whole text, which may wrap over several lines. It is
 * hidden from screen readers, which would gain nothing from it.
 */
const InfoBullets = ({ body }: { body: readonly string[] }) =>
  body.map((text) => (
    <Row key={text} gap="siblingSpace" marginTop="small">
      <Row height={22} alignChildren="center" accessibilityHideChildren>
        <Icon name="bullet" size={4} fill="copy" />
      </Row>
      <Text fill lineHeight="large">
        {text}
      </Text>
    </Row>
  ));

/** Text that scrolls on under it fades into the ground. */
function ScrollFade() {
  const { gradientCoordinates } = useStyleTheme();
  // It lies over the scroll view, so it has to let touches through; otherwise a drag that starts
  // at the bottom would not scroll. The gradient runs straight down, from transparent to the plain
  // ground.
  return (
    <LinearGradient
      absolute
      bottom={0}
      width="97%"
      height={FADE_HEIGHT}
      pointerEvents="none"
      colors="transparentToPlain"
      start={gradientCoordinates.leftTop}
      end={gradientCoordinates.leftBottom}
    />
  );
}

interface RewardInformationContentProps {
  reward: Reward;
  closeInformationModal(): void;
}

/** How the reward works, and the way to a page that teaches more. */
export function RewardInformationContent({ reward, closeInformationModal }: RewardInformationContentProps) {
  // The hook re-renders when the window changes, so the limit follows a rotation: a height of 800
  // allows 560.
  const { height } = useWindowDimensions();
  // The remote icon and the link may both be absent. Without a link, or with an empty one, the
  // second button is left out.
  const { icon, remoteIconUrl, header, body, educationLink } = getRewardHelpModalContent(reward);
  // The scroll view may shrink but not grow: a short text makes a low sheet, while a long one
  // scrolls and leaves the buttons in view. The link's spoken label adds the header, so that it
  // tells which reward the page is about.
  return (
    <Column shrink maxHeight={height * LARGEST_SHARE}>
      <Column shrink>
        <ScrollView style={{ flexGrow: 0, flexShrink: 1 }}>
          <Column paddingX="screenEdge" paddingTop="base" paddingBottom={FADE_HEIGHT}>
            <Row alignChildren="center" gap="small">
              <RewardIcon iconName={icon} remoteIconUrl={remoteIconUrl} size="xxl" />
              <Column fill>
                <Heading fontSize="title">{header}</Heading>
                <Text fontSize="smallcopy" textTransform="uppercase" color="subCopy">
                  {QVLocalisedString('generosity.rewardHelpModal.subheading')}
                </Text>
              </Column>
            </Row>
            <InfoBullets body={body} />
            {reward.type === 'BOOST_BUILDER' && (
              <Column marginTop="base">
                <BoostBuilderTable />
              </Column>
            )}
          </Column>
        </ScrollView>
        <ScrollFade />
      </Column>
      <Column paddingX="screenEdge" paddingBottom="base" gap="smaller">
        <Button
          {...fullWidthButton}
          type="secondary"
          text={QVLocalisedString('generosity.promotionsHub.rewardInformation.closeButtonLabel')}
          onInteraction={closeInformationModal}
        />
        {educationLink ? (
          <Button
            {...fullWidthButton}
            type="tertiaryAlt"
            accessibilityRole="link"
            text={QVLocalisedString('generosity.rewardHelpModal.secondaryButtonCopy')}
            accessibilityLabel={`${QVLocalisedString('generosity.rewardHelpModal.secondaryButtonCopy')}, ${header}`}
            onInteraction={() => void openExternalUrl(educationLink)}
          />
        ) : null}
      </Column>
    </Column>
  );
}
