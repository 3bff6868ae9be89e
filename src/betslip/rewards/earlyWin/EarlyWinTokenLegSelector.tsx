/*
 * Lets the customer pick one leg for an early win and hands it over on confirmation. The choice is
 * held here as a runner id, which the rows compare with their own and replace when pressed, so one
 * row at most is marked. Confirming splits that id into a leg for the caller. If the reward stops
 * being an early win on offer, the selector asks to be closed by itself.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { RadioButton } from '#/design-system/shared/selection/RadioButton';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { buttonInRow } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Heading } from '#/design-system/sportsbook/text/Heading';
import { Text } from '#/design-system/sportsbook/text/Text';
import { splitRunnerId } from '#/markets/model/selectors/runnerDetails';
import { selectBetRewardFromId } from '#/rewards/model/betRewardSelectors';
import { isEarlyWinReward } from '#/rewards/model/rewardKinds';
import { getRunnerId } from '#/store/core/getRunnerId';
import type { BetKey } from '#/store/maths/betInput';
import { getBoostedOdds } from '#/store/maths/displayOdds';
import { getRunner } from '#/store/prices/runnerSelectors';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import type { BetLeg } from '../../model/betslipTypes';
import { SelectionLogo } from './SelectionLogo';
import { useEarlyWinTokenSelectedLegDetails } from './useEarlyWinTokenSelectedLegDetails';

/**
 * A row keeps no state: whether it is marked comes from the selector, and a press goes back there.
 */
interface RunnerRadioOptionProps {
  runnerId: string;
  isChosen: boolean;
  onChoose: () => void;
}

/** A leg with its price. */
function RunnerRadioOption({ runnerId, isChosen, onChoose }: RunnerRadioOptionProps) {
  const leg = useEarlyWinTokenSelectedLegDetails(runnerId);
  // Price and odds format are read from the same state, so the row follows a change in either.
  const odds = useStateSelector((state) =>
    getBoostedOdds(getRunner(runnerId)(state), getCurrentDisplayOddsType(state)),
  );
  // It may have left the betslip while the list is open.
  if (!leg) return null;
  // The spoken label leaves out what is missing: without a price it is the name alone, with no
  // stray comma.
  return (
    <RadioButton
      bordered
      id={runnerId}
      label={[leg.name, odds].filter(Boolean).join(', ')}
      isChecked={isChosen}
      onInteraction={onChoose}
      render={
        <Row fill alignChildren="center" gap="siblingSpace" minHeight={36}>
          {leg.logoSrc ? <SelectionLogo logo={leg.logoSrc} shortName={leg.nameAbbr} /> : null}
          <Text fill>{leg.name}</Text>
          <Text fontVariation="bold">{odds}</Text>
        </Row>
      }
    />
  );
}

interface EarlyWinTokenLegSelectorProps {
  betKey: BetKey;
  rewardId: string;
  /**
   * Called on a press of the cancel button and also without one, when the reward is no longer on
   * offer.
   */
  onCancel: () => void;
  /**
   * Receives a leg rebuilt from the chosen runner id, not the entry from the reward's own list.
   */
  onConfirm: (leg: BetLeg) => void;
}

/** Which leg of a bet an early win is for. Nothing changes until the customer confirms. */
export function EarlyWinTokenLegSelector({ betKey, rewardId, onCancel, onConfirm }: EarlyWinTokenLegSelectorProps) {
  const reward = useStateSelector(selectBetRewardFromId(betKey, rewardId));
  // The bet may have another early win, on a leg that this one can't be for.
  const [chosenId, setChosenId] = useState(reward?.isSelected ? reward.selectedRunnerId : undefined);
  // Kept as a constant because the effect depends on it and the return below uses it to narrow the
  // reward to an early win.
  const isOnOffer = isEarlyWinReward(reward);
  // An effect event calls the latest onCancel without being a dependency, so a new callback from
  // the parent doesn't run the effect again.
  const leave = useEffectEvent(onCancel);
  // It may end while the customer chooses.
  useEffect(() => {
    if (!isOnOffer) leave();
  }, [isOnOffer]);
  // Has to stay below the hooks, which React needs in the same order on every render. Nothing is
  // drawn while the parent reacts to the cancel.
  if (!isOnOffer) return null;
  const copy = QVLocalisedString('generosity.EARLY_WIN.betslip.legSelector');
  // The scroll view may shrink but not grow, so a long list scrolls and the buttons below it keep
  // their place. Confirm stays disabled until there is a chosen id; the check in its handler also
  // tells the type system that the id is defined before it is split.
  return (
    <>
      <ScrollView style={{ flexGrow: 0, flexShrink: 1 }}>
        <Column alignChildren="center" paddingX="screenEdge" paddingTop="large" paddingBottom="base" gap="smaller">
          <Icon name="earlyWin" size={40} />
          <Heading textAlign="center">{copy.heading}</Heading>
          <Text textAlign="center">{copy.description}</Text>
        </Column>
        <Row backgroundColor="cardHighlight" paddingX="screenEdge" paddingY="smaller" marginBottom="siblingSpace">
          <Text fill fontSize="subtitle" fontVariation="condensed" textTransform="uppercase">
            {copy.moneyLineLabel}
          </Text>
          <Text fontSize="subtitle" fontVariation="condensed" textTransform="uppercase">
            {copy.oddsLabel}
          </Text>
        </Row>
        <Column paddingLeft="screenEdge" accessibilityRole="radiogroup">
          {reward.eligibleRunners?.map(getRunnerId).map((runnerId) => (
            <RunnerRadioOption
              key={runnerId}
              runnerId={runnerId}
              isChosen={runnerId === chosenId}
              onChoose={() => setChosenId(runnerId)}
            />
          ))}
        </Column>
        <Row
          marginX="screenEdge"
          marginTop="smaller"
          padding="small"
          gap="siblingSpace"
          borderRadius="default"
          backgroundColor="informationBackground"
        >
          <Icon name="information" size={17} fill="link" />
          <Column fill gap="smallest">
            <Text fontSize="smallcopy" fontVariation="bold">
              {copy.infoHeading}
            </Text>
            <Text fontSize="smallcopy">{copy.infoBody}</Text>
          </Column>
        </Row>
      </ScrollView>
      <Row padding="screenEdge" gap="siblingSpace">
        <Button {...buttonInRow} type="tertiary" text={copy.cancelButton} onInteraction={onCancel} />
        <Button
          {...buttonInRow}
          type="secondary"
          text={copy.confirmButton}
          disabled={!chosenId}
          onInteraction={() => chosenId && onConfirm(splitRunnerId(chosenId))}
        />
      </Row>
    </>
  );
}
