/*
 * Shows reward cards in the gallery with made-up rewards: one list that covers the reward types,
 * one with variants of a single boost, and the skeleton for loading. The lists are built once,
 * when the module loads, from a token base that entries spread first and then override. Both lists
 * go through Cards, which remembers the reward whose conditions were asked for and hands it to one
 * description sheet below the cards.
 */
import { useState } from 'react';
import { ModuleNames } from '#/analytics';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { RewardsCard } from '#/rewards/cards/RewardsCard';
import { RewardsCardSkeleton } from '#/rewards/cards/RewardsCardSkeleton';
import { EntitlementTag, type Reward, type RewardOrXSellWallet, type RewardType } from '#/rewards/model/rewardKinds';
import {
  RestrictionType,
  RewardLinkDetailsTypes,
  RewardSportCompetitionIconType,
} from '#/rewards/model/rewardVocabulary';
import { RewardsDescriptionModal } from '#/rewards/sheet/RewardsDescriptionModal';
import type { GalleryKit } from './galleryTypes.ts';

const HOUR = 3_600_000;
/**
 * Counted from the moment the module loads, so the dates stay relative to now but stand still
 * while the page is open. inHours(0.4) lies 24 minutes ahead, inHours(-1) an hour back, which
 * gives an expired token.
 */
const inHours = (hours: number) => new Date(Date.now() + hours * HOUR).toISOString();
/**
 * Must be spread before an entry's own fields, or it would overwrite them. The entries built from
 * it all keep id 1, so the id can't tell cards apart and Cards uses the index as key.
 */
const ofToken = {
  id: 1,
  numberOfTokens: 1,
  expiry: inHours(100),
  linkDetails: { type: RewardLinkDetailsTypes.MyBets, label: 'Bet now' },
  readableRestrictions: [{ type: RestrictionType.BetType, text: 'Singles and parlays' }],
};
/**
 * Order matters: NO_SWEAT takes slice(1, 6), which is market type, odds, wager, in-play and bet
 * type, and leaves out the first and the last condition. An entry put in front shifts that choice.
 */
const conditions = [
  { type: RestrictionType.Contextual, text: 'Port Alden Harbors @ Westerlund Gales' },
  { type: RestrictionType.MarketType, text: 'Moneyline, spread and total points' },
  { type: RestrictionType.Odds, minText: 'Odds of -200', maxText: 'up to +500' },
  { type: RestrictionType.Wager, maxText: 'Wagers up to $25' },
  { type: RestrictionType.InPlay, text: 'Before the game starts' },
  { type: RestrictionType.BetType, text: 'Singles only' },
  { type: RestrictionType.Return, maxText: 'Up to $100 more in winnings' },
];

/**
 * The mapped type asks for an entry per RewardType, so a new type fails to compile until it has a
 * sample here. The type itself is left out because the key already holds it.
 */
const rewards: { [Type in RewardType]: Omit<Extract<Reward, { type: Type }>, 'type'> } = {
  BONUS_BET: { ...ofToken, balance: 12.5, numberOfTokens: 3 },
  PROFIT_BOOST: { ...ofToken, generosity: 30, expiry: inHours(5), readableRestrictions: conditions },
  LIVE_PROFIT_BOOST: { ...ofToken, generosity: 50, expiry: inHours(0.4), restrictionHighlight: 'NBA' },
  NO_SWEAT: { ...ofToken, readableRestrictions: conditions.slice(1, 6) },
  BET_BACK: { ...ofToken, expiry: inHours(-1) },
  BOOST_BUILDER: { ...ofToken, generosity: 20, numberOfTokens: 12 },
  EARLY_WIN: { ...ofToken, offset: 10 },
  SWEEPSTAKE: { ...ofToken, expiry: undefined },
  ADAPTIVE: { ...ofToken, content: { titleDestructuredPart1: 'Second Chance', titleDestructuredPart2: 'Token' } },
};
/**
 * Object.entries widens the keys to string and loses the tie between a type and its fields, hence
 * the cast. The checking has been done on the record above.
 */
const kinds: RewardOrXSellWallet[] = [
  ...Object.entries(rewards).map(([type, reward]) => ({ ...reward, type }) as Reward),
  { type: 'USER_CASINO_BONUS', balance: 25, fallbackRestrictionText: 'Use it on eligible casino games' },
  { type: 'USER_RACING_BONUS', balance: 7.5, fallbackRestrictionText: 'Use it on eligible races' },
];

/**
 * Serves twice: as the base of the variants below and as the reward the sheet holds while none is
 * chosen.
 */
const boost: Reward = { ...ofToken, type: 'PROFIT_BOOST', generosity: 40 };
const basketball = { type: RewardSportCompetitionIconType.SPORT, eventTypeId: 7522 };
const forSome: Reward[] = [
  { ...boost, icon: basketball, numberOfTokens: 2 },
  {
    ...boost,
    type: 'BOOST_BUILDER',
    icon: { type: RewardSportCompetitionIconType.COMPETITION, competitionName: 'NFL' },
  },
  { ...boost, entitlementTags: [EntitlementTag.QVPRO], exclusivity: { content: { rewardCardLabel: 'Members only' } } },
  {
    ...boost,
    exclusivity: {
      colors: { rewardCardBorderToken: 'rewardCardRacing', rewardCardGradientToken: 'rewardCardRacing' },
      content: { rewardCardLabel: 'For our guests' },
    },
  },
];

const ignore = () => undefined;

/** "See more" opens the sheet with all conditions. */
function Cards({ rewards }: { rewards: readonly RewardOrXSellWallet[] }) {
  // Undefined means that the sheet is closed; a card sets its reward through
  // openRestrictionsModal, and that alone opens it.
  const [described, setDescribed] = useState<RewardOrXSellWallet>();
  const close = () => setDescribed(undefined);
  return (
    <Row flexWrap="wrap" gap="base">
      {rewards.map((reward, index) => (
        <RewardsCard
          key={index}
          reward={reward}
          module={ModuleNames.PROMO_HUB_HOME}
          openInformationModal={ignore}
          openRestrictionsModal={setDescribed}
          onCloseSheet={ignore}
        />
      ))}
      <RewardsDescriptionModal
        isVisible={described !== undefined}
        selectedReward={described ?? boost}
        module={ModuleNames.PROMO_HUB_HOME}
        hideBottomSheetModal={close}
        onCloseSheet={close}
      />
    </Row>
  );
}

const kit: GalleryKit = {
  title: 'Rewards',
  sections: {
    'Reward cards': () => <Cards rewards={kinds} />,
    'For a sport, a league, members or guests': () => <Cards rewards={forSome} />,
    'While they load': () => <RewardsCardSkeleton />,
  },
};

export default kit;
