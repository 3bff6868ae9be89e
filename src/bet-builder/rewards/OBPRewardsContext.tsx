import { createContext, type ReactNode, use, useState } from 'react';
import type { ObpBetReward } from '../model/betRewards/builderRewards';

interface ActiveSwitch {
  /** What the switches have applied since the betslip opened. */
  activeToggle?: ObpBetReward['type'];
  setActiveToggle: (type?: ObpBetReward['type']) => void;
}

const OBPRewardsContext = createContext<ActiveSwitch>({ setActiveToggle: () => undefined });

/** Around a betslip on which the switches of several bets apply rewards of one kind at a time. */
export function OBPRewardsContextProvider({ children }: { children: ReactNode }) {
  const [activeToggle, setActiveToggle] = useState<ObpBetReward['type']>();
  return <OBPRewardsContext value={{ activeToggle, setActiveToggle }}>{children}</OBPRewardsContext>;
}

export const useActiveRewardSwitch = () => use(OBPRewardsContext);
