import type { LinkDetails, LinkType } from '#/store/static/linkTypes';
import type { AppStore } from '#/store/storeTypes';
import type { QuickLinkRecord } from './quickLinkRecord';

export interface NamedLinkRequest {
  linkType: LinkType;
  /** Takes the place of the link's own title. */
  title?: string;
  /** Takes the place of its address; only together with a title. */
  url?: string;
}

interface QuickLinkResolverInput {
  generator: (linkDetails: LinkDetails) => QuickLinkRecord | undefined;
  store: Pick<AppStore, 'getState'>;
  /** For link types without an entry. */
  catchAll: LinkDetails;
}

function withOwnTexts(details: LinkDetails, { title, url }: NamedLinkRequest): LinkDetails {
  if (title === undefined) return details;
  const { linkIdentifier } = details;
  return {
    ...details,
    linkIdentifier: { ...linkIdentifier, ...(url && { url }), options: { ...linkIdentifier?.options, title } },
  };
}

/** Makes the function that finds a link by its type in the store's table. */
export function getQuickLinkDetails({ generator, store, catchAll }: QuickLinkResolverInput) {
  return (request: NamedLinkRequest) => {
    const entry = store.getState().static.links[request.linkType]?.find((candidate) => candidate.default);
    return generator(withOwnTexts(entry?.linkDetails ?? catchAll, request));
  };
}
