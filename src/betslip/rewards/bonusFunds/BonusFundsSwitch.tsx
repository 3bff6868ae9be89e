import { useState } from 'react';
import { selectUserSportsbookBonusBalance } from '#/account/model/walletSelectors';
import { BetModule, EventCategories, EventNames, useLogScreenParam } from '#/analytics';
import LocalisedString from '#/config/copy/LocalisedString';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { StorageKey } from '#/config/storage/storageKeys';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { SportsbookBonusFunds } from '#/design-system/talvora/icon/sportsbookIcons';
import { dollarFormatter } from '#/store/maths/money';
import { selectIsBonusBetApplied } from '#/rewards/model/betRewardSelectors';
import { setShouldUseBonusFunds } from '#/store/session/sessionActions';
import { shouldUseBonusFunds } from '#/store/session/sessionSelectors';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { BetslipHelpModal } from '../../help/BetslipHelpModal';
import { CheckItem } from '../../help/CheckItem';
import { BonusFundsToggle } from './BonusFundsToggle';

/** What bonus funds are, and what they can't be used with. */
const BonusFundsHelpModal = ({ isVisible, dismiss }: { isVisible: boolean; dismiss: () => void }) => (
  <BetslipHelpModal
    isVisible={isVisible}
    onDismiss={dismiss}
    copy={{
      header: LocalisedString('betslipRewards.bonusFunds.helpModal.header'),
      subtitle: LocalisedString('betslipRewards.bonusFunds.helpModal.subtitle'),
      body: [
        LocalisedString('betslipRewards.bonusFunds.helpModal.body.row1'),
        LocalisedString('betslipRewards.bonusFunds.helpModal.body.row2'),
        LocalisedString('betslipRewards.bonusFunds.helpModal.body.row3'),
      ],
    }}
    renderBodyItem={(text) => <CheckItem>{text}</CheckItem>}
    guideButtonText={LocalisedString('betslipRewards.bonusFunds.helpModal.secondaryButton')}
  >
    <SportsbookBonusFunds />
  </BetslipHelpModal>
);

interface BonusFundsSwitchProps {
  isFastBet?: boolean;
  isDisabled?: boolean;
  /** What they would do for the bet. */
  notice?: string;
  /** Whether one of the bets beside it is paid by a bonus bet. */
  getIsBonusBetApplied?: (state: RootState) => boolean;
}

/** The customer's choice to bet with bonus funds, which the device remembers. The first time it is explained. */
export function BonusFundsSwitch(props: BonusFundsSwitchProps) {
  const { isFastBet = false, isDisabled, notice, getIsBonusBetApplied = selectIsBonusBetApplied } = props;
  const { analytics, storage } = useDependencies();
  const logScreenParam = useLogScreenParam();
  const dispatch = useStoreDispatch();
  const balance = useStateSelector(selectUserSportsbookBonusBalance);
  const isOn = useStateSelector(shouldUseBonusFunds);
  const isBonusBetApplied = useStateSelector(getIsBonusBetApplied);
  const isUnexplained = () => storage.getItem(StorageKey.HAS_SEEN_BONUS_FUNDS_INFO) !== 'true';
  // The betslip and the panel below it have a switch each: only the one that was pressed explains itself. Funds that have
  // been on since before are explained on the betslip.
  const [isExplaining, setIsExplaining] = useState(() => isOn && !isFastBet && isUnexplained());
  if (!balance) return null;

  // Bonus bets are the one reward that they can be used with. A boost beside one still locks the switch.
  const hasLimits = isDisabled === true || !isBonusBetApplied;
  const limits = hasLimits ? LocalisedString('betslipRewards.bonusFunds.description') : undefined;

  function toggle(isNowOn: boolean) {
    storage.setItem(StorageKey.SHOULD_USE_BONUS_FUNDS, String(isNowOn));
    dispatch(setShouldUseBonusFunds(isNowOn));
    setIsExplaining(isNowOn && isUnexplained());
    const bonusFundsState = isNowOn ? 'on' : 'off';
    // It stands in all later events of the screen, also in place of what these say themselves.
    logScreenParam('bonusFundsState', bonusFundsState);
    analytics.log(isNowOn ? EventNames.BETSLIP_TOGGLED_ON : EventNames.BETSLIP_TOGGLED_OFF, {
      eventCategory: EventCategories.BET,
      eventLabel: 'bonus funds',
      module: isFastBet ? BetModule.FAST_BET : BetModule.BETSLIP,
      bonusFundsState,
    });
  }
  function dismissHelp() {
    storage.setItem(StorageKey.HAS_SEEN_BONUS_FUNDS_INFO, 'true');
    setIsExplaining(false);
  }
  return (
    <Box
      backgroundColor="plain"
      paddingX="screenEdge"
      paddingTop={isFastBet ? 'smaller' : 'siblingSpace'}
      paddingBottom="siblingSpace"
    >
      <BonusFundsToggle
        value={dollarFormatter(balance)}
        isSwitchOn={isOn}
        isDisabled={isDisabled}
        description={isDisabled ? limits : (notice ?? limits)}
        onToggleSwitch={toggle}
      />
      <BonusFundsHelpModal isVisible={isExplaining} dismiss={dismissHelp} />
    </Box>
  );
}
