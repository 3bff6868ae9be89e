import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { OBPBetslip } from './OBPBetslip';
import { OBPBetslipScreenLayout } from './OBPBetslipScreenLayout';

/** All selections of the bet builder, what can be bet on them, and the button that places the bets. */
export default function OBPBetslipScreen() {
  return useFeatureFlag(Flag.QUELTS_OBP_UC_BETSLIP) ? <OBPBetslip isFoldable={false} /> : <OBPBetslipScreenLayout />;
}
