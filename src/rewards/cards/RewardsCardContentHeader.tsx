/*
 * Draws the top of a rewards card for both reward tokens and bonus wallets: count, titles and
 * icons in one row, and below it a line with the programme or the expiry. A wallet has no token
 * fields, so defaults stand in for them and the same layout serves both. Heights go through
 * roomForText, so that rows can follow the text size. The flag for exclusive frames decides
 * whether QvPro rewards are marked here.
 */
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { roomForText } from '#/config/theme/textScale';
import { RewardIcon } from '#/content-components/tags/RewardIcon';
import { Tag } from '#/design-system/shared/tags/Tag';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Circle } from '#/design-system/sportsbook/layout/Circle';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { isGenerosityXSellWallet, type RewardOrXSellWallet } from '../model/rewardKinds';
import { isRewardOrXSellQvPro } from '../model/rewardOrder';
import { getRewardsCardTitleForReward } from '../model/rewardTitles';
import { RewardsRestrictionIcon } from './RewardsRestrictionIcon';
import type { RewardCardExpiry } from '../expiry/useRewardCardExpiry';
import { generosityIconMap } from '../model/rewardVocabulary';
import { getSweepstakeFlagProperties } from '../model/sweepstakeProperties';

/** The icon of a reward's kind; an adaptive token brings its own. */
function getRewardIcon(reward: RewardOrXSellWallet) {
  // The base look for the type; the spread below keeps its background, while a campaign may
  // replace the icon's name.
  const look = generosityIconMap[reward.type];
  // Only sweepstakes ask for campaign properties. When there are none, or they name no icon, the
  // icon from the map stays.
  const campaign = reward.type === 'SWEEPSTAKE' ? getSweepstakeFlagProperties() : undefined;
  return {
    ...look,
    iconName: campaign?.iconName ?? look.iconName,
    remoteIconUrl: reward.type === 'ADAPTIVE' ? reward.content?.group?.iconUrl : undefined,
  };
}

/**
 * Shared by the restriction icon and the reward's circle, so the two line up side by side.
 */
const ICON_CONTAINER_SIZE = 40;
const ICON_SIZE = 24;
/** Longer titles would lose their end beside the icons. */
const LARGE_TITLE_MAX_CHARACTERS = 7;

/** How many rewards of the same kind the card stands for. */
const MultipleTokenIndicator = ({ numberOfTokens }: { numberOfTokens: number }) => (
  <Column
    width={roomForText(30)}
    height={roomForText(42)}
    borderWidth={2}
    borderRadius="default"
    borderColor="contentStrong"
    alignChildren="center"
    contentPosition="center"
  >
    <Text fontSize="title" fontVariation="bold" color="contentStrong">
      {numberOfTokens < 10 ? `${numberOfTokens}x` : '9+'}
    </Text>
  </Column>
);

/**
 * Title and subtitle are held to one line each. A title of 7 characters still gets the large font,
 * one of 8 gets the smaller; the line height is 28 in both cases, so the switch does not move the
 * subtitle.
 */
interface TitlesProps {
  title: string;
  subtitle: string;
  /**
   * Follows the subtitle on the same line after a bar. The spaces around the bar are non-breaking,
   * which keeps it attached to its neighbours.
   */
  tertiaryTitle?: string;
}

const Titles = ({ title, subtitle, tertiaryTitle }: TitlesProps) => (
  <Column fill>
    <Text
      fontSize={title.length > LARGE_TITLE_MAX_CHARACTERS ? 'smallheading' : 'largeModal'}
      lineHeight={28}
      fontVariation="bold"
      color="contentStrong"
      numberOfLines={1}
    >
      {title}
    </Text>
    <Text fontSize="subheading" lineHeight="large" fontVariation="bold" color="contentStrong" numberOfLines={1}>
      {subtitle}
      {tertiaryTitle ? <Text fontVariation="default">{`\u00a0|\u00a0${tertiaryTitle}`}</Text> : null}
    </Text>
  </Column>
);

/**
 * Takes a plain string and keeps it to one line, giving programme and expiry the same look in the
 * row of fixed height.
 */
const CapitalsLine = ({ children }: { children: string }) => (
  <Text
    fontSize="smallcopy"
    fontVariation="condensed"
    textTransform="uppercase"
    color="contentStrong"
    numberOfLines={1}
  >
    {children}
  </Text>
);

