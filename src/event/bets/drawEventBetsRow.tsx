import { Box } from '#/design-system/sportsbook/layout/Box';
import { Heading } from '#/design-system/sportsbook/text/Heading';
import { MyBetsTab } from '#/my-bets/model/myBetsVocabulary';
import { SelectedTabProvider } from '#/my-bets/rows/myBetsContexts';
import { myBetsRowRender } from '#/my-bets/rows/myBetsRowRender';
import { EventBetsInfo } from './EventBetsInfo';
import type { EventBetsRow } from './eventBetsRows';

export function drawEventBetsRow(row: EventBetsRow) {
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
