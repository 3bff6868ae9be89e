import type { ReactNode } from 'react';
import { AnchorTarget, SupportedLinkTypes } from '#/store/static/linkTypes';
import { QuickLink } from './QuickLink';
import { useQuickLinkCreator } from './quickLinkCreator';

interface RemoteWebsiteLinkProps {
  /** The address. */
  value: string;
  title?: string;
  children?: ReactNode;
}

/** Makes its content a link to a web page, given by its bare address. */
export function RemoteWebsiteLink({ value, title, children }: RemoteWebsiteLinkProps) {
  const quickLink = useQuickLinkCreator({
    id: 1,
    key: '',
    target: AnchorTarget.BLANK,
    linkType: SupportedLinkTypes.EXTERNAL,
    linkIdentifier: { url: value, options: { title } },
  });
  return <QuickLink quickLink={quickLink}>{children}</QuickLink>;
}
