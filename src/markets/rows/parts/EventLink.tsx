import type { ReactNode } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isNative, isWeb } from '#/config/platform/platformChecks';
import { Column } from '#/design-system/sportsbook/layout/Column';
import type { BoxStyleProps } from '#/design-system/sportsbook/styles/styleProps';
import { Link } from '#/navigation/links/Link';
import { useEventURLCreator } from '#/navigation/urls/urlCreatorHooks';
import type {
  CompetitorNavigationEnabled,
  DisplayFullScreenWebMarketBottomBorder,
} from '../../model/layout/displayOptions';
import { showMarketBottomBorder } from './borders';
import { marketLayoutsAnalyticsHandler } from './rowLogs';

interface EventLinkProps {
  eventId: number | undefined;
  marketLevel?: string;
  inPlay?: boolean;
  enableCompetitorNavigation: CompetitorNavigationEnabled;
  children: ReactNode;
}

function useEventLink({ eventId, marketLevel, inPlay }: EventLinkProps) {
  const { analytics } = useDependencies();
  const logLink = marketLayoutsAnalyticsHandler(analytics);
  return {
    ...useEventURLCreator(eventId, marketLevel),
    analyticsHandler: (href: string) => logLink(href, eventId, inPlay),
  };
}

/** On the phone a press anywhere on the market that hits no button opens its event. */
export function WrapNativeInLinkWebInColumn({
  displayBottomBorder,
  paddingTop,
  paddingBottom,
  fill,
  ...props
}: EventLinkProps &
  Pick<BoxStyleProps, 'paddingTop' | 'paddingBottom' | 'fill'> & {
    displayBottomBorder: DisplayFullScreenWebMarketBottomBorder;
  }) {
  const link = useEventLink(props);
  const look = {
    backgroundColor: 'plain',
    ...showMarketBottomBorder(displayBottomBorder),
    paddingTop,
    paddingBottom,
  } as const;
  if (isNative && props.enableCompetitorNavigation.isEnabled) {
    return (
      <Link {...link} {...look} fill={fill} direction="column" accessible={false}>
        {props.children}
      </Link>
    );
  }
  return (
    <Column {...look} fill={fill}>
      {props.children}
    </Column>
  );
}

/** On the web the names lead to the event; on the phone the whole market does. */
export function WrapWebInLinkNativeInColumn({ width, ...props }: EventLinkProps & Pick<BoxStyleProps, 'width'>) {
  const link = useEventLink(props);
  const look = { fill: true, paddingRight: 'small', width, contentPosition: 'center', gap: 'smaller' } as const;
  if (isWeb && props.enableCompetitorNavigation.isEnabled) {
    return (
      <Link {...link} {...look} direction="column">
        {props.children}
      </Link>
    );
  }
  return <Column {...look}>{props.children}</Column>;
}
