import { Column } from '#/design-system/sportsbook/layout/Column';
import { BetFee } from '../betslip/amounts/BetFee';
import { BonusFunds } from '../betslip/BonusFunds';
import type { BetCombination, ObpBetKey } from '../model/bets/betIds';
import { Rewards } from '../rewards/Rewards';
import { FastBetActions } from './FastBetActions';
import { MainBetHead } from './MainBetHead';

interface OBPFastBetBodyProps {
  bet: BetCombination;
  betKey: ObpBetKey;
}

/** The bet of all selections, ready to be wagered on and placed. */
export const OBPFastBetBody = ({ bet, betKey }: OBPFastBetBodyProps) => (
  <Column>
    <Column gap="siblingSpace" paddingX="screenEdge">
      <MainBetHead bet={bet} />
      <Rewards betKey={betKey} />
    </Column>
    <BonusFunds isFastBet />
    <FastBetActions betKey={betKey} />
    <Column paddingX="screenEdge">
      <BetFee bet={bet} betKey={betKey} />
    </Column>
  </Column>
);
