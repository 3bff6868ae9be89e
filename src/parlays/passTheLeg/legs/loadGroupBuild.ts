import axios from 'axios';
import { dequal } from 'dequal';
import { HostType } from '#/config/environment/hostTypes';
import type { OperationHandle } from '#/services/http/httpTypes';
import type { SharedBet } from '#/services/sharedBets/sharedBetsMethods';
import type { AppThunk } from '#/store/storeTypes';
import { passTheLegActions } from '../../model/passTheLegSlice';

/**
 * Asks for a group build and keeps it. An answer that was on its way while a leg came or went here would take that back
 * for a moment: then it is asked for again, at once.
 */
export const loadGroupBuild =
  (collabBetSlipId: string): AppThunk<OperationHandle<SharedBet>> =>
  (dispatch, getState, { methods }) => {
    const { getSharedBet } = methods[HostType.SBS];
    const getEntry = () => getState().passTheLeg.sharedBets[collabBetSlipId];

    async function load(request: OperationHandle<SharedBet>): Promise<SharedBet> {
      const changesBefore = getEntry()?.changes;
      const sharedBet = await request.promise;
      const entry = getEntry();
      if (entry?.changes !== changesBefore) return load(getSharedBet.fetch(collabBetSlipId));
      if (entry?.error !== undefined || !dequal(entry?.data, sharedBet)) {
        dispatch(passTheLegActions.setSharedBet({ collabBetSlipId, sharedBet }));
      }
      return sharedBet;
    }

    const request = getSharedBet.fetch(collabBetSlipId);
    const promise = load(request).catch((failure: unknown) => {
      // What was there before is still good.
      if (!getEntry()?.data && !axios.isCancel(failure)) {
        dispatch(
          passTheLegActions.setSharedBetError({ collabBetSlipId, error: 'The group build could not be loaded' }),
        );
      }
      throw failure;
    });
    return { promise, cancelToken: request.cancelToken };
  };
