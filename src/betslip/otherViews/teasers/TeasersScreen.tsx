import { BetTypeScreen } from '../frame/BetTypeScreen';
import { TeasersBody } from './TeasersBody';

/** The selections of a league as one bet, with better lines for a lower price. */
export default function TeasersScreen() {
  return (
    <BetTypeScreen title={QVLocalisedString('betSlipContainer.betslipHeader.title.teasers')} betType="teasers">
      <TeasersBody />
    </BetTypeScreen>
  );
}