/**
 * The whole row is read out through one label. The tag and clock appear when the reward is about
 * to expire or already has; if both flags are set, the tag says expired. The automatic left margin
 * pushes the clock and the expiry text to the far end, while without a tag the text starts at the
 * left.
 */
const ExpiryLine = ({ expiryString, accessibilityLabel, isExpiringSoon, isExpired }: RewardCardExpiry) => (
  <Row fill alignChildren="center" accessible accessibilityLabel={accessibilityLabel}>
    {(isExpiringSoon || isExpired) && (
      <>
        <Tag
          title={QVLocalisedString(`generosity.rewardCard.header.${isExpired ? 'expiredTag' : 'expiringTag'}`)}
          backgroundColour="warningBanner"
          textColour="contentStrong"
          align="center"
        />
        <Row marginLeft="auto" marginRight="smaller">
          <Icon name="clock" size={16} fill="warningBannerBackground" />
        </Row>
      </>
    )}
    <CapitalsLine>{expiryString}</CapitalsLine>
  </Row>
);

interface RewardsCardContentHeaderProps {
  reward: RewardOrXSellWallet;
  /**
   * Undefined removes the expiry line, and the title row then gets a bottom margin in its place.
   */
  expiry: RewardCardExpiry | undefined;
}

/** What a reward is worth, how often, what for, and until when or for whom. */
export function RewardsCardContentHeader({ reward, expiry }: RewardsCardContentHeaderProps) {
  const hasExclusiveFrames = useFeatureFlag(Flag.VESKO_ENABLE_EXCLUSIVE_REWARD_FRAMEWORK_QV_PRO);
  // With the flag on this is false even for a QvPro reward, so the general tag is not used and the
  // token count can show. With it off, a QvPro reward gets the tag and its count is not drawn,
  // though the spoken label still has it.
  const isQvPro = !hasExclusiveFrames && isRewardOrXSellQvPro(reward);
  // A wallet is read as an empty object: one token, no highlight and no exclusivity.
  const { numberOfTokens = 1, restrictionHighlight, exclusivity } = isGenerosityXSellWallet(reward) ? {} : reward;
  const { title, subtitle } = getRewardsCardTitleForReward(reward);
  // The background belongs to the circle around the icon; the rest is spread onto RewardIcon
  // itself.
  const { iconBackground, ...icon } = getRewardIcon(reward);

  // Only for the spoken label: 2 tokens give "2 times " before the title, a single one gives
  // nothing.
  const count = numberOfTokens > 1 ? `${numberOfTokens} times ` : '';
  // Begins with a full stop so that speech pauses after the subtitle. The visible title row uses a
  // bar instead.
  const highlight = restrictionHighlight ? `. ${restrictionHighlight}` : '';
  // A label from the exclusivity content wins over the QvPro tag. If either is present, it takes
  // the place of the expiry line.
  const programme =
    exclusivity?.content?.rewardCardLabel ??
    (isQvPro ? QVLocalisedString('generosity.rewardCard.header.qvProTag') : undefined);
  return (
    <Column borderBottomWidth={1} borderColor="default">
      <Row
        height={roomForText(48)}
        marginBottom={expiry ? 0 : 'siblingSpace'}
        alignChildren="center"
        gap="siblingSpace"
        accessible
        accessibilityLabel={`${count}${title} ${subtitle}${highlight}`}
      >
        {!isQvPro && numberOfTokens > 1 && <MultipleTokenIndicator numberOfTokens={numberOfTokens} />}
        <Titles title={title} subtitle={subtitle} tertiaryTitle={restrictionHighlight} />
        <Row aria-hidden>
          <RewardsRestrictionIcon reward={reward} containerSize={ICON_CONTAINER_SIZE} iconSize={ICON_SIZE} />
          <Circle size={ICON_CONTAINER_SIZE} backgroundColor={iconBackground}>
            <RewardIcon {...icon} size="lg" />
          </Circle>
        </Row>
      </Row>
      {(programme || expiry) && (
        <Row height={roomForText(36)} alignChildren="center">
          {programme ? <CapitalsLine>{programme}</CapitalsLine> : expiry && <ExpiryLine {...expiry} />}
        </Row>
      )}
    </Column>
  );
}
