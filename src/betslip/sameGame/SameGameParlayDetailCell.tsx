import { Column } from '#/design-system/sportsbook/layout/Column';
import type { SameGameParlaySummary } from '../screen/items/betslipItem';
import { SGPRunnerDetails } from './SGPRunnerDetails';

/** Heads the selections of a same game parlay. */
export const SameGameParlayDetailCell = (summary: SameGameParlaySummary) => (
  <Column backgroundColor="plain" paddingX="screenEdge">
    <SGPRunnerDetails {...summary} />
  </Column>
);
