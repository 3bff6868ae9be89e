/*
 * Draws a strip of icon tiles, each of which logs a navigation event and then opens its route when
 * pressed. PopNavComponent gives the items to the scroll list, and PopNavItem works out the icon
 * and the press for one of them. Apart from the tiles, useLogLoaded reports the strip itself once
 * it is mounted and the customer is logged in.
 */
import { useEffect, useRef } from 'react';
import { EventNames } from '#/analytics';
import { IconTile } from '#/content-components/chips/IconTile';
import { Indicator } from '#/content-components/chips/Indicator';
import { ScrollList } from '#/content-components/scrollList/ScrollList';
import { useExtendedTheme } from '#/content-components/theme/useExtendedTheme';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { Box } from '#/design-system/talvora';
import { calculateIconSize, type LayoutIcon } from '#/markets/odds/layoutIcons';
import { useStateSelector } from '#/store/useStateSelector';
import { hrefOf, type ItemRoute, useOpenRoute } from '../openRoute';
import { useRowInSight } from '../../useRowInSight';
import { mapStringIconToComponent } from '../pageIcons';

/**
 * Caps the calculated size: an icon of 40 is drawn at 24, one of 16 stays at 16.
 */
const PopNavMaxIconSize = 24;
/**
 * A tile with this component shows the number of games in play in place of an icon.
 */
const LIVE_NOW = 'LiveNowItem';

interface Tile {
  label: string;
  component?: string;
  icon?: LayoutIcon;
  route?: ItemRoute;
  metadata?: { position?: number | string; isPersonalized?: boolean };
}

interface PopNavProps {
  layout: 'horizontal' | 'vertical';
  items: readonly Tile[];
  analytics?: { onRender?: { key: string; props?: unknown } };
}

/**
 * The count is selected in a component of its own, so a new number redraws the indicator without
 * redrawing the tile around it.
 */
const LiveNowCount = () => <Indicator count={useStateSelector(({ cache }) => cache.inPlayCount.count)} />;

function PopNavItem({ label, component, icon, route, metadata = {} }: Tile) {
  const { analytics } = useDependencies();
  const openRoute = useOpenRoute();
  const iconProps =
    component === LIVE_NOW
      ? ({ src: <LiveNowCount />, srcType: 'component' } as const)
      : mapStringIconToComponent(icon, Math.min(calculateIconSize(icon?.src), PopNavMaxIconSize), 'copyDarkBackground');
  if (!iconProps) return null;
  function open() {
    // A position of 0 is left out of the event, while isPersonalized is sent even when it is
    // false; only undefined leaves it out.
    const { position, isPersonalized } = metadata;
    analytics.log(EventNames.NAVIGATED_TO, {
      eventLabel: label,
      linkURL: route?.name,
      module: 'popular',
      ...(position && { position }),
      ...(isPersonalized !== undefined && { isPersonalized }),
    });
    // A tile without a route is still logged, with linkURL undefined, and openRoute then gets an
    // empty object.
    openRoute(route ?? {});
  }
  return (
    <IconTile
      label={label}
      iconProps={iconProps}
      onClick={open}
      href={hrefOf(route)}
      testID={`home-popnav-item-${label}`}
    />
  );
}

/** Told once, as soon as the strip shows for a customer who is logged in. */
function useLogLoaded(onRender: NonNullable<PopNavProps['analytics']>['onRender']) {
  const { analytics } = useDependencies();
  const isCustomer = useStateSelector(isLoggedIn);
  // A ref, because setting it must not cause another render. It outlives a logout, so a second
  // login on the same mount logs nothing more.
  const isLogged = useRef(false);
  // If the strip mounts before the login, the effect ends early and runs again when isCustomer
  // turns true. The dependencies can change later as well, which is why the ref is checked.
  useEffect(() => {
    if (!isCustomer || !onRender || isLogged.current) return;
    isLogged.current = true;
    // The item names the property itself: key "tiles" with props [1, 2] is logged as { tiles: [1,
    // 2] }.
    analytics.log(EventNames.POP_NAV_LOADED, { [onRender.key]: onRender.props });
  }, [analytics, isCustomer, onRender]);
}

/** Shortcuts to what customers look for most. */
export function PopNavComponent({ layout, items, analytics }: PopNavProps) {
  useLogLoaded(analytics?.onRender);
  // Two more digits on a six-digit hex colour are its opacity, so #102030 gives a shadow from the
  // fully transparent #10203000 to #102030. The theme's colour must keep that form for this to
  // work.
  const { coreBlueD3 } = useExtendedTheme().colors;
  return (
    <Box width="100%" bg="coreBlueD3" py="space2">
      <ScrollList
        {...useRowInSight(items)}
        orientation={layout}
        bounces
        showsShadow
        shadowColors={[`${coreBlueD3}00`, coreBlueD3]}
        dataRenderer={(item, index) => (
          <Box
            key={`popnav-item-${item.label}-${index}`}
            ml={index === 0 ? 'space4' : 'space1'}
            mr={index === items.length - 1 ? 'space4' : 'space1'}
          >
            <PopNavItem {...item} />
          </Box>
        )}
      />
    </Box>
  );
}
