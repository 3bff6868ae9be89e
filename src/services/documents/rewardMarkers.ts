/** Marks that the reward service writes into a reward's description or a wallet's label. */
export const DESCRIPTION_PREFIXES = {
  SWEEPSTAKE: '%S',
  UNSUPPORTED: '%U',
  QVPRO: '%QVP',
  VIP: '%VIP',
  VELMORA: '%SV',
} as const;
export type RewardPrefix = keyof typeof DESCRIPTION_PREFIXES;

export const ALL_REWARD_DESCRIPTION_PREFIXES = Object.values(DESCRIPTION_PREFIXES);

/** In dollars: a wallet of bonus cash that holds this much is an entry for a sweepstake. */
export const SWEEPSTAKE_AMOUNT = 0.01;

/** The mark may stand anywhere. That of the loyalty programme passes for a sweepstake's, too. */
export const hasRewardPrefix = (text: string | undefined, prefix: RewardPrefix) =>
  text?.includes(DESCRIPTION_PREFIXES[prefix]) === true;

/** "1234#5" is a token of the reward 1234. Some services name the token, others the reward. */
export const getRewardBaseId = (id: number | string) => String(id).replace(/#.*/s, '');
/** A text that is no number stays what it is: the services know the reward by it. */
export function stripAndConvertIdToNumber(id: number | string): number | string {
  const baseId = getRewardBaseId(id);
  const number = Number(baseId);
  return String(number) === baseId ? number : baseId;
}

/** A token of the reward, whichever of its ids is given. Tokens are kept by their own. */
export function findRewardToken<Token>(tokens: Readonly<Record<string, Token>>, id: number | string) {
  const baseId = getRewardBaseId(id);
  const tokenId = id in tokens ? id : Object.keys(tokens).find((other) => getRewardBaseId(other) === baseId);
  return tokenId === undefined ? undefined : tokens[tokenId];
}
