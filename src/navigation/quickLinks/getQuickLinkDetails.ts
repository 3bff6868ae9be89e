import { RouteNames } from '#/config/routes/routeNames';
import { AnchorTarget, type LinkDetails, SupportedLinkTypes } from '#/store/static/linkTypes';
import type { AppStore } from '#/store/storeTypes';
import type { RouterFacade } from '../router/routerTypes';
import { quickLinkCreator } from './quickLinkCreator';
import type { QuickLinkRecord } from './quickLinkRecord';
import { getQuickLinkDetails as createResolver, type NamedLinkRequest } from './quickLinkResolver';

const supportLink: LinkDetails = {
  id: 0,
  linkType: SupportedLinkTypes.IN_APP,
  target: AnchorTarget.BLANK,
  linkIdentifier: { appPageId: RouteNames.SUPPORT, options: { title: 'support' } },
};

let resolve: ((request: NamedLinkRequest) => QuickLinkRecord | undefined) | undefined;

/** Start-up calls it before any screen asks for a link; a second call takes the place of the first. */
export function initGetQuickLinkDetails(store: AppStore, router: RouterFacade) {
  const generator = (linkDetails: LinkDetails) => quickLinkCreator(store, router, linkDetails);
  resolve = createResolver({ store, generator, catchAll: supportLink });
}

/** The link of a type, ready to draw; the support page's where there is none. */
export const getQuickLinkDetails = (request: NamedLinkRequest) => resolve?.(request);
