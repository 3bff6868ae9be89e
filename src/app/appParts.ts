import type { ComponentType } from 'react';
import { triggerGeolocationThunk } from '#/account/geolocation/geolocationThunks';
import { GeolocationTriggerReason } from '#/account/model/geolocationReasons';
import type { PendingBet } from '#/account/wallets/pendingBet';
import { QuickActionPanel } from '#/bet-builder/fastBet/QuickActionPanel';
import type { NativeWebViewProps } from '#/account/webViews/view/NativeWebView';
import { pendingBet } from '#/betslip/placement/pendingBet';
import { isMobileWeb } from '#/config/platform/platformChecks';
import type { ConfigAnalytics } from '#/config/launch/configAnalytics';
import type { SelectionCellProps } from '#/content-components/pulse/selectionCell';
import type { UsePlayerCard } from '#/content-components/players/playerCard';
import { usePlayerCard } from '#/live/playerCard/entry/usePlayerCard';
import { makeCheckedSelection } from '#/markets/selections/makeCheckedSelection';
import { buildDownloadAppDialog } from '#/markets/selections/selectionDialogs';
import { FullScreenProgressView } from '#/design-system/shared/progress/FullScreenProgressView';
import { alertActions } from '#/navigation/model/alertSlice';
import { InboxPlace } from '#/inbox/button/InboxPlace';
import type { DialogBody } from '#/navigation/dialogs/mapDialogIdToModalComponent';
import { type LazyPart, lazyPart } from '#/navigation/frame/lazyPart';
import type { Pages } from '#/navigation/routes/pageRecord';
import type { PromosModalProps } from '#/markets/rows/footers/usePromosModal';
import type { MakeCheckedSelection } from '#/navigation/quickLinks/selectionMaker';
import type { DataDrivenEventOddsProps } from '#/pages/dataDriven/DataDrivenEventOdds';
import type { DataDrivenItemProps } from '#/pages/dataDriven/DataDrivenItem';
import { askForEventOdds } from '#/pages/dataDriven/eventOddsRequest';
import type { PassTheLegPageProps } from '#/pages/dataDriven/PassTheLegPage';
import type { AppThunk } from '#/store/storeTypes';
import type { Dependencies } from './dependencies';
import { dialogBodies } from './dialogBodies';
import { pages } from './pages';

/**
 * What rooms ask of rooms above them, which they can't import. The start hands all of it in before the sportsbook draws;
 * they take it with `getAppPart()` or, a component, give it its place with `placeFor()`.
 */
export interface AppParts {
  /** The start itself needs them: it hands them in before all others. */
  configAnalytics: ConfigAnalytics;
  pages: Pages;
  dialogBodies: Readonly<Partial<Record<string, DialogBody>>>;
  pendingBet: PendingBet;
  /** After a check that has failed. */
  checkLocationAgain: (source: string) => AppThunk;
  usePlayerCard: UsePlayerCard;
  makeCheckedSelection: MakeCheckedSelection;
  SelectionCell: ComponentType<SelectionCellProps>;
  LoggedInAccountHeader: LazyPart<{ isLargeScreen: boolean }>;
  AccountSkeleton: ComponentType<object>;
  /** Opens what the bookmaker has written to the customer. */
  BrazeInbox: ComponentType<object>;
  PromosModal: ComponentType<PromosModalProps>;
  /** A web page inside the app; its owner hears what it posts, if it is a trusted one. */
  WebPage: ComponentType<NativeWebViewProps>;
  /** The closed betslip, or that of the bet builder, above the tab bar. */
  QuickActionContainer: ComponentType<object>;
  /** An event's odds where the gateway lays them out. */
  DataDrivenEventOdds: ComponentType<DataDrivenEventOddsProps>;
  /** For a page that will draw them in a moment: code and odds are on their way by then. Tells whether there are any. */
  prepareEventOdds: (dependencies: Dependencies, eventId: number) => Promise<boolean>;
  DataDrivenItem: ComponentType<DataDrivenItemProps>;
  /** Games and legs of a group build, as the gateway lays them out. */
  PassTheLegPage: ComponentType<PassTheLegPageProps>;
  AllSportsContent: ComponentType<object>;
}

const DataDrivenEventOdds = lazyPart(
  async () => (await import('#/pages/dataDriven/DataDrivenEventOdds')).DataDrivenEventOdds,
);

export const appParts: Omit<AppParts, 'configAnalytics'> = {
  pages,
  dialogBodies,
  pendingBet,
  // A phone's browser can't check where a customer is: what needs it is for the app.
  checkLocationAgain: (source) =>
    isMobileWeb
      ? (dispatch) => void dispatch(alertActions.showAlert(buildDownloadAppDialog()))
      : triggerGeolocationThunk(GeolocationTriggerReason.LOCAL_ERROR, source),
  usePlayerCard,
  makeCheckedSelection: ({ runner: { marketId, selectionId }, source }) =>
    makeCheckedSelection({ runner: { marketId, selectionId: Number(selectionId) }, source }),
  SelectionCell: lazyPart(async () => (await import('#/markets/selections/cell/Selection')).Selection),
  LoggedInAccountHeader: lazyPart(
    async () => (await import('#/account/popup/LoggedInAccountHeader')).LoggedInAccountHeader,
  ),
  AccountSkeleton: lazyPart(async () => (await import('#/account/popup/AccountSkeleton')).AccountSkeleton),
  BrazeInbox: lazyPart(async () => (await import('#/inbox/BrazeInbox')).BrazeInbox, { Loading: InboxPlace }),
  PromosModal: lazyPart(async () => (await import('#/rewards/promotions/tag/PromosModal')).PromosModal),
  WebPage: lazyPart(
    async () => (await import('#/account/webViews/messages/ConnectedNativeWebView')).ConnectedNativeWebView,
    { isIndispensable: true, Loading: FullScreenProgressView },
  ),

  QuickActionContainer: QuickActionPanel,
  DataDrivenEventOdds,
  prepareEventOdds(dependencies, eventId) {
    // Who draws them tries again.
    DataDrivenEventOdds.preload().catch(() => undefined);
    return askForEventOdds(dependencies, eventId);
  },
  DataDrivenItem: lazyPart(async () => (await import('#/pages/dataDriven/DataDrivenItem')).DataDrivenItem),
  PassTheLegPage: lazyPart(async () => (await import('#/pages/dataDriven/PassTheLegPage')).PassTheLegPage, {
    isIndispensable: true,
  }),
  AllSportsContent: lazyPart(async () => (await import('#/pages/allSports/AllSportsContent')).default),
};
