import type { PopularCard } from '#/content-components/tiles/PopularCard';
import { OddsButtonVariant } from '#/content-components/oddsButton/oddsButtonSchema';
import { formatAbsoluteDatesAbbreviated } from '#/config/dates/dateFormats';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import type { BettingOpportunity } from '#/services/opportunities/popularCards';
import { dollarFormatter } from '#/store/maths/money';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { getInfluencerGradient, getInfluencerImage, getSocialProofing, toCardLegs } from './popularCardParts';
import { usePopularBet } from './usePopularBet';

const headerTexts = {
  PARLAY: 'bettingOpportunities.parlayHeaderText',
  SGP: 'bettingOpportunities.sgpHeaderText',
  SGP_PLUS: 'bettingOpportunities.sgpPlusHeaderText',
} as const;

type CardHeader = Partial<
  Pick<
    Parameters<typeof PopularCard>[0],
    'eventName' | 'eventDate' | 'narrative' | 'influencerImage' | 'gradientColors'
  >
>;

function describeHeader(card: BettingOpportunity, region: string | undefined): CardHeader {
  if (card.type === 'SGP_PLUS') return {};
  const event =
    card.type === 'SGP'
      ? { eventName: card.eventName, eventDate: formatAbsoluteDatesAbbreviated(card.eventTime, region) }
      : {};
  const { narrative, influencerCard } = card;
  return {
    ...event,
    narrative,
    influencerImage: getInfluencerImage(influencerCard),
    gradientColors: getInfluencerGradient(influencerCard),
  };
}

const describePlacements = (count: number) =>
  QVLocalisedString(
    { quantity: count, one: 'bettingOpportunities.placedCount.one', other: 'bettingOpportunities.placedCount.many' },
    { placedCount: getSocialProofing(count) },
  );

function getVariant(isOffSale: boolean, isHighlighted: boolean) {
  if (isOffSale) return OddsButtonVariant.DISABLED;
  return isHighlighted ? OddsButtonVariant.ACTIVE : OddsButtonVariant.DEFAULT;
}

/** A bet that many have placed, as its card shows it, and what the presses on it do. */
export function usePopularCard(card: BettingOpportunity, position: number, beforeOpening?: () => void) {
  const region = useStateSelector(getSportsbookRegion);
  const displayOddsType = useStateSelector(getCurrentDisplayOddsType);
  const { eventLabel, isHighlighted, isOffSale, displayOdds, toWin, toggle, openEvent, edit } = usePopularBet(
    card,
    position,
    beforeOpening,
  );
  const { placedCount = 0 } = card;
  const model = {
    ...describeHeader(card, region),
    headerText: QVLocalisedString(headerTexts[card.type]),
    legs: toCardLegs(card, region, displayOddsType).map(({ link, odds, ...leg }) => ({
      ...leg,
      odds: isOffSale ? undefined : odds,
      onPressLink: link && (() => openEvent(link, 'leg')),
    })),
    onPressLink:
      card.type === 'SGP'
        ? () => openEvent({ eventId: card.eventId, marketLevel: card.marketLevel }, 'card_header')
        : undefined,
    isPopular: card.isPopular,
    socialProof: placedCount > 0 ? describePlacements(placedCount) : undefined,
    displayOdds: isOffSale ? '' : displayOdds,
    exampleWager: QVLocalisedString('bettingOpportunities.exampleWager', { formattedToWin: dollarFormatter(toWin) }),
    addToBetslipAccessibilityLabel: QVLocalisedString('bettingOpportunities.addToBetslip'),
    oddsButtonVariant: getVariant(isOffSale, isHighlighted),
    onPressToggleSelection: toggle,
    ...(edit && { editButtonText: QVLocalisedString('bettingOpportunities.edit'), onPressEdit: edit }),
  } satisfies Parameters<typeof PopularCard>[0];
  return { model, eventLabel };
}
