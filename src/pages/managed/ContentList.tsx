/*
 * Draws one tab of a laid-out page as an event list and has the data behind its ids fetched.
 * `content` splits in two: its rows go to `EventList`, its market and live event ids go towards
 * the two lifecycle handlers that stand beside the list. The hooks gather the list's settings,
 * from expansion and blurbs to rewards, and a page's own `settings` are laid over them. The list
 * ref, given or own, serves both the jump to the top at a change of tab and the navigation's
 * scroll to the top.
 */
import { useRoute } from '@react-navigation/native';
import { type ReactNode, type RefObject, useLayoutEffect, useRef } from 'react';
import type { FlatList } from 'react-native';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import {
  InterestedLiveEventIdsLifecycleHandler,
  InterestedMarketsLifecycleHandler,
} from '#/content-components/interest/InterestedIds';
import type { ContentListSettings } from '#/markets/list/contentListSettings';
import { EventList, type EventListProps } from '#/markets/list/EventList';
import type { ListedItem } from '#/markets/list/listItems';
import { useMarketBlurbs } from '#/markets/list/marketBlurbs';
import { couponExpasionIdResolver, useExpandedListItems } from '#/markets/list/useExpandedListItems';
import { useLiveEventIds } from '#/markets/list/useLiveEventIds';
import { useToggleShowAllSelectionsAndIsMarketShowingAllSelections } from '#/markets/list/useShowAllSelections';
import { DisplayStatsButton } from '#/markets/model/layout/displayOptions';
import { defaultMarketLayoutDisplayConfig } from '#/markets/model/layout/layoutDisplayConfig';
import type { GetRewardAnnotation } from '#/markets/rows/parts/RewardAnnotation';
import { useStatsEventIdsAPI } from '#/markets/statistics/useStatsEventIds';
import { WrapperForResponsibleGamingMessageAndFooterMessage } from '#/navigation/responsibleGaming/WrapperForResponsibleGamingMessageAndFooterMessage';
import useEnableNavScrollListToTop from '#/navigation/tabs/useEnableNavScrollListToTop';
import { RewardsSheet } from '#/rewards/sheet/RewardsSheet';
import { useGetRewardRestrictions } from '#/rewards/sheet/useGetRewardRestrictions';
import type { MarketBlurbs } from '#/services/documents/pages/pageDocuments';
import type { CardRows } from '../model/cards/cardRows';
import { drawPageRow } from './rows/drawPageRow';
import { useHomePulseData } from './useHomePulseData';

/**
 * Made once for the module, so that a new render of the list doesn't hand its rows a new object.
 * It is a copy: the shared default keeps its own setting for the stats button.
 */
export const pageLayoutConfig = { ...defaultMarketLayoutDisplayConfig, displayStatsButton: DisplayStatsButton.Enabled };

/**
 * The four omitted props are filled in or declared anew here: `content` supplies the rows, and
 * `settings` may be partial because the rest is added below.
 */
export interface ContentListProps extends Omit<EventListProps, 'rows' | 'settings' | 'listRef' | 'footerComponent'> {
  /** Before the regulator's words. */
  footerComponent?: ReactNode;
  listRef?: RefObject<FlatList<ListedItem> | null>;
  /** Each tab begins at its top. What stands above the rows goes on: a game, or its video. */
  tabId?: string;
  content: CardRows;
  /** Tells pages of the same kind apart. */
  uniqueKey: string;
  initialCouponExpandedStates?: Readonly<Record<string, boolean>>;
  marketBlurbs?: MarketBlurbs;
  settings?: Partial<ContentListSettings>;
}

/** The rows of a page's tab, whose prices and scores stay current while the page is in front. */
export function ContentList({
  content: { list, allMarketIds, allLiveEventIds },
  uniqueKey,
  initialCouponExpandedStates,
  marketBlurbs,
  settings,
  listRef,
  tabId,
  footerComponent,
  ...props
}: ContentListProps) {
  const ownRef = useRef<FlatList<ListedItem>>(null);
  // The own ref is made in either case, since a hook can't stand behind a condition. It stays
  // empty when the page brings one.
  const shownList = listRef ?? ownRef;
  // A layout effect, so that the jump comes before the new tab is painted and its rows aren't seen
  // at the old offset. It runs at mount and when `tabId` changes, not when fresh rows arrive for
  // the same tab: those leave the customer in place.
  useLayoutEffect(() => shownList.current?.scrollToOffset({ offset: 0, animated: false }), [shownList, tabId]);
  useEnableNavScrollListToTop(shownList, [useRoute().name]);
  useStatsEventIdsAPI();
  useHomePulseData(list);
  // When the flag is on, the market handler below is told not to fetch. The handler of live events
  // isn't told of it.
  const isAskedForBySelections = useFeatureFlag(Flag.TRAVOK_ONLY_FETCH_SMP_VISIBLE_MARKETS);
  const expansion = useExpandedListItems(initialCouponExpandedStates, couponExpasionIdResolver);
  const showAll = useToggleShowAllSelectionsAndIsMarketShowingAllSelections();
  const blurbs = useMarketBlurbs(marketBlurbs);
  const liveEventIds = useLiveEventIds(allMarketIds, allLiveEventIds);
  const { rewardsSheet, getRewardAnnotationCopyFromRestrictions } = useGetRewardRestrictions();
  // Here the games name their rewards, not the headings above them.
  const getRewardAnnotationOfEvents: GetRewardAnnotation = ({ eventIds }) =>
    getRewardAnnotationCopyFromRestrictions({ eventIds });
  // Order decides in `settings`: the page's own are spread last and replace those set here, for
  // instance with another `drawFeatureRow`. A key given as `undefined` replaces too. An empty list
  // has no regulator's words beneath it, but the page's footer remains.
  return (
    <>
      <EventList
        {...props}
        listRef={shownList}
        rows={list}
        settings={{
          ...expansion,
          ...showAll,
          marketBlurbs: blurbs,
          getRewardAnnotationCopyFromRestrictions: getRewardAnnotationOfEvents,
          layoutConfig: pageLayoutConfig,
          drawFeatureRow: drawPageRow,
          ...settings,
        }}
        footerComponent={
          <>
            {footerComponent}
            {list.length > 0 && <WrapperForResponsibleGamingMessageAndFooterMessage />}
          </>
        }
      />
      <RewardsSheet {...rewardsSheet} />
      <InterestedMarketsLifecycleHandler
        uniqueKey={uniqueKey}
        idsToFetch={allMarketIds}
        disabledInterestedIdsFetch={isAskedForBySelections}
      />
      <InterestedLiveEventIdsLifecycleHandler uniqueKey={uniqueKey} idsToFetch={liveEventIds} />
    </>
  );
}
