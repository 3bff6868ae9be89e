import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { List } from '#/design-system/sportsbook/lists/List';
import { Heading } from '#/design-system/sportsbook/text/Heading';
import { useGetCashoutDeprecated } from '#/my-bets/cashOut/useGetCashout';
import { MyBetsTab } from '#/my-bets/model/myBetsVocabulary';
import { SelectedTabProvider } from '#/my-bets/rows/myBetsContexts';
import { myBetsRowRender } from '#/my-bets/rows/myBetsRowRender';
import { useGetBetBackTokens } from '#/my-bets/screen/useGetBetBackTokens';
import { useStateSelector } from '#/store/useStateSelector';
import { EventBetsInfo } from './EventBetsInfo';
import { createGetEventBetsRows, type EventBetsRow, getActiveEventBets } from './eventBetsRows';

function drawRow(row: EventBetsRow) {
  switch (row.kind) {
    case 'EventBetsHeader':
      return (
        <Box paddingX="screenEdge" paddingTop="small" paddingBottom="siblingSpace">
          <Heading fontSize="smallheading">{row.key}</Heading>
        </Box>
      );
    case 'EventBetsInfo':
      return <EventBetsInfo />;
    case 'BetDetailsRow':
      // What is over can't be cashed out.
      return row.isSettled ? (
        <SelectedTabProvider value={MyBetsTab.SETTLED}>{myBetsRowRender(row)}</SelectedTabProvider>
      ) : (
        myBetsRowRender(row)
      );
    default:
      return myBetsRowRender(row);
  }
}

function Quotes() {
  useGetCashoutDeprecated();
  return null;
}

/** The customer's bets on a game. */
export default function EventBetsTab({ eventId }: { eventId: number }) {
  const [getRows] = useState(createGetEventBetsRows);
  const rows = useStateSelector((state) => getRows(state, { eventId }));
  const betIds = useStateSelector(
    (state) => getActiveEventBets(state, { eventId }).map(({ betId }) => betId),
    shallowEqual,
  );
  useGetBetBackTokens(betIds);
  return (
    <>
      {betIds.length > 0 && <Quotes key={betIds.join()} />}
      <Box fill backgroundColor="screen">
        <List
          items={rows}
          itemRenderer={drawRow}
          keyExtractor={({ key }) => key}
          getItemType={({ kind }) => kind}
          useFlashList
          fill
        />
      </Box>
    </>
  );
}
