/*
 * Shows the chosen option of a card as text, or as a button with a sheet of options when there is
 * something else to choose. A press on an option first calls onSelect and then closes the sheet.
 * The chip holds no choice of its own: text and selectedId come from the owner and have to agree.
 */
import { SheetOption } from '#/design-system/sheets/bottomSheet/SheetOption';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { ModalType } from '../../analytics/cardEvents';
import { OBPModal, useOBPModal } from './OBPModal';

interface OptionChipProps {
  /**
   * Serves also as the type of the sheet, so these values must be among the headings of OBPModal.
   */
  modalType: typeof ModalType.Periods | typeof ModalType.Teams;
  cardType: string | undefined;
  /** What is chosen now. */
  text: string;
  accessibilityHint: string;
  options: readonly { id: string; label: string }[];
  selectedId: string | undefined;
  /** Also of the one that is selected already. */
  onSelect(id: string): void;
}

/** An option of a card, in words. A press offers the others, if there are any. */
export function OptionChip(props: OptionChipProps) {
  const { modalType, cardType, text, accessibilityHint, options, selectedId, onSelect } = props;
  const { obpModalRef, showOBPModal, hideOBPModal } = useOBPModal(modalType, cardType);
  // An empty list passes this test too and gives plain text. So does a single option "a" with
  // selectedId "a"; but if selectedId is undefined, or "b" is offered as well, the button is
  // drawn.
  if (options.every(({ id }) => id === selectedId)) return <Text shrink>{text}</Text>;
  return (
    <>
      <Touchable
        direction="row"
        gap="smallest"
        shrink
        alignChildren="center"
        minHeight={44}
        paddingX="siblingSpace"
        borderWidth={1}
        borderRadius={22}
        borderColor="selections"
        onInteraction={showOBPModal}
        accessibilityRole="button"
        accessibilityLabel={text}
        accessibilityHint={accessibilityHint}
      >
        <Text shrink>{text}</Text>
        <Icon name="arrowDown" width={14} height={14} fill="link" />
      </Touchable>
      <OBPModal type={modalType} obpModalRef={obpModalRef} hideOBPModal={hideOBPModal}>
        {options.map(({ id, label }) => (
          <SheetOption
            key={id}
            label={label}
            isSelected={id === selectedId}
            onSelect={() => {
              onSelect(id);
              hideOBPModal();
            }}
          />
        ))}
      </OBPModal>
    </>
  );
}
