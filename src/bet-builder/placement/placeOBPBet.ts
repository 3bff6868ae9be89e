import { confirmFurtherBet } from '#/betslip/placement/inquiry/unansweredBetDialogs';
import { notSentDialog } from '#/betslip/placement/refusals/betErrorDialogs';
import { Flag } from '#/config/flags/flag';
import type { FeatureFlags } from '#/config/flags/flagTypes';
import { RouteNames } from '#/config/routes/routeNames';
import { getUserId } from '#/config/session/sessionSelectors';
import { alertActions } from '#/navigation/model/alertSlice';
import { hasNetwork } from '#/navigation/model/appStateSlice';
import type { Choice } from '#/services/betBuilder/choiceDocuments';
import type { GraphExperience } from '#/services/betBuilder/graphExperience';
import { PlaceBetResultCode } from '#/services/documents/betting';
import type { AppThunk, RootState } from '#/store/storeTypes';
import { getEventInfo } from '../analytics/getEventInfo';
import { logBetslipSubmittedThunk } from '../analytics/placementEvents';
import { obpActions } from '../model/obpSlice';
import { OBPBetPlacementStatusType } from '../model/obpState';
import {
  type BetToPlace,
  getChoicesById,
  getOBPBetPlacementStatus,
  getSelectedChoicesForExperience,
} from '../model/selectors/betslipSelectors';
import { getIsInPlay } from '../model/selectors/eventSelectors';
import { getBetNowProps, sumOf } from './betNow/getBetNowProps';
import { getBetsOfButton } from './betNow/getBetsOfButton';
import { activeEvents, chapiEvents, getBetDefinitionDetails, onlyEvent } from './choiceBetDefinitions';
import { choicePlacementFollower, refuseChoiceBets } from './sendChoiceBets';
import { describeChoiceBets } from './wantedChoiceBets';

type ShownExperience = Pick<GraphExperience, 'eventId' | 'inPlay' | 'content'>;

function chooseEventSource(featureFlags: FeatureFlags, experience: ShownExperience | undefined) {
  if (featureFlags.get(Flag.ZEP_USE_CHAPI)) return chapiEvents;
  return featureFlags.get(Flag.ZEP_OBP_ENABLE_GLOBAL_BETSLIP) ? activeEvents : onlyEvent(experience?.eventId);
}

const isInPlay = (state: RootState, choices: readonly Choice[]) =>
  choices.every(({ sportexEventId }) => getIsInPlay(state, String(sportexEventId)) === true);

const describeWanted = (state: RootState, bets: readonly BetToPlace[]) =>
  describeChoiceBets(state, bets, sumOf(bets, 'WAGER'));

/** That the button's bets can't be sent. If they were sent before, they may be placed already. */
export const tellOffline =
  (source: string): AppThunk =>
  (dispatch, getState, dependencies) => {
    const wanted = describeWanted(getState(), getBetsOfButton(getState(), source));
    const { unansweredBetDialog } = choicePlacementFollower.findReference(dependencies, wanted);
    dispatch(alertActions.showAlert(unansweredBetDialog ?? notSentDialog()));
  };

interface Press {
  /** Where the button stands. */
  source: string;
  /** The game on screen, where the app itself puts its cards together. */
  experience?: ShownExperience;
}

/**
 * Places the bets as they stand on screen. Unlike the betslip, the bet builder has every selection quoted at once: a
 * press never waits for a price. So all is decided before anything is awaited, and a second press finds the first.
 */
export const placeOBPBetThunk =
  ({ source, experience }: Press): AppThunk<Promise<void>> =>
  async (dispatch, getState, dependencies) => {
    const state = getState();
    if (getOBPBetPlacementStatus(state).type !== OBPBetPlacementStatusType.NOT_PLACING_BET) return;
    if (getBetNowProps(state, source).isDisabled) return;
    const events = chooseEventSource(dependencies.featureFlags, experience);
    const bets = getBetsOfButton(state, source);
    const details = getBetDefinitionDetails(state, bets, events);
    if (details.betDefinitions.length === 0) return;
    const wanted = describeWanted(state, bets);
    const { customerRef, others } = choicePlacementFollower.findReference(dependencies, wanted);
    const choiceIds = new Set(details.betDefinitions.flatMap(({ choices }) => choices.map(({ choiceId }) => choiceId)));
    // The press accepts odds that have moved before it, not what moves while the customer is asked: who bets on the same
    // once more, or tries again, isn't asked for it a second time.
    for (const betKey of Object.values(details.betNoToBetStateKey)) {
      dispatch(obpActions.clearBetCombinationOddsChange({ betKey }));
    }
    if (others.length > 0) {
      // They agree to what they have pressed for: the service refuses what it no longer offers.
      if (!(await dispatch(confirmFurtherBet(wanted.title, others)))) return;
      const now = getState();
      const selected = getSelectedChoicesForExperience(now);
      const isStillWanted = getUserId(now) === getUserId(state) && [...choiceIds].every((id) => selected.includes(id));
      if (!isStillWanted || getOBPBetPlacementStatus(now).type !== OBPBetPlacementStatusType.NOT_PLACING_BET) return;
    }
    if (!hasNetwork(getState())) return void dispatch(tellOffline(source));
    dispatch(obpActions.placingObpBet());

    const choices = getChoicesById(state, [...choiceIds]).map((choice) => {
      const { eventName: name, eventStartTime: startTime } = getEventInfo(state, choice.sportexEventId);
      return { ...choice, game: { name, startTime } };
    });
    const placement = {
      wanted,
      ...details,
      storeKey: state.obp.storeKey ?? '',
      choices,
      source,
      cards: experience?.content.cards?.map(({ id, displayOrder, subCards }) => ({
        id,
        displayOrder,
        subCards: subCards?.map((subCard) => ({ id: subCard.id })),
      })),
      inPlay: experience?.inPlay ?? isInPlay(state, choices),
    };
    try {
      dispatch(logBetslipSubmittedThunk(placement));
      void dependencies.router.router.navigate(RouteNames.OBP_BET_PLACEMENT);
      await choicePlacementFollower.sendBets(dependencies, customerRef, placement);
    } catch (error) {
      console.error('Bets could not be sent:', error);
      // What happens to bets that were sent has been told already.
      if (getOBPBetPlacementStatus(getState()).type !== OBPBetPlacementStatusType.PLACING_BET) return;
      refuseChoiceBets(dependencies, placement, PlaceBetResultCode.GENERAL_FAILURE);
    }
  };
