import type { ReactElement } from 'react';
import { SpacerCell } from '#/design-system/shared/lists/SpacerCell';
import { useRetryOnline } from '#/navigation/frame/useRetryOnline';
import type { SavedBetRow } from '#/services/betting/savedBetRows';
import { BetsList } from '../rows/BetsList';
import { getNetworkErrorStatus } from '../screen/getNetworkErrorStatus';
import { MyBetsEmptyState } from '../screen/MyBetsEmptyState';
import { MyBetsFailed } from '../screen/MyBetsFailed';
import { MyBetsSkeleton } from '../screen/MyBetsSkeleton';
import { SavedBetDetailsCell } from './SavedBetDetailsCell';
import { SavedBetHeader } from './SavedBetHeader';
import { usePricedSavedBets } from './usePricedSavedBets';

function drawRow(row: SavedBetRow): ReactElement {
  if (row.kind === 'SpaceRow') return <SpacerCell key={row.key} />;
  if (row.kind !== 'SavedBetDetailsRow') return <SavedBetHeader key={row.key} header={row.betHeader} />;
  return <SavedBetDetailsCell key={row.key} runners={row.runners} savedBetKey={row.savedBetKey} />;
}

/** The bets that are kept on the device. */
export function MyBetsSavedTab() {
  const { rows, isLoading, error, refetch } = usePricedSavedBets();
  useRetryOnline(Boolean(error), refetch);
  if (error) return <MyBetsFailed status={getNetworkErrorStatus(error)} onRetry={refetch} />;
  if (rows.length === 0) return isLoading ? <MyBetsSkeleton /> : <MyBetsEmptyState tabTitle="Saved" />;
  return <BetsList items={rows} itemRenderer={drawRow} testID="my-saved-bets-list" />;
}
