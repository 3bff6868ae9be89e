/*
 * Draws the top of a reward card: token count, title, subtitle and icon in one row, with a single
 * line below for either the programme or the expiry. Titles and icon are looked up from the
 * reward, while the expiry comes ready-made from the parent. The programme line takes precedence,
 * so a reward with a programme label shows no expiry here. Spoken labels are built apart from the
 * visible text, because the visible text is shortened.
 */
import { RewardIcon } from '#/content-components/tags/RewardIcon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { Reward } from '../model/rewardKinds';
import { isQvProReward } from '../model/rewardOrder';
import { getRewardsCardTitleForReward } from '../model/rewardTitles';
import { generosityIconMap } from '../model/rewardVocabulary';
import type { useRewardCardExpiry } from './useRewardCardExpiry';

/**
 * Follows the return type of the hook, including undefined for a reward without an expiry to show.
 */
type Expiry = ReturnType<typeof useRewardCardExpiry>;

/**
 * The row is read out as one element through its label, not tag and text separately. When both
 * flags are set, the expired tag wins over the expiring one.
 */
function ExpiryLine({ text, label, isExpiringSoon, isExpired }: NonNullable<Expiry>) {
  return (
    <Row alignChildren="center" gap="siblingSpace" accessible accessibilityLabel={label}>
      {(isExpiringSoon || isExpired) && (
        <Row paddingX="smaller" borderRadius="default" backgroundColor="warningSubtle">
          <Text fontSize="tinycopy" fontVariation="bold">
            {QVLocalisedString(`generosity.rewardCard.header.${isExpired ? 'expiredTag' : 'expiringTag'}`)}
          </Text>
        </Row>
      )}
      <Text fontSize="tinycopy" textTransform="uppercase">
        {text}
      </Text>
    </Row>
  );
}

/** What a reward is worth, how often, and until when. */
export function RewardCardHeader({ reward, expiry }: { reward: Reward; expiry: Expiry }) {
  const { title, subtitle } = getRewardsCardTitleForReward(reward);
  // The map is read by reward type without a fallback, so each type that reaches this card needs
  // an entry in it.
  const { iconName, iconBackground } = generosityIconMap[reward.type];
  const { numberOfTokens, restrictionHighlight, exclusivity } = reward;
  // Spoken form of the count: 3 gives "3 times ", with the trailing space that parts it from the
  // title, and 1 gives an empty string, which also hides the visible count. For 12 the label says
  // "12 times " while the card shows "9+".
  const count = numberOfTokens > 1 ? `${numberOfTokens} times ` : '';
  // Brings its own separator, so it can be appended as it is: "Football" becomes " | Football",
  // and no highlight leaves no stray bar.
  const highlight = restrictionHighlight ? ` | ${restrictionHighlight}` : '';
  // A label from the exclusivity content comes before the general tag. Only null or undefined
  // moves on to the tag; an empty label stays empty and lets the expiry line show.
  const programme =
    exclusivity?.content?.rewardCardLabel ??
    (isQvProReward(reward) ? QVLocalisedString('generosity.rewardCard.header.qvProTag') : undefined);
  return (
    <Column gap="smaller" paddingBottom="siblingSpace" borderBottomWidth={1} borderColor="default">
      <Row alignChildren="center" gap="siblingSpace">
        {count !== '' && (
          <Text fontSize="title" fontVariation="bold">
            {numberOfTokens < 10 ? `${numberOfTokens}x` : '9+'}
          </Text>
        )}
        <Column fill accessible accessibilityLabel={`${count}${title} ${subtitle}${highlight}`}>
          <Text fontSize="title" fontVariation="bold" numberOfLines={1}>
            {title}
          </Text>
          <Text fontSize="smallcopy" numberOfLines={1}>
            {subtitle}
            {highlight}
          </Text>
        </Column>
        <Column
          width={40}
          height={40}
          borderRadius={20}
          backgroundColor={iconBackground}
          alignChildren="center"
          contentPosition="center"
        >
          <RewardIcon
            iconName={iconName}
            remoteIconUrl={reward.type === 'ADAPTIVE' ? reward.content?.group?.iconUrl : undefined}
            size="lg"
          />
        </Column>
      </Row>
      {programme ? (
        <Text fontSize="tinycopy" textTransform="uppercase">
          {programme}
        </Text>
      ) : (
        expiry && <ExpiryLine {...expiry} />
      )}
    </Column>
  );
}
