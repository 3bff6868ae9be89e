/*
 * Draws the right end of a custom page's header: a switch for the visualisations and a search
 * link, each shown on its own condition. Both the switch's state and whether it exists are read
 * from the page's cached content in the store, and a press writes back there, so other readers of
 * that state follow along. Whether search appears depends on the static config alone.
 */
import { useEffect } from 'react';
import { useConfig } from '#/config/staticConfig/ConfigContext';
import type { ConfigContextValue } from '#/config/staticConfig/staticConfigTypes';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { ContextualSearchPageType } from '#/services/search/searchMethods';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { HeaderEnd } from '#/navigation/headers/HeaderEnd';
import { SearchIcon } from '#/navigation/headers/SearchIcon';
import {
  getCustomPageDataVisualizationToggle,
  shouldShowCustomPageDataVisualizationToggle,
} from './customPageSelectors';
import { toggleCustomPageVisualization } from '../../model/customPageContentSlice';

/**
 * Where the config has no list, or hasn't got its static part, nothing counts as excluded and the
 * search stays.
 */
const isExcludedFromContextualSearch = ({ config }: ConfigContextValue, customPageId: string) =>
  config.static?.contextualSearch?.excludedCustomPageIds?.includes(customPageId) ?? false;

/** The switch between a custom page's plain view and its visualisations, and the search within the page. */
export function CustomPageHeaderRight({ customPageId }: { customPageId: string }) {
  const dispatch = useStoreDispatch();
  const config = useConfig();
  const isToggled = useStateSelector((state) => getCustomPageDataVisualizationToggle(state, customPageId));
  // True only while the cached page says it has several kinds of visualisation. For a page not in
  // the cache this and `isToggled` are both false, so nothing is drawn for the switch and nothing
  // is reset.
  const hasSwitch = useStateSelector((state) => shouldShowCustomPageDataVisualizationToggle(state, customPageId));

  // Without a switch the customer could not get back to the plain view.
  const isStuck = isToggled && !hasSwitch;
  // If the page drops to one kind while toggled, `isToggled` is true and `hasSwitch` false, so
  // this dispatches false. That makes `isStuck` false on the next render, which ends the cycle
  // after one dispatch.
  useEffect(() => {
    if (isStuck) dispatch(toggleCustomPageVisualization(false, customPageId));
  }, [isStuck, customPageId, dispatch]);

  return (
    <HeaderEnd>
      {hasSwitch && (
        <Touchable
          effect="opacity"
          accessibilityRole="button"
          accessibilityLabel={QVLocalisedString('dataViz.tabs.viz')}
          accessibilityState={{ selected: isToggled }}
          backgroundColor="transparent"
          minWidth={44}
          minHeight={44}
          alignChildren="center"
          contentPosition="center"
          onInteraction={() => dispatch(toggleCustomPageVisualization(!isToggled, customPageId))}
        >
          <Icon name="dataVizSelector" size={20} fill="copyDarkBackground" />
        </Touchable>
      )}
      {!isExcludedFromContextualSearch(config, customPageId) && (
        <SearchIcon routeParams={{ 'page-type': ContextualSearchPageType.CUSTOM, customPageId }} />
      )}
    </HeaderEnd>
  );
}
