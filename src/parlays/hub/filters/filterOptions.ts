/*
 * Builds the option lists for the hub's three filters: sports with competitions, odds and bet
 * types. Each option pairs an id and a localised text with the value that goes to the store, and
 * each list starts with the choice that restricts nothing. The lists are computed on every call,
 * as texts depend on the language and, for odds, on the notation.
 */
import type { OddsDisplayType } from '#/store/maths/displayOdds';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { BettingOpportunityType } from '#/services/opportunities/vocabulary';
import { getRunnerDisplayOdds } from '#/store/maths/displayOdds';
import type { CompetitionOption, ParlayHubState } from '../../model/parlayHubSlice';

/** What a filter of the hub offers; the first choice leaves nothing out. */
export interface FilterOption<Value> {
  /**
   * Unique within one list only; the odds and the bet types both use -1 for their first choice.
   */
  id: string;
  text: string;
  /**
   * Has to equal what the store holds after the choice, member by member, because that is how the
   * present option is found again.
   */
  value: Value;
}

/** A sport, one of the service's competitions, or neither. */
export interface SportOrCompetition {
  sport?: string;
  competition?: string;
}

/**
 * The keys double as keys of the localised sport names, so a new sport needs a text under the same
 * key.
 */
const sports = {
  americanFootball: EventTypeId.AMERICAN_FOOTBALL,
  basketball: EventTypeId.BASKETBALL,
  baseball: EventTypeId.BASEBALL,
  iceHockey: EventTypeId.ICE_HOCKEY,
  football: EventTypeId.FOOTBALL,
  tennis: EventTypeId.TENNIS,
} as const;

/** First the sports by name, then the competitions as the service lists them. Their ids may meet, so each has a prefix. */
export function listSportOptions(competitions: readonly CompetitionOption[]): FilterOption<SportOrCompetition>[] {
  const { defaultOption, options } = QVLocalisedString('parlayHubFilters.sports');
  const names = Object.keys(sports) as (keyof typeof sports)[];
  // The names are sorted after translation, so the order of the sports differs between languages.
  // Only they are sorted; the choice for all stays first and the competitions last. A competition
  // with the id 6423 gets the option id competition-6423, while its value keeps the bare id.
  return [
    { id: 'all', text: defaultOption, value: {} },
    ...names
      .map((name) => ({ id: `sport-${sports[name]}`, text: options[name], value: { sport: String(sports[name]) } }))
      .sort((one, other) => (one.text < other.text ? -1 : 1)),
    ...competitions.map(({ id, text }) => ({ id: `competition-${id}`, text, value: { competition: id } })),
  ];
}

/** The same bounds in both notations: the service is asked in decimals. */
const oddsRanges = [
  { from: { decimal: 21, american: 2000 } },
  { from: { decimal: 11, american: 1000 }, to: { decimal: 21, american: 2000 } },
  { from: { decimal: 5, american: 400 }, to: { decimal: 11, american: 1000 } },
] as const;

export function listOddsOptions(
  displayOddsType: OddsDisplayType,
): FilterOption<ParlayHubState['selectedOddsFilter']>[] {
  const { defaultOption } = QVLocalisedString('parlayHubFilters.odds');
  // Takes both notations of one price and lets the display type pick. They agree because +400 wins
  // 4 for each 1 staked, which with the stake returned is 5 in decimals.
  const show = ({ decimal, american }: { decimal: number; american: number }) =>
    getRunnerDisplayOdds(displayOddsType, decimal, american);
  return [
    { id: '-1', text: defaultOption, value: undefined },
    ...oddsRanges.map((range, index) => {
      // The lower bound is in every range, so both texts need it; the upper one is formatted only
      // where it exists.
      const minOddsValue = show(range.from);
      const text =
        'to' in range
          ? QVLocalisedString('parlayHubFilters.odds.options.range', { minOddsValue, maxOddsValue: show(range.to) })
          : QVLocalisedString('parlayHubFilters.odds.options.over', { minOddsValue });
      // For the open range toOdds is absent, not undefined, which gives { fromOdds: 21 } and keeps
      // the deep comparison with the stored value exact.
      const value = { fromOdds: range.from.decimal, ...('to' in range && { toOdds: range.to.decimal }) };
      return { id: String(index + 1), text, value };
    }),
  ];
}

/**
 * Each value is a list because the store keeps the types as one, though an option here names a
 * single type at most. The empty list equals the store's initial value, so the first option is the
 * one shown at the start.
 */
export function listBetTypeOptions(): FilterOption<string[]>[] {
  const { defaultOption, options } = QVLocalisedString('parlayHubFilters.betTypes');
  return [
    { id: '-1', text: defaultOption, value: [] },
    { id: '0', text: options.sgp, value: [BettingOpportunityType.SGP] },
    { id: '1', text: options.sgpPlus, value: [BettingOpportunityType.SGP_PLUS] },
    { id: '2', text: options.parlay, value: [BettingOpportunityType.PARLAY] },
  ];
}
