/*
 * Turns the rewards that came with a bet into a record of adaptive tokens, keyed by their
 * converted ids. A reward gets in only if the feature is on, its texts can be parsed and, without
 * qvProEnabled, its description lacks the QVPRO prefix. The others drop out silently, so the
 * result may hold an empty record but is never undefined.
 */
import { array, looseObject, optional, parseJson, pipe, safeParse, string } from 'valibot';
import type { AdaptiveTokenContent, Reward } from '#/rewards/model/rewardKinds';
import type { ApplicableRewardOnWire } from '#/services/documents/implyBets';
import { hasRewardPrefix, stripAndConvertIdToNumber } from '#/services/documents/rewardMarkers';
import { describeReward } from './rewardLabels';

const text = optional(string());
/**
 * Unknown keys are kept, but a number as title, for example, rejects the whole content and with it
 * the reward.
 */
const ContentSchema = pipe(
  string(),
  parseJson(),
  looseObject({
    betslipName: text,
    title: text,
    group: optional(
      looseObject({
        title: text,
        iconUrl: text,
        learnMoreUrl: text,
        howItWorksBullets: optional(array(string())),
        rewardUsedTag: text,
      }),
    ),
  }),
);

function getParsedAdaptiveTokenContent(cmsData: string | undefined): AdaptiveTokenContent | undefined {
  const { success, output } = safeParse(ContentSchema, cmsData);
  return success ? output : undefined;
}

type Restrictions = NonNullable<ApplicableRewardOnWire['reward']>['restrictions'];

/**
 * The first restriction with a stake wins and later ones are ignored. Without one, minStake and
 * maxStake stay undefined.
 */
const getStakeRestriction = (restrictions: Restrictions = []) =>
  restrictions.find(({ restrictionType }) => restrictionType?.stake)?.restrictionType?.stake;

/** The adaptive tokens of a bet. One without readable texts can't be shown. */
export function applicableRewardsMapper(
  applicableRewards: readonly ApplicableRewardOnWire[] = [],
  qvProEnabled = false,
  adaptiveTokenEnabled = false,
  isExclusiveFrameworkOn = false,
) {
  const adaptiveTokenRewards: Record<string, Reward> = {};
  for (const { reward } of adaptiveTokenEnabled ? applicableRewards : []) {
    const content = getParsedAdaptiveTokenContent(reward?.metadata?.cmsData);
    if (!reward || !content) continue;
    // A missing quantity counts as one token, while a 0 stays 0.
    const { description, expirationDate, quantity = 1, restrictions } = reward;
    if (!qvProEnabled && hasRewardPrefix(description, 'QVPRO')) continue;
    const id = stripAndConvertIdToNumber(reward.id);
    const stake = getStakeRestriction(restrictions);
    // If two rewards come to the same id, the later one replaces the earlier. The spread stands
    // first so that the fields below it win over any of the same name from describeReward.
    adaptiveTokenRewards[id] = {
      ...describeReward(description, expirationDate, isExclusiveFrameworkOn),
      id,
      type: 'ADAPTIVE',
      numberOfTokens: quantity,
      restrictions: { maxStake: stake?.max, minStake: stake?.min },
      content,
    };
  }
  return { adaptiveTokenRewards };
}
