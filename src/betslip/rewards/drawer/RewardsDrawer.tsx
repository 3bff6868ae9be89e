/*
 * Lets the customer try rewards on a bet before one is kept. RewardsDrawer makes a trial from the
 * surrounding store and provides the trial's store to everything below, so selectors and
 * dispatches there work on the trial. A press on a row goes through choose, which applies the
 * reward at once or opens the leg selector first. The frame's two buttons lead to keep and
 * dropReward; its other ways out call neither.
 */
import { type ReactNode, useState } from 'react';
import { Provider, useStore } from 'react-redux';
import { EventCategories, EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { splitRunnerId } from '#/markets/model/selectors/runnerDetails';
import { type RewardItem, selectMultipleRewards } from '#/rewards/model/betRewardSelectors';
import { isEarlyWinReward } from '#/rewards/model/rewardKinds';
import { type BetKey, BetStateId } from '#/store/maths/betInput';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { BetSlipRunnerDetails } from '../../betCell/BetSlipRunnerDetails';
import { getModule } from '../../analytics/getModule';
import { getEventLabel, getRewardTypeForAnalytics } from '../../analytics/rewardDetails';
import { betslipActions } from '../../model/betslipSlice';
import type { BetLeg } from '../../model/betslipTypes';
import { getWagerValueFromBetKey } from '../../model/selectors/betKeySelectors';
import { LiveUpdateRunnerDetailsBetSlip } from '../../screen/selection/LiveUpdateRunnerDetailsBetSlip';
import { BetInputs } from '../../wager/BetInputs';
import { flushAmounts } from '../../wager/useAmountText';
import { EarlyWinTokenLegSelector } from '../earlyWin/EarlyWinTokenLegSelector';
import { findOnlyLeg } from '../earlyWin/findOnlyLeg';
import { getMappedSections } from './getMappedSections';
import { RewardButtonGroupHeading } from './RewardButtonGroupHeading';
import { RewardRow } from './RewardRow';
import { RewardsDrawerFrame } from './RewardsDrawerFrame';
import { createRewardTrial } from './rewardTrial';
import { useRewardDrawerModalNavigation } from './useRewardDrawerModalNavigation';

interface RewardsDrawerProps {
  betKey: BetKey;
  /** What the bet is on. */
  runnerDetails?: ReactNode;
  /** It has gone from the screen. */
  onClosed: () => void;
}

/** What the bet is on, as the betslip says it. */
const DetailsOfBet = ({ betKey }: { betKey: BetKey }) =>
  betKey.id === BetStateId.SINGLE ? (
    <LiveUpdateRunnerDetailsBetSlip
      {...splitRunnerId(betKey.marketSelectionId)}
      marketSelectionId={betKey.marketSelectionId}
      hidePitcherDropdown
    />
  ) : (
    <BetSlipRunnerDetails betKey={betKey} isSteady />
  );

/** All rewards that fit a bet. What is pressed shows at once what the bet would cost and win with it. */
export function RewardsDrawer(props: RewardsDrawerProps) {
  // Has to be read here, above the Provider: below it, the same hook would return the trial's
  // store.
  const store = useStore<RootState>();
  // Kept in state so that rerenders go on with the same trial; a new one each time would lose what
  // was tried. A changed betKey doesn't renew it, so another bet needs a new mount of the drawer.
  const [trial] = useState(() => createRewardTrial(store, props.betKey));
  return (
    <Provider store={trial.store}>
      <TriedBet {...props} trial={trial} />
    </Provider>
  );
}

type TriedBetProps = RewardsDrawerProps & { trial: ReturnType<typeof createRewardTrial> };

/**
 * A component of its own because hooks read the nearest Provider above them; inside RewardsDrawer
 * they would miss the trial.
 */
function TriedBet({ betKey, runnerDetails, onClosed, trial }: TriedBetProps) {
  const { analytics, store } = useDependencies();
  const dispatch = useStoreDispatch();
  const { rewardsByType, selectedReward } = useStateSelector(selectMultipleRewards(betKey));
  const wager = useStateSelector(getWagerValueFromBetKey(betKey));
  const navigation = useRewardDrawerModalNavigation(onClosed);
  // The reward whose leg is being chosen. It stays set after the selector closes, and the next
  // opening overwrites it.
  const [earlyWinId, setEarlyWinId] = useState('');

  // Changes the trial's store, since dispatch comes from the Provider. The leg is left undefined
  // where none was found.
  const apply = (rewardId: string, selectedLeg?: BetLeg) =>
    dispatch(betslipActions.toggleReward({ betKey, rewardId, selectedLeg }));
  // Notes the reward before the selector opens, because onConfirm is given only the leg.
  function openLegSelector({ id }: RewardItem) {
    setEarlyWinId(String(id));
    navigation.onOpenEarlyWinLegSelector();
  }
  function choose(reward: RewardItem) {
    // apply dispatches a toggle, so a press on the reward that is already chosen stops here. Its
    // leg can still be changed, as the touchable in the row calls openLegSelector directly.
    if (reward.isSelected) return;
    const leg = findOnlyLeg(reward);
    // An early win needs a leg: with a single candidate it is applied at once, otherwise the
    // customer picks one first. Other rewards never wait for a leg.
    if (isEarlyWinReward(reward) && !leg) openLegSelector(reward);
    else apply(String(reward.id), leg);
  }
  // A function, so that the module is worked out when an event is logged. The store here comes
  // from the dependencies and not from the Provider.
  const describeEvent = () => ({ module: getModule(store.getState()), eventCategory: EventCategories.BETSLIP });
  function keep() {
    // An amount that has just been typed goes with the rest.
    flushAmounts();
    trial.keep();
    // The event describes selectedReward as it was rendered when this function was made; it isn't
    // read again after the trial has been kept.
    analytics.log(EventNames.BETSLIP_REWARDS_ADDED, {
      ...describeEvent(),
      rewardType: getRewardTypeForAnalytics(selectedReward),
      eventLabel: getEventLabel(selectedReward?.type),
    });
  }
  function dropReward() {
    trial.dropReward();
    analytics.log(EventNames.BETSLIP_REWARDS_NOT_ADDED, describeEvent());
  }
  return (
    <RewardsDrawerFrame
      navigation={navigation}
      header={runnerDetails ?? <DetailsOfBet betKey={betKey} />}
      inputs={<BetInputs betKey={betKey} betName={QVLocalisedString('generosity.promotionsHub.rewards')} />}
      hasReward={selectedReward !== undefined}
      onAddReward={keep}
      onDropReward={dropReward}
      legSelector={
        <EarlyWinTokenLegSelector
          betKey={betKey}
          rewardId={earlyWinId}
          onCancel={navigation.onCloseEarlyWinLegSelector}
          onConfirm={(leg) => {
            // The reward goes on before the selector closes, so the list comes back with it
            // already chosen.
            apply(earlyWinId, leg);
            navigation.onCloseEarlyWinLegSelector();
          }}
        />
      }
    >
      {getMappedSections(rewardsByType).map(({ key, data }) => (
        <Column key={key} accessibilityRole="radiogroup">
          <RewardButtonGroupHeading
            reward={data[0]}
            onInfoIconInteraction={() => navigation.onInfoIconInteraction(data[0].id)}
          />
          {data.map((reward) => (
            <RewardRow
              key={reward.id}
              reward={reward}
              wager={wager}
              onChoose={() => choose(reward)}
              onOpenEarlyWinSelector={betKey.id === BetStateId.SINGLE ? undefined : () => openLegSelector(reward)}
            />
          ))}
        </Column>
      ))}
    </RewardsDrawerFrame>
  );
}
