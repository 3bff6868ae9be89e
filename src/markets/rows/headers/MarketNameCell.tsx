import { useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { RewardIcon } from '#/content-components/tags/RewardIcon';
import { ArrowAction } from '#/design-system/sportsbook/buttons/ArrowAction';
import { DisplaySize, useDisplaySize } from '#/design-system/sportsbook/display/displaySize';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { createGetIsFirstMarketOnDefaultTab } from '#/event/model/eventRecordSelectors';
import {
  createSelectCombinedPromosForEventAndMarkets,
  createSelectPromosForMarkets,
} from '#/rewards/model/promotionSelectors';
import { getCompetitionName, getEventName } from '#/store/content/contentNames';
import {
  createGetDateTime,
  createGetEventMarketInPlay,
  createGetIsSGPAvailable,
  getEventCMSContent,
} from '#/store/content/eventSelectors';
import { getMarket } from '#/store/content/marketSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { DEFAULT_ROW_HEIGHT } from '../../model/layout/layoutKinds';
import type { MarketNameRow } from '../../model/rows/contentRows';
import { PromoTag } from '../footers/PromoTag';
import { SGPTag } from '../footers/SGPTag';
import { type GetRewardAnnotation, RewardAnnotation } from '../parts/RewardAnnotation';
import { couponHeaderAnalyticsHandler } from '../parts/rowLogs';

const REWARD_ADDITION = 38;

const createSelectors = () => ({
  getIsSGPAvailable: createGetIsSGPAvailable(),
  getIsFirstOnDefaultTab: createGetIsFirstMarketOnDefaultTab(),
  selectEventPromos: createSelectCombinedPromosForEventAndMarkets(),
  selectMarketPromos: createSelectPromosForMarkets(),
  getIsInPlay: createGetEventMarketInPlay(),
  getDateTime: createGetDateTime(),
});

/** The first market speaks for the row. */
function useRowDetails(marketIds: readonly string[]) {
  const [selectors] = useState(createSelectors);
  const [marketId = ''] = marketIds;
  const market = useStateSelector((state) => getMarket(state, marketId));
  const eventId = market?.eventId ?? 0;
  const event = { eventId, marketIds };
  return {
    isSGPEligible: useStateSelector((state) => selectors.getIsSGPAvailable(state, event)),
    promoCodes: useStateSelector((state) => {
      if (!eventId) return undefined;
      return selectors.getIsFirstOnDefaultTab(state, marketId)
        ? selectors.selectEventPromos(state, eventId, marketIds)
        : selectors.selectMarketPromos(state, marketIds);
    }),
    inPlay: useStateSelector((state) => selectors.getIsInPlay(state, event)),
    displayTime: useStateSelector((state) => selectors.getDateTime(state, event)),
    competitionName: useStateSelector(
      (state) => getCompetitionName(state, getEventCMSContent(state, event)?.competitionId) ?? '',
    ),
    eventName: useStateSelector((state) => getEventName(state, eventId)) ?? '',
    transformedMarketName: market?.sbcLayoutData?.transformedMarketName,
  };
}

interface MarketNameCellProps extends Pick<MarketNameRow, 'id' | 'title' | 'marketIds'> {
  isExpanded: boolean;
  /** `isExpanded` is what was before the press. */
  onClick(id: string, marketIds: readonly string[], isExpanded: boolean): void;
  /** While the market is open. */
  showBottomBorder?: boolean;
  isSubtitleRequired?: boolean;
  hideSGPIcon?: boolean;
  module?: string;
  getRewardAnnotationCopyFromRestrictions?: GetRewardAnnotation;
}

const MarketNameCellBaseTitle = ({ title }: { title: string }) => (
  <Text marginRight="siblingSpace" shrink numberOfLines={2} fontSize="subheading" fontVariation="bold">
    {title}
  </Text>
);

const MarketNameCellBaseSubtitle = ({ subtitle }: { subtitle: string }) => (
  <Text marginRight="siblingSpace" shrink numberOfLines={2} paddingTop="smallest" fontSize="subtitle" color="subCopy">
    {subtitle}
  </Text>
);

/** Names the markets below it, and opens and closes them. */
export function MarketNameCell(props: MarketNameCellProps) {
  const { id, title, marketIds, isExpanded, onClick, isSubtitleRequired } = props;
  const { analytics } = useDependencies();
  const hasServiceNames = useFeatureFlag(Flag.TOSCO_BRINDY_NEW_TENNIS_MARKET_LAYOUTS_TMG);
  const isSmall = useDisplaySize() === DisplaySize.SMALL;
  const hasBottomBorder = isExpanded ? props.showBottomBorder : isSmall;
  const details = useRowDetails(marketIds);
  // Many games have a market of the same name: there the game tells them apart.
  const isGame = title === details.eventName || title === details.competitionName;
  const place = (!isGame && details.eventName) || details.competitionName;
  const reward = props.getRewardAnnotationCopyFromRestrictions?.({ marketIds });
  const hasSGPTag = details.isSGPEligible && !props.hideSGPIcon;
  const isRewardOpen = reward !== undefined && isExpanded;

  function toggle() {
    onClick(id, marketIds, isExpanded);
    couponHeaderAnalyticsHandler(analytics)(isExpanded, title, props.module);
  }

  return (
    <Column
      backgroundColor="plain"
      borderBottomColor="internal"
      borderBottomWidth={hasBottomBorder ? 1 : 0}
      minHeight={DEFAULT_ROW_HEIGHT + (isRewardOpen ? REWARD_ADDITION : 0)}
      contentPosition="center"
      testID={`market-name-cell-${title}`}
    >
      <ArrowAction expanded={isExpanded} toggleSection={toggle} accessibilityLabel={title}>
        <Row fill alignChildren="center" paddingTop={isRewardOpen ? 'smaller' : 0} contentDistribution="space-between">
          {isSubtitleRequired ? (
            <Column shrink paddingY={10}>
              <MarketNameCellBaseTitle title={title} />
              <MarketNameCellBaseSubtitle subtitle={`${details.inPlay ? 'LIVE' : details.displayTime} - ${place}`} />
            </Column>
          ) : (
            <MarketNameCellBaseTitle title={(hasServiceNames && details.transformedMarketName) || title} />
          )}
          <Row alignChildren="center">
            {reward && !isExpanded && (
              <Row marginRight={hasSGPTag ? 'smaller' : 'siblingSpace'} gap="smallest">
                {reward.rewards.map(({ id: rewardId, ...icon }) => (
                  <RewardIcon key={rewardId} {...icon} />
                ))}
              </Row>
            )}
            {details.promoCodes?.length ? <PromoTag codes={details.promoCodes} marginRight="smaller" /> : null}
            {hasSGPTag && (
              <Column marginRight="siblingSpace">
                <SGPTag marginRight="smaller" />
              </Column>
            )}
          </Row>
        </Row>
      </ArrowAction>
      {isRewardOpen && (
        <RewardAnnotation {...reward} marginX="screenEdge" paddingTop={0} height={isSmall ? 28 : undefined} />
      )}
    </Column>
  );
}
