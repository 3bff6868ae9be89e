/*
 * Draws the header row of a list on the promotions hub: an icon with a counter on its corner, a
 * title with an optional line below, and a pill with the worth of the bonus bets. The parent
 * passes plain values and the header keeps no state. The parts that have nothing to say drop out,
 * so a caller can pass 0 or an empty text rather than choose another layout.
 */
import { roomForText } from '#/config/theme/textScale';
import { TalvoraIcon } from '#/design-system/shared/icons/TalvoraIcon';
import { Counter } from '#/design-system/sportsbook/buttons/Counter';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { Space } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { TokenIconName } from '#/design-system/talvora/icon/TokenIconName';
import { dollarFormatter } from '#/store/maths/money';

interface SubTitleProps {
  subTitleText: string;
  subTitleValue?: number | string;
}

/**
 * An empty `subTitleText` drops the whole line, the value included. The value is compared with
 * `undefined`, not tested for truth, so a 0 is still shown: 0 and 'rewards' read "0 rewards", with
 * the number in bold.
 */
const SubTitle = ({ subTitleText, subTitleValue }: SubTitleProps) =>
  subTitleText !== '' && (
    <Text fontSize="subtitle" color="contentDefault" numberOfLines={2}>
      {subTitleValue !== undefined && <Text fontSize="subtitle" fontVariation="bold">{`${subTitleValue} `}</Text>}
      {subTitleText}
    </Text>
  );

/** What the customer's bonus bets come to, in dollars. */
function RewardsBonusBetValue({ amount }: { amount: number }) {
  // Formatted once, so that the text on the screen and the label for screen readers can't differ.
  // The row is `accessible`, which makes it one element that is read by its label instead of by
  // its parts.
  const formattedValue = dollarFormatter(amount);
  return (
    <Row
      alignChildren="center"
      gap="smaller"
      paddingX="siblingSpace"
      paddingY="smaller"
      borderRadius={100}
      backgroundColor="generositySubtle"
      accessible
      accessibilityLabel={QVLocalisedString('generosity.promotionsHub.rewardsBanner.accessibility.bonusBetsBalance', {
        formattedValue,
      })}
    >
      <TalvoraIcon iconName="GenerosityBonusBet" size="md" />
      <Text fontSize="subheading" fontVariation="bold" color="contentStrong">
        {formattedValue}
      </Text>
    </Row>
  );
}

/**
 * The subtitle's props are inherited so that the header can pass them on as a rest object; a new
 * prop that isn't taken out by name there would end up in `SubTitle`.
 */
interface PromotionHubGenerosityHeaderProps extends SubTitleProps {
  titleText: string;
  /**
   * Hidden from screen readers, so `titleText` has to make sense without it.
   */
  iconName: TokenIconName;
  /** On the icon's corner; none for 0. */
  numberOfItems?: number;
  /** In dollars. */
  bonusBetsValue?: number;
  marginBottom?: Space;
}

/** Heads a list of rewards or promotions of the hub. */
export const PromotionHubGenerosityHeader = ({
  titleText,
  iconName,
  numberOfItems = 0,
  bonusBetsValue = 0,
  marginBottom,
  ...subTitle
}: PromotionHubGenerosityHeaderProps) => (
  <Row
    minHeight={roomForText(48)}
    marginBottom={marginBottom}
    paddingX="screenEdge"
    paddingY="smaller"
    alignChildren="center"
    gap="base"
    backgroundColor="content"
  >
    <Box absolute top={0} left={0}>
      <Icon name="rewardHeaderCorner" variant="ROTATE" size={48} />
    </Box>
    <Box>
      <Box aria-hidden>
        <TalvoraIcon iconName={iconName} size="lg" />
      </Box>
      {numberOfItems > 0 && (
        <Box absolute top={-5} right={-8}>
          <Counter counter={String(numberOfItems)} size={16} lineHeight={15} marginLeft={0} />
        </Box>
      )}
    </Box>
    <Column fill>
      <Text
        fontSize="subheading"
        fontVariation="bold"
        color="contentStrong"
        numberOfLines={1}
        accessibilityRole="header"
      >
        {titleText}
      </Text>
      <SubTitle {...subTitle} />
    </Column>
    {bonusBetsValue !== 0 && <RewardsBonusBetValue amount={bonusBetsValue} />}
  </Row>
);
