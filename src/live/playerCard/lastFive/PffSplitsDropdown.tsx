/*
 * Shows the current choice of games as a link and opens a sheet in which to change it. The choice
 * itself is held by the parent: it comes in as selectedOption and goes back through toggleAction.
 */
import { useRef } from 'react';
import type { BottomSheetHandle } from '#/design-system/sheets/bottomSheet';
import { Icon, Row, Text, Touchable } from '#/design-system/sportsbook';
import { BottomSheetModalWrapper } from './BottomSheetModalWrapper';
import { getDisplayTypeTitle } from './displayTypes';
import { PffSplitsDropdownOptionsList, type PffSplitsProps } from './PffSplitsDropdownOptionsList';

/** Chooses the games that the card shows. */
export function PffSplitsDropdown({ toggleAction, ...splits }: PffSplitsProps) {
  // Shared by three users: the link presents the sheet through it, the wrapper closes it from the
  // header, and a choice dismisses it.
  const modalRef = useRef<BottomSheetHandle>(null);
  return (
    <>
      <Touchable
        effect="opacity"
        accessibilityRole="button"
        hitSlop={12}
        onInteraction={() => modalRef.current?.present()}
      >
        <Row alignChildren="center">
          <Text fontVariation="bold" color="link">
            {getDisplayTypeTitle(splits.selectedOption)}
          </Text>
          <Icon name="arrowDown" size={17} fill="link" />
        </Row>
      </Touchable>
      <BottomSheetModalWrapper
        modalRef={modalRef}
        headerTitle={QVLocalisedString('playerCard.lastFiveStatCard.pff_splits_dropdown.title')}
        headerCtaLabel={QVLocalisedString('playerCard.lastFiveStatCard.pff_splits_dropdown.cta')}
        contentComponent={
          <PffSplitsDropdownOptionsList
            {...splits}
            toggleAction={(option) => {
              // Wraps the parent's action, so that the option need not know that it sits in a
              // sheet.
              toggleAction(option);
              modalRef.current?.dismiss();
            }}
          />
        }
      />
    </>
  );
}
