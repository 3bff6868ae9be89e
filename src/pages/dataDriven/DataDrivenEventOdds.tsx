import { useEffect, useEffectEvent } from 'react';
import { RouteNames } from '#/config/routes/routeNames';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { useScreenRouteKey } from '#/navigation/router/screenRoute';
import { DduiController } from './components/DduiController';
import { useMarketsOfItems } from './components/markets/useMarketsOfItems';
import { eventOddsRequest } from './eventOddsRequest';
import { RewardAnnotationAddOn } from './rewards/RewardAnnotationAddOn';
import { useRewardAnnotationsOfPage } from './rewards/useRewardsSheetController';
import { useGetDataDrivenContent } from './useGetDataDrivenContent';
import { DduiScreenProvider, useDduiScreenContext } from './screenState/DduiScreenContext';

/** The page has no tabs that would bring their markets: it needs those of the open sections. */
function OpenSectionsMarkets({ dataDrivenUiKey }: { dataDrivenUiKey: string }) {
  const { items = [] } = useDduiScreenContext().state.listData ?? {};
  useMarketsOfItems(`EVENT_ODDS-${dataDrivenUiKey}`, items);
  return null;
}

/** What is good for the whole game is said once, above its markets. */
function RewardOfGame({ eventId, dataDrivenUiKey }: { eventId: number; dataDrivenUiKey: string }) {
  const reward = useRewardAnnotationsOfPage(dataDrivenUiKey).getRewardAnnotationCopyFromRestrictions({
    eventIds: [eventId],
  });
  return reward && <RewardAnnotationAddOn reward={reward} />;
}

export interface DataDrivenEventOddsProps {
  eventId: number;
  /** Told whether there is a layout to show, once that is known; until then nothing is drawn. */
  onContent(hasContent: boolean): void;
}

/** The odds of a game as the gateway lays them out. */
export function DataDrivenEventOdds({ eventId, onContent }: DataDrivenEventOddsProps) {
  const dataDrivenUiKey = useScreenRouteKey();
  const { data, isErrored } = useGetDataDrivenContent({
    ...eventOddsRequest(eventId),
    dataDrivenUiKey,
    shouldClearState: true,
  });
  const hasContent = data || isErrored ? data?.content !== undefined : undefined;
  const tell = useEffectEvent(onContent);
  useEffect(() => {
    if (hasContent !== undefined) tell(hasContent);
  }, [hasContent]);
  if (!data?.content) return null;
  return (
    <Column fill backgroundColor="screen">
      <DduiScreenProvider routeName={RouteNames.EVENT} items={data.content}>
        <OpenSectionsMarkets dataDrivenUiKey={dataDrivenUiKey} />
        <DduiController
          items={data.content}
          head={<RewardOfGame eventId={eventId} dataDrivenUiKey={dataDrivenUiKey} />}
          routeName={RouteNames.EVENT}
          dataDrivenUiKey={dataDrivenUiKey}
        />
      </DduiScreenProvider>
    </Column>
  );
}
