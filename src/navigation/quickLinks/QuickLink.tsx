import { Row, type RowProps } from '#/design-system/sportsbook/layout/Row';
import { Touchable, type TouchableProps } from '#/design-system/sportsbook/press/Touchable';
import { ActionLink } from '../links/ActionLink';
import { HyperLink } from '../links/HyperLink';
import { Link } from '../links/Link';
import { QuickLinkKind, type QuickLinkRecord } from './quickLinkRecord';
import type { SelectionSource } from './selectionMaker';

interface ConsentManager {
  showDrawer?(element: string): void;
}

/** The consent manager puts itself on the web page. */
function showConsentDrawer() {
  const { cm } = (globalThis as { Osano?: { cm?: ConsentManager } }).Osano ?? {};
  cm?.showDrawer?.('osano-cm-dom-info-dialog-open');
}

export type QuickLinkAnalyticsHandler = (destination: string, title: string) => void;

export interface QuickLinkProps extends TouchableProps {
  quickLink?: QuickLinkRecord | null;
  /** Called on a press with the link's address and title; an action link calls none. */
  analyticsHandler?: QuickLinkAnalyticsHandler;
  /** Of the selection that an action link adds. */
  source?: SelectionSource;
}

/** Draws the control for a quick link around its children. */
export function QuickLink({ quickLink, analyticsHandler, source, ...props }: QuickLinkProps) {
  if (!quickLink) return <Row {...(props as RowProps)} />;
  switch (quickLink.kind) {
    case QuickLinkKind.ACTIONLINK:
      return <ActionLink {...props} source={source} {...quickLink.details} />;
    case QuickLinkKind.HYPERLINK:
      return <HyperLink {...props} {...quickLink.details} analyticsHandler={analyticsHandler} />;
    case QuickLinkKind.OSANO_DRAWER:
      return (
        <Touchable direction="row" contentPosition="start" accessibilityRole="link" onInteraction={showConsentDrawer}>
          {props.children}
        </Touchable>
      );
    default:
      return <Link {...props} {...quickLink.details} analyticsHandler={analyticsHandler} />;
  }
}
