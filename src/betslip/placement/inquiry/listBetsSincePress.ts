import type { Dependencies } from '#/app/dependencies';
import { ApiKey, HostType } from '#/config/environment/hostTypes';
import { MY_BETS_PARAMS, MY_BETS_RECORDS_BATCH } from '#/services/documents/myBets';
import type { MyBetDetails } from '#/services/documents/myBetRecords';
import type { Attempt } from './attemptNotes';

type Press = Pick<Attempt, 'pressedAt' | 'serverTimeOffset' | 'region'>;

/** The service's clock and ours differ by some seconds. */
const CLOCK_TOLERANCE_IN_MS = 5_000;

/** By the service's clock: what a press has placed isn't older. */
export const getPressTime = ({ pressedAt, serverTimeOffset }: Press) =>
  pressedAt + serverTimeOffset - CLOCK_TOLERANCE_IN_MS;

/** Newest first, up to the press. */
async function listBets({ methods, runtimeEnv }: Dependencies, press: Press, isSettled: boolean) {
  const pressedAt = getPressTime(press);
  const isSincePress = ({ placedDate = '', settledDate = placedDate }: MyBetDetails) =>
    Date.parse(isSettled ? settledDate : placedDate) >= pressedAt;
  const newestFirst = { sortDirection: MY_BETS_PARAMS.DESC, sortParameter: MY_BETS_PARAMS.PLACEMENT_DATE };
  const found: MyBetDetails[] = [];
  for (let from = 1; ; from += MY_BETS_RECORDS_BATCH) {
    const to = from + MY_BETS_RECORDS_BATCH - 1;
    const apiKey = runtimeEnv.getApiKey(ApiKey.QUORVEL);
    const { getMyBets } = methods[HostType.SB_API];
    const page = getMyBets.fetch(apiKey, isSettled, from, to, press.region, undefined, newestFirst);
    const { bets, moreAvailable } = await page.promise;
    const recent = bets.filter(isSincePress);
    found.push(...recent.filter(({ placedDate = '' }) => Date.parse(placedDate) >= pressedAt));
    // An empty page is the last one, whatever it says.
    if (!moreAvailable || bets.length === 0 || recent.length < bets.length) return found;
  }
}

/** All bets that the customer has placed since, whatever has become of them. */
export async function listBetsSincePress(dependencies: Dependencies, press: Press): Promise<MyBetDetails[]> {
  // Open ones first: a bet that is settled meanwhile moves to the list that is asked for next.
  const open = await listBets(dependencies, press, false);
  return [...open, ...(await listBets(dependencies, press, true))];
}
