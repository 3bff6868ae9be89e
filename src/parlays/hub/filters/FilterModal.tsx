/*
 * Shows a filter's present choice as a button that opens a bottom sheet with the options as radio
 * buttons. The parent owns the choice: a press on an option hands its id up, and the new selection
 * comes back down as props. Opening, applying and closing are each reported through the callbacks
 * in filterAnalytics, so this component knows no event names.
 */
import { useRef } from 'react';
import { type BottomSheetHandle, QVMaxHeightBottomSheetModal } from '#/design-system/sheets/bottomSheet';
import { SheetOption } from '#/design-system/sheets/bottomSheet/SheetOption';
import { SheetTitle } from '#/design-system/sheets/bottomSheet/SheetTitle';
import { useSafeInsets } from '#/design-system/sheets/useSafeInsets';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { FilterOption } from './filterOptions';

/**
 * One user action leads to one of these calls, so a choice is reported as applied and not as
 * closed as well.
 */
export interface FilterAnalytics {
  open(): void;
  /** Closed without a choice. */
  close(): void;
  /**
   * Gets the option's id; the implementer has to look up whatever else it wants to report.
   */
  selectionApplied(id: string): void;
}

export interface FilterModalProps {
  title: string;
  /**
   * Only id and text are needed here, so options of any value type fit and the caller maps the id
   * back to a value.
   */
  options: readonly Pick<FilterOption<unknown>, 'id' | 'text'>[];
  /**
   * Compared with the option ids. With undefined no option is marked as selected.
   */
  selectedFilterId: string | undefined;
  selectedFilterText: string | undefined;
  setSelectedFilterId(id: string): void;
  filterAnalytics: FilterAnalytics;
}

/** The present choice; a press opens a sheet with the others. */
export function FilterModal({
  title,
  options,
  selectedFilterId,
  selectedFilterText,
  setSelectedFilterId,
  filterAnalytics,
}: FilterModalProps) {
  // The sheet is opened and closed through this handle and not by state, so neither needs a render
  // of this component.
  const sheet = useRef<BottomSheetHandle>(null);
  const { bottom } = useSafeInsets();
  const hide = () => sheet.current?.close();

  // The choice reaches the parent before it is reported, and the sheet closes last. Choosing the
  // option that is already selected runs through the same three steps.
  function choose(id: string) {
    setSelectedFilterId(id);
    filterAnalytics.selectionApplied(id);
    hide();
  }

  return (
    <>
      <Touchable
        direction="row"
        alignChildren="center"
        gap="smaller"
        minHeight={24}
        hitSlop={12}
        accessibilityRole="button"
        accessibilityLabel={`${title}: ${selectedFilterText}`}
        onInteraction={() => {
          sheet.current?.present();
          filterAnalytics.open();
        }}
      >
        <Text color="link" numberOfLines={1} shrink>
          {selectedFilterText}
        </Text>
        <Icon name="arrowDown" size={16} fill="link" />
      </Touchable>
      <QVMaxHeightBottomSheetModal
        bottomSheetModalRef={sheet}
        maxHeight="90%"
        enablePanDownToClose={false}
        onBackdropPress={filterAnalytics.close}
        showHandle
        handleComponent={() => (
          <SheetTitle
            title={title}
            closeText={QVLocalisedString('modal.closeButton.title')}
            closeLabel={QVLocalisedString('modal.closeButton.label')}
            onClose={() => {
              // The title's close button has to do both: hide only closes the sheet and reports
              // nothing, which is why choose can use it too.
              hide();
              filterAnalytics.close();
            }}
          />
        )}
      >
        <Column paddingBottom={bottom} accessibilityRole="radiogroup">
          {options.map(({ id, text }, index) => (
            <SheetOption
              key={id}
              label={text}
              accessibilityLabel={QVLocalisedString('parlayHub.filterModal.optionAccessibilityLabel', {
                index: index + 1,
                length: options.length,
                optionText: text,
              })}
              isSelected={id === selectedFilterId}
              onSelect={() => choose(id)}
            />
          ))}
        </Column>
      </QVMaxHeightBottomSheetModal>
    </>
  );
}
