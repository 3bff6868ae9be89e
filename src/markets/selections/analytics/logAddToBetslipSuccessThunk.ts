import { createAsyncThunk } from '@reduxjs/toolkit';
import type { Dependencies } from '#/app/dependencies';
import { onAddToBetslipSucceeded } from '#/analytics/bets';
import type { RootState } from '#/store/storeTypes';
import { getStandardAddToBetslipSuccessSelections, type SelectionIds } from './describeSelection';

type SchemaPayload = Parameters<typeof onAddToBetslipSucceeded>[0]['payload'];

interface AddedSelections extends Omit<SchemaPayload, 'module' | 'selections'> {
  analyticsModule?: string;
  selections: readonly SelectionIds[];
  selectionSourceId?: string;
}

export const logAddToBetslipSuccessThunk = createAsyncThunk<
  void,
  AddedSelections,
  { state: RootState; extra: Dependencies }
>(
  'standard/analytics/logAddToBetslipSuccess',
  ({ analyticsModule, selections, selectionSourceId, ...details }, { getState, extra: { analytics } }) => {
    const events = onAddToBetslipSucceeded({
      type: 'STANDARD_ADD_TO_BETSLIP_SUCCESS',
      payload: {
        ...details,
        module: analyticsModule,
        selections: getStandardAddToBetslipSuccessSelections(getState(), selections, selectionSourceId),
      },
    });
    for (const { eventName, payload } of events) analytics.log(eventName, () => payload);
  },
);
