/*
 * Shows the one reward that fits a bet as a row with a switch, along with a help sheet and a sheet
 * for choosing a leg. Whether the switch is on comes from the store: a press dispatches
 * toggleReward, and the row changes once the selected reward does. Only the two sheets have local
 * state. An early win reward may need a leg first, in which case the press opens the leg sheet and
 * the dispatch waits for its confirmation.
 */
import { useState } from 'react';
import { EventNames } from '#/analytics';
import LocalisedString from '#/config/copy/LocalisedString';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { BottomSheetModal } from '#/design-system/sheets/modal/BottomSheetModal';
import { SheetPanel } from '#/design-system/sheets/modal/SheetPanel';
import { selectBetRewardFromId, selectRewardTokenById } from '#/rewards/model/betRewardSelectors';
import { isEarlyWinReward } from '#/rewards/model/rewardKinds';
import { generosityIconMap } from '#/rewards/model/rewardVocabulary';
import { RewardInformationModal } from '#/rewards/information/RewardInformationModal';
import { type BetKey, BetStateId } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getModule } from '../analytics/getModule';
import { betslipActions } from '../model/betslipSlice';
import type { BetLeg } from '../model/betslipTypes';
import { getWagerValueFromBetKey } from '../model/selectors/betKeySelectors';
import { EarlyWinTokenLegSelector } from './earlyWin/EarlyWinTokenLegSelector';
import { EarlyWinTokenSelectedLegTouchable } from './earlyWin/EarlyWinTokenSelectedLegTouchable';
import { findOnlyLeg } from './earlyWin/findOnlyLeg';
import { getRewardDetailsProperties } from './getRewardDetailsProperties';
import { SingleRewardCTA } from './pills/SingleRewardCTA';

interface SingleRewardProps {
  betKey: BetKey;
  rewardId: string;
}

/** The only reward that fits the bet: one press applies it, another takes it back. */
export function SingleReward({ betKey, rewardId }: SingleRewardProps) {
  const { analytics, store } = useDependencies();
  const dispatch = useStoreDispatch();
  const reward = useStateSelector(selectBetRewardFromId(betKey, rewardId));
  // Pricing names the customers that a reward is kept for; their badge comes with the reward itself.
  const exclusivity = useStateSelector((state) => selectRewardTokenById(rewardId)(state)?.exclusivity);
  // Needed for the texts, as the value of a reward is worked out together with the wager.
  const wager = useStateSelector(getWagerValueFromBetKey(betKey));
  const [isHelpOpen, setIsHelpOpen] = useState(false);
  // Also set from the touchable that shows the chosen leg, so the customer can reopen the choice
  // without switching the reward off. A single doesn't show that touchable.
  const [isChoosingLeg, setIsChoosingLeg] = useState(false);
  // Has to stay below the hooks, whose number must not change when the reward disappears between
  // renders.
  if (!reward) return null;
  const { isSelected, isDisabled, selectedRunnerId } = reward;
  const onlyLeg = findOnlyLeg(reward);
  // An early win reward belongs to a leg. Where findOnlyLeg returns one, that leg is taken without
  // asking; otherwise the customer has to choose.
  const hasLegChoice = isEarlyWinReward(reward) && !onlyLeg;
  // The switch uses this in both directions and the leg sheet on confirming; the leg is left out
  // when the reward is taken back.
  const apply = (selectedLeg?: BetLeg) => dispatch(betslipActions.toggleReward({ betKey, rewardId, selectedLeg }));
  const stopChoosingLeg = () => setIsChoosingLeg(false);
  // Selection is tested first, so switching off never asks for a leg. Switching on with a leg to
  // choose dispatches nothing yet, and the switch stays off if the customer cancels.
  function toggle() {
    if (isSelected) apply();
    else if (hasLegChoice) setIsChoosingLeg(true);
    else apply(onlyLeg);
  }
  function explain() {
    setIsHelpOpen(true);
    // The question mark is for the compiler: a function declaration is hoisted, so the check for a
    // missing reward above doesn't narrow the type in here.
    if (reward?.type === 'BONUS_BET') {
      // The state is read at the moment of the press, so the component needs no subscription just
      // for logging.
      analytics.log(EventNames.BETSLIP_TOOLTIP_OPENED, { module: getModule(store.getState()) });
    }
  }
  const { title, value } = getRewardDetailsProperties(reward, wager);
  // For the spoken label only; filtering keeps a missing value from leaving a space in front of
  // the title.
  const name = [value, title].filter(Boolean).join(' ');
  return (
    <>
      <SingleRewardCTA
        value={value}
        title={title}
        description={reward.description}
        expiry={reward.expiry}
        exclusivity={exclusivity}
        icon={generosityIconMap[reward.type].iconName}
        remoteIconUrl={reward.type === 'ADAPTIVE' ? reward.content?.group?.iconUrl : undefined}
        isSwitchOn={isSelected}
        isDisabled={isDisabled}
        onToggleSwitch={toggle}
        onTapInfo={explain}
        accessibilityLabel={LocalisedString(
          `betslipRewards.accessibility.${isSelected ? 'singleRewardApplied' : 'singleRewardAvailable'}`,
          { reward: name },
        )}
        infoButtonAccessibilityLabel={LocalisedString('betslipRewards.accessibility.informationButton')}
      >
        {isSelected && selectedRunnerId && betKey.id !== BetStateId.SINGLE ? (
          <EarlyWinTokenSelectedLegTouchable
            selectedRunnerId={selectedRunnerId}
            disabled={isDisabled}
            onInteraction={() => setIsChoosingLeg(true)}
          />
        ) : null}
      </SingleRewardCTA>
      <RewardInformationModal show={isHelpOpen} rewardId={reward.id} requestToHide={() => setIsHelpOpen(false)} />
      <BottomSheetModal isVisible={isChoosingLeg} fullWidth onTapOutside={stopChoosingLeg}>
        <SheetPanel>
          <EarlyWinTokenLegSelector
            betKey={betKey}
            rewardId={rewardId}
            onCancel={stopChoosingLeg}
            onConfirm={(leg) => {
              // Only confirming dispatches. Cancelling or tapping outside just closes the sheet
              // and leaves the bet as it was.
              apply(leg);
              stopChoosingLeg();
            }}
          />
        </SheetPanel>
      </BottomSheetModal>
    </>
  );
}
