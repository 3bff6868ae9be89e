import { dequal } from 'dequal';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { findRouteNameFrom } from '#/config/routes/routeNames';
import { AVB_EVENT } from '#/services/documents/content';
import { type LinkDetails, SupportedLinkTypes } from '#/store/static/linkTypes';
import type { AppStore } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import type { RouterFacade } from '../router/routerTypes';
import { customPageURLCreator } from '../urls/customPageLinks';
import { NULL_ROUTE, type RouteLink } from '../urls/routeLink';
import { competitionURLCreator, eventTypeURLCreator, eventURLCreator } from '../urls/urlCreators';
import { QuickLinkKind, type QuickLinkRecord } from './quickLinkRecord';

type Store = Pick<AppStore, 'getState'>;
type Router = Pick<RouterFacade, 'internalNavigationForUrl'>;
type LinkIdentifier = NonNullable<LinkDetails['linkIdentifier']>;

/** The page of the app that the identifier names, by the closest thing that it names. */
function pageLinkOf(store: Store, identifier: LinkIdentifier): RouteLink {
  const state = store.getState();
  const { eventTypes } = state.static;
  const { appPageId, competitionId, customPageId, eventId, eventTypeId, options } = identifier;
  if (eventId) return eventURLCreator(state, eventTypes, eventId, AVB_EVENT);
  if (competitionId) return competitionURLCreator(state, competitionId);
  const pageId = customPageId ?? options?.customPageId;
  if (pageId) return customPageURLCreator({ linkIdentifier: { ...identifier, customPageId: pageId } });
  if (eventTypeId) return eventTypeURLCreator(eventTypes, eventTypeId);
  return { route: findRouteNameFrom(appPageId) ?? null };
}

/** The page, on the tab that the link names. */
function routeLinkOf(store: Store, identifier: LinkIdentifier): RouteLink {
  const page = pageLinkOf(store, identifier);
  const { tab } = identifier;
  return tab ? { ...page, parameters: { ...page.parameters, tab } } : page;
}

function webLinkOf(router: Router, { linkType, target, linkIdentifier }: LinkDetails): QuickLinkRecord | undefined {
  const { url, options } = linkIdentifier ?? {};
  if (!url) return undefined;
  const title = options?.title;
  // A relative address belongs to the app itself.
  const isOwn = linkType !== SupportedLinkTypes.EXTERNAL || url.startsWith('/');
  const page = isOwn ? router.internalNavigationForUrl(url) : null;
  if (page) return { kind: QuickLinkKind.NAVLINK, details: { title, route: page.name, parameters: page.params } };
  return { kind: QuickLinkKind.HYPERLINK, details: { title, href: url, target } };
}

/** Makes a link of the content service ready to draw; nothing when it leads nowhere. */
export function quickLinkCreator(
  store: Store,
  router: Router,
  linkDetails: LinkDetails | null | undefined,
): QuickLinkRecord | undefined {
  const identifier = linkDetails?.linkIdentifier;
  if (!identifier) return undefined;
  const title = identifier.options?.title;

  const marketId = identifier.marketId ?? identifier.externalMarketId;
  if (marketId && identifier.selectionId !== undefined) {
    return { kind: QuickLinkKind.ACTIONLINK, details: { title, marketId, selectionId: identifier.selectionId } };
  }
  const {
    route,
    parameters,
    title: pageTitle,
  } = linkDetails.linkType === SupportedLinkTypes.EXTERNAL ? NULL_ROUTE : routeLinkOf(store, identifier);
  if (route) return { kind: QuickLinkKind.NAVLINK, details: { title: title || pageTitle, route, parameters } };
  return webLinkOf(router, linkDetails);
}

/** For components: follows the contents that the link names. */
export function useQuickLinkCreator(linkDetails: LinkDetails | null | undefined) {
  const { store, router } = useDependencies();
  return useStateSelector(() => quickLinkCreator(store, router, linkDetails), dequal);
}
