import { dequal } from 'dequal';
import { useState } from 'react';
import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { createGetErrorStatus, createGetLoadingStatus } from '#/config/staticConfig/siteDataSelectors';
import type { LinkDetails } from '#/store/static/linkTypes';
import { createGetInPlayCount, createGetPopularBetting } from '#/store/static/sidebarLinks';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { useSmallOrNativeDisplayOnly } from '#/design-system/sportsbook/display/displaySize';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { SelectorHeaderList } from './SelectorHeaderList';
import { SELECTOR_HEADER_HEIGHT } from './selectorHeaderSizes';
import { SportIconButton } from '../quickLinks/SportIconButton';

function createGetStrip() {
  const getLinks = createGetPopularBetting();
  const getCount = createGetInPlayCount();
  const isLoading = createGetLoadingStatus();
  const hasFailed = createGetErrorStatus();
  return (state: RootState) => ({
    links: getLinks(state),
    inPlayCount: getCount(state),
    isLoading: isLoading(state),
    hasFailed: hasFailed(state),
  });
}

const isLiveLink = ({ linkIdentifier }: LinkDetails) => linkIdentifier?.appPageId?.toLowerCase() === RouteNames.LIVE;

/** The referral page has a name that says more than its title. */
const getAccessibilityLabelModifier = (url: string | undefined, title: string): string =>
  url === `/${RouteNames.REFER}` ? QVLocalisedString('accessibility.referAFriend') : title;

function labelOf({ linkIdentifier, liveScoreCounter = '' }: LinkDetails, index: number, totalLinks: number): string {
  const title = getAccessibilityLabelModifier(linkIdentifier?.url, linkIdentifier?.options?.title ?? '');
  if (!isNative) return title;
  return QVLocalisedString('sidebar.popularBetting.linkAccessibiltyLabel', {
    liveNow: liveScoreCounter,
    title,
    position: index + 1,
    totalLinks,
  });
}

/** The strip of popular sports and pages at the top of a small screen. */
export function SelectorHeader() {
  const [getStrip] = useState(createGetStrip);
  const { links, inPlayCount, isLoading, hasFailed } = useStateSelector(getStrip, dequal);
  const isSmallDisplay = useSmallOrNativeDisplayOnly();
  if (!isSmallDisplay || hasFailed || (!isLoading && links.length === 0)) return null;
  return (
    <Column marginTop={-2} contentPosition="start" height={SELECTOR_HEADER_HEIGHT}>
      {isLoading ? (
        <Column height={74} alignChildren="center" contentPosition="center">
          <ProgressView />
        </Column>
      ) : (
        <SelectorHeaderList
          linksToDisplay={links}
          itemRenderer={(link, index) => (
            <SportIconButton
              key={`Selector-${link.id}`}
              linkDetails={link}
              isFirstItem={index === 0}
              isLastItem={index === links.length - 1}
              count={isLiveLink(link) ? inPlayCount : undefined}
              accessibilityLabel={labelOf(link, index, links.length)}
            />
          )}
        />
      )}
    </Column>
  );
}
