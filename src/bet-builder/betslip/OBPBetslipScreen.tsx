import { useEffect } from 'react';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { EventStatusPoller } from '../freshness/EventStatusPoller';
import { obpActions } from '../model/obpSlice';
import { ObpBetslipMode } from '../model/obpState';
import { OBPRewardsContextProvider } from '../rewards/OBPRewardsContext';
import { OBPBetslip } from './OBPBetslip';

/** Bets of their own fold away below the selections. */
function OBPBetslipScreenLayout() {
  const dispatch = useStoreDispatch();
  useEffect(() => {
    dispatch(obpActions.setBetslipMode(ObpBetslipMode.STRAIGHTS));
    return () => void dispatch(obpActions.setBetslipMode(ObpBetslipMode.CLOSED));
  }, [dispatch]);
  return (
    <>
      {useFeatureFlag(Flag.ZEP_USE_CHAPI) ? <EventStatusPoller /> : null}
      <OBPRewardsContextProvider>
        <OBPBetslip isFoldable />
      </OBPRewardsContextProvider>
    </>
  );
}

/** All selections of the bet builder, what can be bet on them, and the button that places the bets. */
export default function OBPBetslipScreen() {
  return useFeatureFlag(Flag.QUELTS_OBP_UC_BETSLIP) ? <OBPBetslip isFoldable={false} /> : <OBPBetslipScreenLayout />;
}
