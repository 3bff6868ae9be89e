import { createSelector } from '@reduxjs/toolkit';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import type { RootState } from '#/store/storeTypes';
import type { KnownState, KnownStates, MultiProductHeaderItem, SiteData, TeaserCompetition } from './siteDataTypes';

type State = RootState & { static: SiteData };

const getOwnState = (state: State): KnownState | undefined =>
  getKnownStateByCode(getKnownStates(state), getSportsbookRegion(state));

export const createGetLoadingStatus = () => (state: State) => state.static.dataLoading;
export const createGetErrorStatus = () => (state: State) => state.static.networkError;
export const getMaintenanceMode = (state: State) => state.static.maintenance;

/** The table of betting regions by code. */
export const getKnownStates = (state: State): KnownStates => state.static.states;
export const getKnownStateByCode = (states: KnownStates, code: string | undefined): KnownState | undefined =>
  states[code?.toUpperCase() ?? ''];

export const getCasinoCrossSell = (state: State) => getOwnState(state)?.casinoCrossSell;
export const hasCasinoCrossSell = (state: State) => getCasinoCrossSell(state) !== undefined;
export const getRacingXSell = (state: State) => getOwnState(state)?.racingCrossSell;

export const getResponsibleGamingMessage = (state: State) => getOwnState(state)?.responsibleGamingMessage;
export const getResponsibleGamingMessageSimple = (state: State) => getResponsibleGamingMessage(state)?.simple;
export const getResponsibleGamingMessageDetail = (state: State) => getResponsibleGamingMessage(state)?.detail;
export const getResponsibleGamingMessageFooter = (state: State) => getResponsibleGamingMessage(state)?.footer;
export const getResponsibleGamingLogo = (state: State) => getOwnState(state)?.responsibleGamingLogo;
export const getPartnerLogo = (state: State) => getOwnState(state)?.partnerLogo;
export const getLicenceAndRegulatoryInfo = (state: State) => getOwnState(state)?.licenceAndRegulatoryInfo;

export const getFooterMessage = (state: State) => getOwnState(state)?.footerMessage;
export const getFooterLinks = (state: State) => getOwnState(state)?.footerLinks;
export const getPaymentLogos = (state: State) => getOwnState(state)?.paymentLogos;

export const getAllMultiProductHeader = (state: State): readonly MultiProductHeaderItem[] =>
  state.static.multiProductHeader;
/** The products that the region's customers can open. */
export const getAvailableMultiProductHeader = createSelector([getAllMultiProductHeader], (products) =>
  products.filter(({ isDisabled }) => !isDisabled),
);

const NO_COMPETITIONS: SiteData['teaserCompetitions'] = {};
export const getTeaserCompetitions = (state: State | undefined) => state?.static.teaserCompetitions ?? NO_COMPETITIONS;
export const getTeaserCompetition = (
  state: State | undefined,
  competitionId: number | string | undefined,
): TeaserCompetition | undefined => getTeaserCompetitions(state)[String(competitionId)];

interface CachedMarkets {
  cache: { cmsContent: { markets?: Readonly<Partial<Record<string, { competitionId?: number }>>> } };
}

/** The competition of a teaser whose legs are on that market. */
export const getTeaserCompetitionName = (state: State & CachedMarkets, marketId: string): string | undefined =>
  getTeaserCompetition(state, state.cache.cmsContent.markets?.[marketId]?.competitionId)?.name;

const NO_TABS: Readonly<Partial<Record<string, string>>> = {};
/** For a route, the bet-builder experience that each of its tabs offers. */
export const createGetSupportedObpRouteMappingForRoute = (state: State, routeName: string) =>
  state.static.obpMapping.supportedRouteTabs[routeName] ?? NO_TABS;
