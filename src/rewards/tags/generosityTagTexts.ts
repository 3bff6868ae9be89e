import LocalisedString, { asKitCopyKey } from '#/config/copy/LocalisedString';
import { dollarFormatter } from '#/store/maths/money';
import { ReceiptRewardBranding } from '../model/rewardVocabulary';
import { getSweepstakeFlagProperties } from '../model/sweepstakeProperties';

/** A reward that a bet used, as its tag names it. */
export interface GenerosityTagRecord {
  type: string;
  /** Of a boost, in percent; 0 for one whose size isn't told. */
  generosity?: number;
  /** Of a bonus bet or bonus funds, in dollars. */
  balance?: number;
  /** The bonus bet that came back for a bet given up for a token, in dollars. */
  bonusBetBalancePayout?: number;
  branding?: ReceiptRewardBranding;
  /** An adaptive token brings its own words. */
  rewardUsedTag?: string;
  betIsSettled?: boolean;
  betResult?: string;
  hasTokenLegTriggered?: boolean;
}

/** The empty text for a reward that this version of the app has no name for. */
export function getGenerosityTagCopy(tag: GenerosityTagRecord, multipleBonusBetsUsed = false): string {
  const { type, branding, rewardUsedTag = '' } = tag;
  if (type === 'ADAPTIVE') return rewardUsedTag;
  if (type === 'BONUS_FUNDS') return LocalisedString('betslip.betSlipContainer.bonusFunds.tag');
  if (type === 'BONUS_BET' && multipleBonusBetsUsed) return LocalisedString('betslipRewards.BONUS_BET.pluralTag');
  const campaign = type === 'SWEEPSTAKE' ? getSweepstakeFlagProperties() : undefined;
  if (campaign) return campaign.tag;
  const tier = branding === ReceiptRewardBranding.QV_PRO ? '.qvPro' : '';
  const key = asKitCopyKey(`betslipRewards.${type}${tier}.tag`);
  const copy = LocalisedString(key);
  return copy === key ? '' : copy;
}

export function formatGenerosityValue({ generosity, balance, bonusBetBalancePayout }: GenerosityTagRecord): string {
  if (generosity) return `${generosity}%`;
  const amount = balance || bonusBetBalancePayout;
  return amount ? dollarFormatter(amount) : '';
}

/** An early win that came to nothing: the bet was lost, or settled before the team led by enough. */
export const isSpentEarlyWin = ({ type, betIsSettled, betResult, hasTokenLegTriggered }: GenerosityTagRecord) =>
  type === 'EARLY_WIN' && betIsSettled === true && (betResult === 'LOST' || hasTokenLegTriggered === false);
