import { type ReactElement, type ReactNode, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { isWeb } from '#/config/platform/platformChecks';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { DisplaySize, useDisplaySize } from '#/design-system/sportsbook/display/displaySize';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { List } from '#/design-system/sportsbook/lists/List';
import { Text } from '#/design-system/sportsbook/text/Text';
import { BetBackRedemption } from '#/my-bets/betBack/BetBackRedemption';
import { useGetCashoutDeprecated } from '#/my-bets/cashOut/useGetCashout';
import { FoldableBets } from '#/my-bets/rows/withLegs/FoldableBets';
import { useGetBetBackTokens } from '#/my-bets/screen/useGetBetBackTokens';
import { RewardHeader } from '#/rewards/sheet/RewardHeader';
import { RewardsSheet } from '#/rewards/sheet/RewardsSheet';
import { useGetRewardRestrictions } from '#/rewards/sheet/useGetRewardRestrictions';
import { useHostScreenIsActive } from '#/services/http/hooks/useHostScreenIsActive';
import { useStateSelector } from '#/store/useStateSelector';
import { getEventInPlayByEventId } from '../model/eventPlaySelectors';
import { useEventScreenContext } from '../screen/EventScreenContext';
import { drawEventBetsRow } from './drawEventBetsRow';
import { createGetEventBetsRows, getActiveEventBets } from './eventBetsRows';

interface OfEvent {
  eventId: number;
}

function CashoutQuotes({ betIds }: { betIds: readonly string[] }) {
  useGetCashoutDeprecated(betIds);
  return null;
}

const headerSpacing = { paddingX: 'screenEdge', paddingTop: 'smallest', marginTop: 'small' } as const;

/** Says that open bets can be given back for a token, and shows the tokens. */
function BetBackRewards({ eventId }: OfEvent) {
  const openBets = useStateSelector((state) => getActiveEventBets(state, { eventId }));
  const betBackTokens = useStateSelector((state) => state.cache.myBets.defaultState.records.betBackTokens);
  const { rewardsSheet, getRewardAnnotationCopyFromIds } = useGetRewardRestrictions();
  const tokenIds = openBets.flatMap(({ betId }) => betBackTokens?.[betId]?.map(({ tokenId }) => tokenId) ?? []);
  const annotation = getRewardAnnotationCopyFromIds(tokenIds);
  const isSmall = useDisplaySize() === DisplaySize.SMALL;
  return (
    <>
      {annotation && (
        <Column {...(isSmall ? headerSpacing : { marginBottom: 'smaller' })}>
          <RewardHeader {...annotation} />
        </Column>
      )}
      <RewardsSheet {...rewardsSheet} />
    </>
  );
}

/** Keeps current what can be done with open bets, while they are on screen. */
function OpenBetsOffers({ eventId }: OfEvent) {
  const betIds = useStateSelector(
    (state) => getActiveEventBets(state, { eventId }).map(({ betId }) => betId),
    shallowEqual,
  );
  const isInPlay = useStateSelector((state) => getEventInPlayByEventId(state, eventId));
  useGetBetBackTokens(betIds, isInPlay ? [] : [eventId]);
  // My Bets forgets the offers for bets that its list doesn't hold: who comes back from there needs them anew.
  const isInFront = useHostScreenIsActive();
  return isInFront && betIds.length > 0 && <CashoutQuotes key={betIds.join()} betIds={betIds} />;
}

function useEventBetsRows(eventId: number) {
  const [getRows] = useState(createGetEventBetsRows);
  return useStateSelector((state) => getRows(state, { eventId }));
}

interface EventBetsTabProps extends OfEvent {
  /** What there is to say before the bets, and after them. */
  headerComponent?: ReactNode;
  footerComponent?: ReactElement;
}

/** The customer's bets on a game. */
export function EventBetsTab({ eventId, headerComponent, footerComponent }: EventBetsTabProps) {
  const rows = useEventBetsRows(eventId);
  return (
    <BetBackRedemption>
      <OpenBetsOffers eventId={eventId} />
      <Box fill backgroundColor="screen">
        <FoldableBets rows={rows}>
          {(items) => (
            <List
              items={items}
              headerComponent={
                <>
                  {headerComponent}
                  <BetBackRewards eventId={eventId} />
                </>
              }
              footerComponent={footerComponent}
              itemRenderer={drawEventBetsRow}
              keyExtractor={({ key }) => key}
              getItemType={({ kind }) => kind}
              useFlashList
              fill
            />
          )}
        </FoldableBets>
      </Box>
    </BetBackRedemption>
  );
}

function NoBets() {
  const isCustomer = useStateSelector(isLoggedIn);
  const subtitle = isCustomer ? 'activeLoggedInSubtitle' : 'activeLoggedOutSubtitle';
  return (
    <Column padding="large">
      <Text fontVariation="bold" textAlign="center">
        {QVLocalisedString('emptyState.myBets.activeTitle')}
      </Text>
      <Text textAlign="center">{QVLocalisedString(`emptyState.myBets.${subtitle}`)}</Text>
    </Column>
  );
}

function BetsOf({ eventId }: OfEvent) {
  const rows = useEventBetsRows(eventId);
  if (rows.length === 0) return <NoBets />;
  return (
    <BetBackRedemption>
      <Column minHeight={400} marginTop={isWeb ? 'large' : 0}>
        <OpenBetsOffers eventId={eventId} />
        <BetBackRewards eventId={eventId} />
        <FoldableBets rows={rows}>
          {(items) => items.map((row) => <Box key={row.key}>{drawEventBetsRow(row)}</Box>)}
        </FoldableBets>
      </Column>
    </BetBackRedemption>
  );
}

/** The same among the components of a page that the gateway lays out. */
export function MyBetsContentNoList() {
  const { eventId } = useEventScreenContext();
  return eventId && <BetsOf eventId={eventId} />;
}
