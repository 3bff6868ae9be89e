import { use, useState } from 'react';
import { useStore } from 'react-redux';
import { EventNames } from '#/analytics';
import type { PopularCard } from '#/content-components/tiles/PopularCard';
import { OddsButtonVariant } from '#/content-components/oddsButton/oddsButtonSchema';
import { formatAbsoluteDatesAbbreviated } from '#/config/dates/dateFormats';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { createIsHighlightedMulti } from '#/markets/model/selectors/runnerDetails';
import { addToBetslipThunk } from '#/markets/selections/addToBetslipThunk';
import { useNavigation } from '#/navigation/router/useNavigation';
import { eventURLCreator } from '#/navigation/urls/urlCreators';
import type { BettingOpportunity } from '#/services/opportunities/popularCards';
import { getRunnerId } from '#/store/core/getRunnerId';
import { getRunnerDisplayOdds } from '#/store/maths/displayOdds';
import { dollarFormatter } from '#/store/maths/money';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { canBeEdited, useOpenEditor } from '../editing/useOpenEditor';
import { ParlaysModule } from './parlaysModule';
import {
  getInfluencerGradient,
  getInfluencerImage,
  getParlayAnalyticsEventLabel,
  getSocialProofing,
  type LegLink,
  mapMarketsAndSelections,
  toCardLegs,
} from './popularCardParts';

const headerTexts = {
  PARLAY: 'bettingOpportunities.parlayHeaderText',
  SGP: 'bettingOpportunities.sgpHeaderText',
  SGP_PLUS: 'bettingOpportunities.sgpPlusHeaderText',
} as const;

/** Lit while all of the card is on the betslip. */
export function useGetIsHighlighted(runnerKeys: readonly string[]): boolean {
  const isOn = useFeatureFlag(Flag.NOKK_ODDS_BUTTON_HIGHLIGHT);
  const [isHighlightedMulti] = useState(createIsHighlightedMulti);
  const isOnBetslip = useStateSelector(({ betslip }) => isHighlightedMulti(betslip.selections, runnerKeys));
  return isOn && isOnBetslip;
}

/** Opens the page of a leg's game; one that the store can't place leads nowhere. */
function useOpenEvent(beforeOpening: (() => void) | undefined) {
  const { analytics } = useDependencies();
  const module = use(ParlaysModule);
  const store = useStore<RootState>();
  const { navigate } = useNavigation();
  return ({ eventId, marketLevel }: LegLink, linkText: 'leg' | 'card_header') => {
    const state = store.getState();
    const { route, parameters } = eventURLCreator(state, state.static.eventTypes, eventId ?? '', marketLevel);
    if (!route) return;
    beforeOpening?.();
    if (parameters) {
      const { eventTypeName, competitionName, eventName } = parameters;
      const linkUrl = [eventTypeName, competitionName, eventName].join('/');
      analytics.log(EventNames.PARLAY_HUB_LINK_CLICKED, { linkUrl, linkText, module });
    }
    navigate(route, parameters ?? {});
  };
}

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

/** A bet that many have placed, as its card shows it, and what the presses on it do. */
export function usePopularCard(card: BettingOpportunity, position: number, beforeOpening?: () => void) {
  const dispatch = useStoreDispatch();
  const module = use(ParlaysModule);
  const region = useStateSelector(getSportsbookRegion);
  const oddsDisplayType = useStateSelector(({ session }) => session.currentOddsDisplayType);
  const selections = mapMarketsAndSelections(card);
  const isHighlighted = useGetIsHighlighted(selections.map(getRunnerId));
  const openEvent = useOpenEvent(beforeOpening);
  const openEditor = useOpenEditor();
  const header = describeHeader(card, region);
  const eventLabel = getParlayAnalyticsEventLabel(
    Boolean(header.narrative),
    Boolean(header.influencerImage),
    card.type === 'SGP',
  );
  const americanOdds = card.type === 'SGP_PLUS' ? card.combinedAmericanOdds : card.americanOdds;
  const toWin = dollarFormatter(card.type === 'SGP_PLUS' ? card.winAmount : card.toWin);
  const { placedCount = 0 } = card;
  const toggle = () =>
    dispatch(
      addToBetslipThunk({
        selections,
        selectionType: isHighlighted ? 'REMOVE_MULTIPLE_SELECTIONS' : 'ADD_MULTIPLE_SELECTIONS',
        analyticsModule: module,
        eventLabel,
        betDecimalOdds: card.decimalOdds,
        position,
        partnerName: header.influencerImage?.alt,
      }),
    );
  function edit() {
    beforeOpening?.();
    openEditor(card);
  }
  const model = {
    ...header,
    headerText: QVLocalisedString(headerTexts[card.type]),
    legs: toCardLegs(card, region).map(({ link, ...leg }) => ({
      ...leg,
      onPressLink: link && (() => openEvent(link, 'leg')),
    })),
    onPressLink:
      card.type === 'SGP'
        ? () => openEvent({ eventId: card.eventId, marketLevel: card.marketLevel }, 'card_header')
        : undefined,
    isPopular: card.isPopular,
    socialProof: placedCount > 0 ? describePlacements(placedCount) : undefined,
    displayOdds: getRunnerDisplayOdds(oddsDisplayType, card.decimalOdds, americanOdds) ?? '',
    exampleWager: QVLocalisedString('bettingOpportunities.exampleWager', { formattedToWin: toWin }),
    addToBetslipAccessibilityLabel: QVLocalisedString('bettingOpportunities.addToBetslip'),
    oddsButtonVariant: isHighlighted ? OddsButtonVariant.ACTIVE : OddsButtonVariant.DEFAULT,
    onPressToggleSelection: () => void toggle(),
    ...(canBeEdited(card) && { editButtonText: QVLocalisedString('bettingOpportunities.edit'), onPressEdit: edit }),
  } satisfies Parameters<typeof PopularCard>[0];
  return { model, eventLabel };
}
