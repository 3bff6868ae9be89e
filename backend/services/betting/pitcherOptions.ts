import { EventTypeId } from '#/config/sports/eventTypeId';
import { type BetCombination, WinRunnerOddsOptionType } from '#/services/documents/implyBets';
import type { BetLeg } from '../../world/book/bookTypes.ts';
import { isEvent, type MarketParent } from '../../world/parents.ts';
import type { SportEvent } from '../../world/worldTypes.ts';

const namePitcherOptions = ({ home, away }: SportEvent) => [
  { optionType: WinRunnerOddsOptionType.ACTION_PITCHER, name: 'Any pitchers' },
  { optionType: WinRunnerOddsOptionType.LISTED_AWAY_PITCHER, name: `${away.shortName}: listed pitcher` },
  { optionType: WinRunnerOddsOptionType.LISTED_HOME_PITCHER, name: `${home.shortName}: listed pitcher` },
  { optionType: WinRunnerOddsOptionType.LISTED_BOTH_PITCHER, name: 'Both listed pitchers' },
];

/** Who bets on a baseball game before it starts says which pitchers must begin it for the bet to stand. */
export function listPitcherOptions([leg, ...others]: readonly BetLeg[]): BetCombination['pitcherOptions'] {
  const [part, ...more] = leg?.parts ?? [];
  const event = part?.parent;
  if (others.length + more.length > 0 || !isEvent(event) || event.eventTypeId !== EventTypeId.BASEBALL)
    return undefined;
  if (event.phase !== 'upcoming' || part?.market.marketType !== 'MONEY_LINE') return undefined;
  return namePitcherOptions(event);
}

/** What a bet was placed with, as its receipt names it. */
export const findPitcherOptions = (parent: MarketParent | undefined, chosen: readonly { optionType: string }[]) =>
  isEvent(parent)
    ? namePitcherOptions(parent).filter((option) => chosen.some(({ optionType }) => optionType === option.optionType))
    : [];
