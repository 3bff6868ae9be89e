import type { HyperLinkProps } from '../links/HyperLink';
import type { LinkProps } from '../links/Link';

export const QuickLinkKind = {
  /** Adds a selection to the betslip. */
  ACTIONLINK: 'ActionQuickLink',
  /** Opens a route of the app. */
  NAVLINK: 'NavLinkQuickLink',
  /** Opens a web address. */
  HYPERLINK: 'HyperLinkQuickLink',
  /** Opens a route of the app. */
  QUICK_LAUNCH_LINK: 'QuickLaunchLink',
  /** Opens the consent manager's drawer, on the web build. */
  OSANO_DRAWER: 'OsanoDrawer',
} as const;
export type QuickLinkKind = (typeof QuickLinkKind)[keyof typeof QuickLinkKind];

export interface ActionLinkDetails {
  title?: string;
  marketId: string;
  selectionId: string | number;
}

/** A link of the content service or of a dialog, ready to draw: the control that draws it, and that control's props. */
export type QuickLinkRecord =
  | { kind: typeof QuickLinkKind.ACTIONLINK; details: ActionLinkDetails }
  | { kind: typeof QuickLinkKind.HYPERLINK; details: Pick<HyperLinkProps, 'href' | 'title' | 'target'> }
  | {
      kind: typeof QuickLinkKind.NAVLINK | typeof QuickLinkKind.QUICK_LAUNCH_LINK;
      details: Pick<LinkProps, 'route' | 'parameters' | 'title' | 'navOptions'>;
    }
  | { kind: typeof QuickLinkKind.OSANO_DRAWER; details: { title?: string } };
