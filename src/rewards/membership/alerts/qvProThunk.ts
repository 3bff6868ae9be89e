import { createAsyncThunk } from '@reduxjs/toolkit';
import type { Dependencies } from '#/app/dependencies';
import { Multivariant } from '#/config/flags/multivariant';
import { isWeb } from '#/config/platform/platformChecks';
import { isWithoutThresholdOrHasSurpassedThreshold, recordTimestamp } from '#/config/storage/timestamps';
import { QvProAlert, showAlertAction } from './qvProAlerts';
import { QVProStorageKeys } from '../subscriptionWindow';

interface InterstitialRequest {
  hasQvProEligibilityExpired?: boolean;
  /** The least time between two invitations, in seconds. */
  interval?: number;
  promoCode?: string;
}

/** Invites the customer to the paid membership, unless that was done not long ago. */
export const qvProThunk = createAsyncThunk<void, InterstitialRequest, { extra: Dependencies }>(
  'promotions/qvPro/interstitial',
  ({ hasQvProEligibilityExpired, interval, promoCode }, { dispatch, extra: { featureFlags, storage } }) => {
    if (isWeb || !featureFlags.get(Multivariant.FEZZA_QVPRO_PHASE_II)) return;
    if (hasQvProEligibilityExpired || interval === undefined || !promoCode) return;
    const key = QVProStorageKeys.QVPRO_TIMESTAMP_OF_LAST_INTERSTITIAL;
    if (!isWithoutThresholdOrHasSurpassedThreshold(storage, key, interval)) return;
    dispatch(showAlertAction(QvProAlert.INTERSTITIAL));
    recordTimestamp(storage, key);
  },
);
