import { ExpandedLegItemVariant, type Leg } from '#/content-components/legs/leg';
import * as sportIcons from '#/design-system/talvora/icon/sportIcons';
import { formatAbsoluteDatesAbbreviated } from '#/config/dates/dateFormats';
import { formatHandicap, getShouldIncludeHandicap } from '#/config/text/handicaps';
import type { InfluencerCard } from '#/services/opportunities/opportunityDocuments';
import type { BettingOpportunity } from '#/services/opportunities/popularCards';
import type { SportsIcon } from '#/config/sports/sportsIcons';
import { getRunnerId } from '#/store/core/getRunnerId';
import { getRunnerDisplayOdds, type OddsDisplayType } from '#/store/maths/displayOdds';
import { getRunnerHandicap } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';

const drawings: Readonly<Record<SportsIcon, Leg['icon']>> = sportIcons;

const MOST_LEGS_SHOWN = 6;

/** The legs that fit on the face of a card: a story takes the room of two, the name of a game that of one. */
export const getSummaryLegs = <Item>(
  legs: readonly Item[],
  hasNarrative: boolean,
  hasEventName: boolean,
): readonly Item[] => legs.slice(0, MOST_LEGS_SHOWN - (hasNarrative ? 2 : Number(hasEventName)));

const compact = new Intl.NumberFormat('en-US', { notation: 'compact' });
/** "9999", "10K", "1.5M" */
export const getSocialProofing = (count: number): string => (count <= 9999 ? String(count) : compact.format(count));

export function getInfluencerImage(card: InfluencerCard | undefined) {
  const image = card?.image;
  if (!image) return undefined;
  const uri = image['url@3x'] ?? image['url@2x'] ?? image['url@1x'];
  if (!uri) return undefined;
  return { uri, alt: image.alt ?? '', width: image.width ?? 0, height: image.height ?? 0 };
}

export function getInfluencerGradient(card: InfluencerCard | undefined): string[] | undefined {
  const { fromColor, toColor } = card?.cardBackground ?? {};
  return fromColor && toColor ? [fromColor, toColor] : undefined;
}

/** By which analytics tells the cards apart. */
export function getParlayAnalyticsEventLabel(hasNarrative: boolean, hasPartner: boolean, isSameGame: boolean): string {
  return [isSameGame ? 'pop_sgp' : 'pop_parlay', hasNarrative && 'narratives', hasPartner && 'partner']
    .filter(Boolean)
    .join('_');
}

const listLegs = ({ selections }: BettingOpportunity) =>
  selections.flatMap((member) => ('selections' in member ? member.selections : [member]));

/** All that a press on the card puts on the betslip. */
export const mapMarketsAndSelections = (card: BettingOpportunity) =>
  listLegs(card).map(({ marketId, selectionId }) => ({ marketId, selectionId: Number(selectionId) }));

/** Prices are quicker than cards: with a line that has moved meanwhile it is another bet than the card tells of. */
export const getHasMovedLine =
  (card: BettingOpportunity) =>
  ({ cache }: RootState): boolean =>
    listLegs(card).some((leg) => {
      const { handicap = 0 } = leg;
      return (getRunnerHandicap(cache, { marketSelectionId: getRunnerId(leg) }) ?? handicap) !== handicap;
    });

export interface LegLink {
  eventId: number | undefined;
  marketLevel: string | undefined;
}
type CardLeg = Omit<Leg, 'onPressLink'> & { link?: LegLink };

/**
 * The bet in the customer's words; the games of a combined bet stand over their own legs. Legs of one game have their price
 * together only.
 */
export function toCardLegs(
  card: BettingOpportunity,
  region: string | undefined,
  displayOddsType: OddsDisplayType,
): CardLeg[] {
  type Member = (typeof card)['selections'][number];
  type Selection = Exclude<Member, { selections: unknown }>;
  const oddsOf = ({ decimalOdds, americanOdds }: { decimalOdds?: number; americanOdds?: number }) =>
    getRunnerDisplayOdds(displayOddsType, decimalOdds, americanOdds);
  const toLeg = (leg: Selection) => ({
    key: `${leg.marketId}-${leg.selectionId}`,
    icon: leg.sportsIcon && drawings[leg.sportsIcon],
    logoUrl: leg.teamLogo,
    runnerName: leg.selectionName ?? '',
    handicap: getShouldIncludeHandicap({ runnerName: leg.selectionName, originalHandicap: leg.handicap })
      ? formatHandicap(leg.handicap, leg.isOverUnder)
      : '',
    marketName: leg.marketName ?? '',
    ...('eventId' in leg && {
      abbreviatedEventNameShort: leg.abbreviatedEventNameShort,
      eventName: leg.displayEventName,
      eventDate: formatAbsoluteDatesAbbreviated(leg.eventTime, region),
      odds: oddsOf(leg),
      link: { eventId: leg.eventId, marketLevel: leg.marketLevel },
    }),
  });
  const legs = card.selections.flatMap((member) => {
    if (!('selections' in member)) return [toLeg(member)];
    const header = {
      key: `${member.eventId}`,
      variant: ExpandedLegItemVariant.HEADER,
      runnerName: member.eventName ?? '',
      marketName: QVLocalisedString('bettingOpportunities.sgpHeaderText'),
      eventName: member.eventName,
      eventDate: formatAbsoluteDatesAbbreviated(member.eventTime, region),
      odds: oddsOf(member),
      link: { eventId: member.eventId, marketLevel: member.marketLevel },
    };
    return [header, ...member.selections.map(toLeg)];
  });
  const selections = legs.filter((leg) => !('variant' in leg));
  return legs.map((leg) => {
    const item = selections.indexOf(leg) + 1;
    const position = { item, selectionCount: selections.length };
    return {
      ...leg,
      selectionAccessibilityLabel: item ? QVLocalisedString('bettingOpportunities.selectionLabel', position) : '',
    };
  });
}
