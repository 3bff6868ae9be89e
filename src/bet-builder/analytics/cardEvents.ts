import { OBP_SOURCE } from '#/analytics/bets';
import { type EventName, OBP_EVENTS } from '#/analytics/catalogue/eventNames';
import type { AppThunk } from '#/store/storeTypes';
import { getBaseAnalyticsPropsFromRoute, getCurrentPageSource } from './pageSource';

/** What a sheet of the bet builder is for; also the name of the filter that it sets. */
export const ModalType = { Periods: 'periods', Players: 'players', Teams: 'teams' } as const;
export type ModalType = (typeof ModalType)[keyof typeof ModalType];

const logOnCard =
  (eventName: EventName, properties: object): AppThunk =>
  (_dispatch, getState, { analytics }) => {
    const payload = { ...getBaseAnalyticsPropsFromRoute(getState()), module: OBP_SOURCE.KELVORA, ...properties };
    analytics.log(eventName, () => payload);
  };

export const logOBPModalOpenedThunk = ({ modalType, cardType }: { modalType: ModalType; cardType: string }) =>
  modalType === ModalType.Players
    ? logOnCard(OBP_EVENTS.KELVORA_PLAYERS_MODAL_OPENED, { cardType })
    : logOnCard(OBP_EVENTS.KELVORA_FILTER_OPENED, { cardType, filterName: modalType });

export const logFilterAppliedThunk = (filter: {
  cardType?: string;
  filterName: string;
  filterValue?: string;
  filterType: 'list' | 'pills';
}) => logOnCard(OBP_EVENTS.KELVORA_FILTER_APPLIED, filter);

export const logPlayerSelectedThunk = ({
  selectedPlayerCount,
  action,
  ...player
}: {
  cardType?: string;
  playerName?: string;
  selectedPlayerCount?: number;
  action?: string;
}) =>
  logOnCard(OBP_EVENTS.KELVORA_PLAYER_SELECTED, {
    ...player,
    ...(selectedPlayerCount !== undefined && { selectedPlayerCount }),
    ...(action && { action }),
  });

export const logLineControlsExpandedThunk = ({ cardType, subCardType }: { cardType: string; subCardType?: string }) =>
  logOnCard(OBP_EVENTS.KELVORA_MARKET_LINE_CONTROLS_EXPANDED, { cardType, marketName: subCardType });

export const logLineUpdatedThunk = (line: {
  cardType?: string;
  templateName?: string;
  method: string;
  previousLine?: number;
  newLine?: number;
  min?: number;
  max?: number;
  error?: string;
}) =>
  logOnCard(OBP_EVENTS.KELVORA_MARKET_LINE_UPDATED, {
    cardType: line.cardType,
    marketName: line.templateName || 'no market name',
    method: line.method,
    currentSetting: line.previousLine,
    updatedSetting: line.newLine,
    eventLabel: line.error,
    lowerLimit: line.min,
    upperLimit: line.max,
  });

export const logInfoButtonTappedThunk = ({ cardType }: { cardType: string }) =>
  logOnCard(OBP_EVENTS.KELVORA_INFO_BUTTON_TAPPED, { cardType });

const logHelp =
  (eventName: EventName) =>
  ({ type }: { type: string }): AppThunk =>
  (_dispatch, getState, { analytics }) => {
    const { tab, eventDetails } = getCurrentPageSource(getState());
    const payload = { competition: eventDetails?.competition, module: `${OBP_SOURCE.KELVORA}_${type}`, tab };
    analytics.log(eventName, () => payload);
  };

export const logOBPModalViewedThunk = logHelp(OBP_EVENTS.KELVORA_HELP_MODAL_VIEWED);
export const logOBPModalDismissedThunk = logHelp(OBP_EVENTS.KELVORA_HELP_MODAL_DISMISSED);
