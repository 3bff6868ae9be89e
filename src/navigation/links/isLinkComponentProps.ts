import type { HyperLinkProps } from './HyperLink';
import type { LinkProps } from './Link';

/** Tells the props of a link to a route from those of a web link. */
export const isLinkComponentProps = (details: LinkProps | HyperLinkProps): details is LinkProps => !('href' in details);
