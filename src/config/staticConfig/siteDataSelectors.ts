/*
 * Reads the store's `static` slice. Regional content goes through `getOwnState`, which looks up
 * the session's region in the table of states, so texts, logos and links are undefined while the
 * region is unknown. The filtered product list is memoised and the empty fallbacks are shared
 * constants, so an unchanged slice gives the same reference each time and causes no needless
 * render.
 */
import { createSelector } from '@reduxjs/toolkit';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import type { RootState } from '#/store/storeTypes';
import type { KnownState, KnownStates, MultiProductHeaderItem, TeaserCompetition } from './siteDataTypes';

/**
 * Both lookup helpers are constants declared further down. That works because they are called only
 * when a selector runs, after the module has loaded.
 */
const getOwnState = (state: RootState): KnownState | undefined =>
  getKnownStateByCode(getKnownStates(state), getSportsbookRegion(state));

/**
 * A factory: `createGetLoadingStatus()` returns the selector, which then takes the state.
 */
export const createGetLoadingStatus = () => (state: RootState) => state.static.dataLoading;
export const createGetErrorStatus = () => (state: RootState) => state.static.networkError;
export const getMaintenanceMode = (state: RootState) => state.static.maintenance;

/** The table of betting regions by code. */
export const getKnownStates = (state: RootState): KnownStates => state.static.states;
/**
 * The table's keys are in upper case, so "nj" is looked up as "NJ". A code that the table lacks
 * gives undefined.
 */
export const getKnownStateByCode = (states: KnownStates, code: string | undefined): KnownState | undefined =>
  states[code?.toUpperCase() ?? ''];

/**
 * `||` turns the `false` of a region without casino into undefined, so there is one absent value
 * to test for. With `??` the `false` would pass through and `hasCasinoCrossSell` would answer true
 * for it.
 */
export const getCasinoCrossSell = (state: RootState) => getOwnState(state)?.crossSell?.casino || undefined;
export const hasCasinoCrossSell = (state: RootState) => getCasinoCrossSell(state) !== undefined;
export const getRacingXSell = (state: RootState) => getOwnState(state)?.crossSell?.racing;

export const getResponsibleGamingMessage = (state: RootState) => getOwnState(state)?.responsibleGamingMessage;
export const getResponsibleGamingMessageSimple = (state: RootState) => getResponsibleGamingMessage(state)?.simple;
export const getResponsibleGamingMessageDetail = (state: RootState) => getResponsibleGamingMessage(state)?.detail;
export const getResponsibleGamingMessageFooter = (state: RootState) => getResponsibleGamingMessage(state)?.footer;
export const getResponsibleGamingLogo = (state: RootState) => getOwnState(state)?.responsibleGamingLogo;
export const getPartnerLogo = (state: RootState) => getOwnState(state)?.partnerLogo;
export const getLicenceAndRegulatoryInfo = (state: RootState) => getOwnState(state)?.licenceAndRegulatoryInfo;

export const getFooterMessage = (state: RootState) => getOwnState(state)?.footerMessage;
export const getFooterLinks = (state: RootState) => getOwnState(state)?.footerLinks;
export const getPaymentLogos = (state: RootState) => getOwnState(state)?.paymentLogos;

export const getAllMultiProductHeader = (state: RootState): readonly MultiProductHeaderItem[] =>
  state.static.multiProductHeader;
/** The products that the region's customers can open. */
export const getAvailableMultiProductHeader = createSelector([getAllMultiProductHeader], (products) =>
  products.filter(({ isDisabled }) => !isDisabled),
);

/**
 * Lives outside the selector because a literal inside would be a new object at each call, which
 * `useSelector` takes for a change.
 */
const NO_COMPETITIONS: RootState['static']['teaserCompetitions'] = {};
export const getTeaserCompetitions = (state: RootState | undefined) =>
  state?.static.teaserCompetitions ?? NO_COMPETITIONS;
/**
 * The id may be a number or text: 12282733 and "12282733" reach the same entry.
 */
export const getTeaserCompetition = (
  state: RootState | undefined,
  competitionId: number | string | undefined,
): TeaserCompetition | undefined => getTeaserCompetitions(state)[String(competitionId)];

/** The competition of a teaser whose legs are on that market. */
export const getTeaserCompetitionName = (state: RootState, marketId: string): string | undefined =>
  getTeaserCompetition(state, state.cache.cmsContent.markets[marketId]?.competitionId)?.name;

export const getObpMapping = (state: RootState) => state.static.obpMapping;

/**
 * Shared for the same reason as `NO_COMPETITIONS`; a route without an entry in the mapping gets
 * this object.
 */
const NO_TABS: Readonly<Partial<Record<string, string>>> = {};
/** For a route, the bet-builder experience that each of its tabs offers. */
export const createGetSupportedObpRouteMappingForRoute = (state: RootState, routeName: string) =>
  getObpMapping(state).supportedRouteTabs[routeName] ?? NO_TABS;
