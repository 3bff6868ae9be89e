/*
 * Connects the shared info banner to the store: a selector decides whether it shows, and leaving
 * it stores the dismissal and logs it.
 */
import { BetslipInfoBanner } from '#/betslip/notices/BetslipInfoBanner';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { logOBPModalDismissedThunk, logOBPModalViewedThunk } from '../../analytics/cardEvents';
import { obpActions } from '../../model/obpSlice';
import { getIsKelvoraBetslipBannerVisible } from '../../model/selectors/betslipSelectors';

/**
 * Shared by the viewed and the dismissed event, so that both report the same place.
 */
const place = { type: 'footer' };

/** Tells that the selections of all games are on one betslip, until the customer has understood. */
export function KelvoraBetslipBanner() {
  const dispatch = useStoreDispatch();
  // Handed to both dismissal callbacks, so either one stores the flag and logs.
  function dismiss() {
    dispatch(obpActions.setKelvoraBetslipInfoDismissed(true));
    dispatch(logOBPModalDismissedThunk(place));
  }
  return (
    <BetslipInfoBanner
      isBannerVisible={useStateSelector(getIsKelvoraBetslipBannerVisible)}
      onInteraction={() => dispatch(logOBPModalViewedThunk(place))}
      onDismissInteraction={dismiss}
      onModalDismiss={dismiss}
    />
  );
}
