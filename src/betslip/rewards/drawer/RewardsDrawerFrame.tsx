import { type ReactNode, useState } from 'react';
import { ScrollView } from 'react-native';
import { BottomSheetModal } from '#/design-system/sheets/modal/BottomSheetModal';
import { SheetPanel } from '#/design-system/sheets/modal/SheetPanel';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { fullWidthButton } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Column } from '#/design-system/sportsbook/layout/Column';

interface RewardsDrawerFrameProps {
  /** The bet that the rewards are for. */
  header: ReactNode;
  /** What the bet costs and wins with the reward that is tried. */
  inputs: ReactNode;
  hasReward: boolean;
  onAddReward: () => void;
  onDropReward: () => void;
  /** The customer leaves without an answer: with "back", a pull or a tap above. */
  onDismiss: () => void;
  /** It has gone from the screen. */
  onClosed: () => void;
  /** The rewards. */
  children: ReactNode;
}

/** The sheet in which the customer chooses among a bet's rewards. Each way out closes it. */
export function RewardsDrawerFrame({
  header,
  inputs,
  hasReward,
  children,
  onClosed,
  ...ways
}: RewardsDrawerFrameProps) {
  const [isOpen, setIsOpen] = useState(true);
  const closeAfter = (action: () => void) => () => {
    // On its way down the sheet still takes presses: a second one must not undo the first.
    if (!isOpen) return;
    action();
    setIsOpen(false);
  };
  return (
    <BottomSheetModal isVisible={isOpen} fullWidth onTapOutside={closeAfter(ways.onDismiss)} onAfterClose={onClosed}>
      <SheetPanel>
        <Column padding="screenEdge">{header}</Column>
        <ScrollView style={{ flexGrow: 0, flexShrink: 1 }}>
          <Column paddingLeft="screenEdge">{children}</Column>
        </ScrollView>
        <Column paddingX="screenEdge" paddingY="base" gap="small">
          {inputs}
          <Button
            {...fullWidthButton}
            type="primary"
            text={QVLocalisedString('generosity.betslip.drawer.addReward')}
            disabled={!hasReward}
            onInteraction={closeAfter(ways.onAddReward)}
            testID="betslip-reward-add-action-button"
          />
          <Button
            {...fullWidthButton}
            type="secondary"
            text={QVLocalisedString('generosity.betslip.drawer.dismiss')}
            onInteraction={closeAfter(ways.onDropReward)}
          />
        </Column>
      </SheetPanel>
    </BottomSheetModal>
  );
}
