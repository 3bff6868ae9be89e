/*
 * Shows a dialog with a header, an introduction, two ticked rows of advice and a button to close
 * it. It keeps no state of its own: the parent opens and closes it through show.
 */
import { Modal } from '#/design-system/sheets/modal/Modal';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';

/**
 * What a help modal has to accept to be listed in HELP_MODAL_MAPPING, where the modal is looked up
 * by the type of a group.
 */
export interface HelpModalProps {
  show: boolean;
  /**
   * Only a request: the modal stays visible until the parent sets show to false.
   */
  requestToHide(): void;
}

/** How to bet on several players together. */
export function PlayerCombosHelpModal({ show, requestToHide }: HelpModalProps) {
  // Each text is also the React key of its row, so the two translations have to differ.
  const rows = [
    QVLocalisedString('obp.cards.playerCombos.playerCombosHelp.row1'),
    QVLocalisedString('obp.cards.playerCombos.playerCombosHelp.row2'),
  ];
  // A tap outside and the button at the bottom both end in requestToHide, so the parent has one
  // way of closing to handle.
  return (
    <Modal isVisible={show} fullWidth={false} touchableWithoutFeedback onTapOutside={requestToHide}>
      <Column padding="screenEdge" gap="base" backgroundColor="modal" borderRadius="default">
        <Text fontSize="title" fontVariation="bold" color="heading" accessibilityRole="header">
          {QVLocalisedString('obp.cards.playerCombos.playerCombosHelp.header')}
        </Text>
        <Text>{QVLocalisedString('obp.cards.playerCombos.playerCombosHelp.intro')}</Text>
        {rows.map((row) => (
          <Row key={row} gap="siblingSpace" alignChildren="center">
            <Icon name="tickCircle" width={20} height={20} fill="action" />
            <Text fill>{row}</Text>
          </Row>
        ))}
        <Button
          type="secondary"
          fill
          marginLeft={0}
          marginRight={0}
          text={QVLocalisedString('savedBetsContainer.modal.mainButton')}
          onInteraction={requestToHide}
        />
      </Column>
    </Modal>
  );
}
