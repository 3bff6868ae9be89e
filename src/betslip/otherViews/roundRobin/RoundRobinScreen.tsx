import { BetTypeScreen } from '../frame/BetTypeScreen';
import { RoundRobinBody } from './RoundRobinBody';

/** Sets of smaller parlays out of the selections of the betslip. */
export default function RoundRobinScreen() {
  return (
    <BetTypeScreen title={QVLocalisedString('betSlipContainer.betslipHeader.title.roundRobin')} betType="roundRobin">
      <RoundRobinBody />
    </BetTypeScreen>
  );
}
