import { EventCategories, EventLabel, EventNames } from '#/analytics';
import type { Analytics, EventParameters } from '#/analytics/analyticsTypes';
import type { SelectionSource } from '#/betslip/model/betslipTypes';
import { SelectionSourceKinds } from '#/navigation/quickLinks/selectionMaker';
import { getPlayerProps } from '#/live/model/liveRecordSelectors';
import { getExternalMarketId, getMarket } from '#/store/content/marketSelectors';
import type { RootState } from '#/store/storeTypes';
import { describeSelection, type SelectionIds } from './describeSelection';
import { makeDeepLinkInfo, makeLabel, makeModule } from './selectionSource';

interface SelectionLog extends SelectionIds {
  analytics: Pick<Analytics, 'log'>;
  source?: SelectionSource;
  analyticExtras?: EventParameters;
}

const COUPON = 'coupon';

/** A market that the app doesn't hold gives empty texts: a report never fails a press. */
function describe(state: RootState, ids: SelectionIds) {
  const { sport = '', competitionName: competition = '', inPlay = false, ...selection } = describeSelection(state, ids);
  return { coupon: { eventCategory: COUPON, sport, competition, inPlay }, selection };
}

function getAddToBetslipAnalyticsParams(state: RootState, ids: SelectionIds, module: unknown = COUPON) {
  const { coupon, selection } = describe(state, ids);
  const { eventName = '', eventId = 0, selectionName = '', marketName = '' } = selection;
  // The price of a selection without a name says nothing.
  const odds = getMarket(state, ids.marketId) && selection.selectionDecimalOdds;
  return {
    ...coupon,
    eventName,
    eventId,
    selectionName,
    marketName,
    ...(odds && { odds }),
    marketId: getExternalMarketId(state, ids.marketId),
    selectionId: ids.selectionId,
    module,
  };
}

/** Whether the price stood beside a player's running count. */
export function getMarketHasLivePropStatsAnalytics(state: RootState, { marketId }: Pick<SelectionIds, 'marketId'>) {
  const { eventId, inPlay } = getMarket(state, marketId) ?? {};
  const stat = getPlayerProps(state, { eventId })?.[marketId];
  const hasStat = inPlay && stat?.type === 'MARKET' && stat.current !== undefined;
  return hasStat ? { propStats: 'pbp_player_props' } : {};
}

const logCouponAddition = ({ analytics, analyticExtras, ...ids }: SelectionLog) =>
  analytics.log(EventNames.ADD_TO_BETSLIP, ({ store }) => {
    const state = store.getState();
    const isKnown = getMarket(state, ids.marketId) !== undefined;
    return {
      ...(isKnown && { eventLabel: EventLabel.ADD_TO_BETSLIP }),
      ...getAddToBetslipAnalyticsParams(state, ids, analyticExtras?.module),
      ...analyticExtras,
      ...getMarketHasLivePropStatsAnalytics(state, ids),
    };
  });

const logLinkedAddition = ({ analytics, analyticExtras, source, ...ids }: SelectionLog) =>
  analytics.log(EventNames.ADD_TO_BETSLIP, ({ store }) => {
    const state = store.getState();
    return {
      ...getAddToBetslipAnalyticsParams(state, ids),
      eventCategory: EventCategories.BET,
      deepLinkInfo: makeDeepLinkInfo(state, ids, source),
      module: makeModule(state, source),
      eventLabel: makeLabel(source),
      ...analyticExtras,
    };
  });

/** They report what they add themselves. */
const silentSources: readonly string[] = [
  SelectionSourceKinds.REWARD,
  SelectionSourceKinds.ZIB,
  SelectionSourceKinds.PASS_THE_LEG,
];

export function logAddToBetslip(selection: SelectionLog) {
  if (!selection.source) logCouponAddition(selection);
  else if (!silentSources.includes(selection.source.kind)) logLinkedAddition(selection);
}

export type BlockedReason = 'max_selections_reached' | 'runner_not_found';

export const logAddToBetslipBlocked = ({
  analytics,
  analyticExtras,
  reason,
  marketId,
  selectionId,
}: SelectionLog & { reason: BlockedReason }) =>
  analytics.log(EventNames.ADD_TO_BETSLIP_BLOCKED, ({ store }) => ({
    ...describe(store.getState(), { marketId, selectionId }).coupon,
    eventLabel: reason,
    module: COUPON,
    ...analyticExtras,
  }));

export const logRemoveFromBetslip = ({ analytics, analyticExtras, marketId, selectionId }: SelectionLog) =>
  analytics.log(EventNames.REMOVED_SELECTION, ({ store }) => ({
    ...describe(store.getState(), { marketId, selectionId }).coupon,
    module: analyticExtras?.module ?? COUPON,
  }));
