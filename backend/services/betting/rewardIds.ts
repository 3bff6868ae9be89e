import * as v from 'valibot';
import type { Reward } from '../../world/book/bookTypes.ts';

/** Wallets are known by numbers: a bonus bet by the reward's, the customer's own money by these. */
export const OWN_WALLETS = { DEPOSITS: 1, WINNINGS: 2, BONUS: 3 };

/** The first of the tokens that a reward may bring. */
export const tokenIdOf = ({ rewardId }: Pick<Reward, 'rewardId'>) => `${rewardId}#1`;

export const tokenId = v.pipe(v.string(), v.regex(/^\d+#1$/, 'This is no token that was offered.'));
export const findRewardId = (token: v.InferOutput<typeof tokenId>) => Number.parseInt(token, 10);
