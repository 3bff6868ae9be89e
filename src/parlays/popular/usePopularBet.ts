import { use, useState } from 'react';
import { useStore } from 'react-redux';
import { EventNames, ModuleNames } from '#/analytics';
import { getUnplacedSelections } from '#/betslip/model/selectors/betslipSelectors';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { createIsHighlightedMulti } from '#/markets/model/selectors/runnerDetails';
import { addToBetslipThunk } from '#/markets/selections/addToBetslipThunk';
import { useNavigation } from '#/navigation/router/useNavigation';
import { eventURLCreator } from '#/navigation/urls/urlCreators';
import type { BettingOpportunity } from '#/services/opportunities/popularCards';
import { getRunnerId } from '#/store/core/getRunnerId';
import { getRunnerDisplayOdds } from '#/store/maths/displayOdds';
import { getIsOffSale } from '#/store/prices/runnerSelectors';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { addVersion } from '../cards/addVersion';
import { canBeEdited, useOpenEditor } from '../editing/useOpenEditor';
import { ParlaysModule } from './parlaysModule';
import {
  getHasMovedLine,
  getInfluencerImage,
  getParlayAnalyticsEventLabel,
  type LegLink,
  mapMarketsAndSelections,
} from './popularCardParts';

/** Lit while all of the card is on the betslip. */
export function useGetIsHighlighted(runnerKeys: readonly string[]): boolean {
  const isOn = useFeatureFlag(Flag.NOKK_ODDS_BUTTON_HIGHLIGHT);
  const [isHighlightedMulti] = useState(createIsHighlightedMulti);
  const isOnBetslip = useStateSelector((state) => isHighlightedMulti(getUnplacedSelections(state), runnerKeys));
  return isOn && isOnBetslip;
}

/** Opens the page of a leg's game; one that the store can't place leads nowhere. */
export function useOpenEvent(beforeOpening?: () => void) {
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

function labelOf(card: BettingOpportunity, module: string) {
  if (card.type !== 'SGP_PLUS') {
    const { type, narrative, influencerCard } = card;
    return getParlayAnalyticsEventLabel(Boolean(narrative), Boolean(influencerCard), type === 'SGP');
  }
  return module === ModuleNames.PARLAY_HUB ? 'pop_sgp_plus' : getParlayAnalyticsEventLabel(false, false, false);
}

/** What a bet that many have placed pays, and what can be done with it. Every card of one does the same. */
export function usePopularBet(card: BettingOpportunity, position: number, beforeOpening?: () => void) {
  const dispatch = useStoreDispatch();
  const module = use(ParlaysModule);
  const displayOddsType = useStateSelector(getCurrentDisplayOddsType);
  const selections = mapMarketsAndSelections(card);
  const isHighlighted = useGetIsHighlighted(selections.map(getRunnerId));
  const hasMovedLine = useStateSelector(getHasMovedLine(card));
  const isOffSale = useStateSelector(getIsOffSale(selections)) || hasMovedLine;
  const openEvent = useOpenEvent(beforeOpening);
  const openEditor = useOpenEditor();
  const eventLabel = labelOf(card, module);
  const americanOdds = card.type === 'SGP_PLUS' ? card.combinedAmericanOdds : card.americanOdds;
  function edit() {
    beforeOpening?.();
    openEditor(card);
  }
  function toggle() {
    const request = {
      selections,
      analyticsModule: module,
      eventLabel,
      betDecimalOdds: card.decimalOdds,
      position,
      partnerName: card.type === 'SGP_PLUS' ? undefined : getInfluencerImage(card.influencerCard)?.alt,
    };
    dispatch(
      isHighlighted
        ? addToBetslipThunk({ ...request, selectionType: 'REMOVE_MULTIPLE_SELECTIONS' })
        : addVersion(request),
    );
  }
  return {
    eventLabel,
    isHighlighted,
    /**
     * While one of its selections can't be bet on, or has another line than the card: its price is none that the customer
     * could have.
     */
    isOffSale,
    displayOdds: getRunnerDisplayOdds(displayOddsType, card.decimalOdds, americanOdds) ?? '',
    toWin: card.type === 'SGP_PLUS' ? card.winAmount : card.toWin,
    toggle,
    openEvent,
    /** Missing where no leg can be swapped. */
    edit: canBeEdited(card) ? edit : undefined,
  };
}
