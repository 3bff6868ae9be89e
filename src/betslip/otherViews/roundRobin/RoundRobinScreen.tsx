import { BetTypeScreen } from '../frame/BetTypeScreen';
import { BetTypeInfo } from '../../help/BetTypeInfo';
import { RoundRobinBody } from './RoundRobinBody';

/** Sets of smaller parlays out of the selections of the betslip. */
export default function RoundRobinScreen() {
  return (
    <BetTypeScreen
      title={QVLocalisedString('betSlipContainer.betslipHeader.title.roundRobin')}
      info={<BetTypeInfo betType="roundRobin" />}
    >
      <RoundRobinBody />
    </BetTypeScreen>
  );
}
