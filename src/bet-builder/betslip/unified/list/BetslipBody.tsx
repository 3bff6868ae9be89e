/*
 * Turns the nested sections into one flat list of rows. Each row carries its section and its index
 * in it, which lets renderRow put the section's heading before the first entry and a separator
 * after an entry that has a successor. With no rows at all the list has EmptyBetslip to show.
 */
import type { ReactNode } from 'react';
import { EmptyBetslip } from '#/betslip/frame/EmptyBetslip';
import { RemoveAllButton } from '#/betslip/frame/RemoveAllButton';
import LocalisedString from '#/config/copy/LocalisedString';
import { KeyboardAvoidingList } from '#/design-system/sportsbook';
import type { BetslipKitItem, BetslipSection } from '../betslipRecords';
import { getItemKey } from './getItemKey';
import { Item } from './Item';
import { ItemSeparator } from './ItemSeparator';
import { SectionHeader } from './SectionHeader';

interface Row {
  section: BetslipSection;
  item: BetslipKitItem;
  index: number;
}

export interface BetslipBodyProps {
  sections: readonly BetslipSection[];
  removeAllLegsProps?: { onPress: () => void };
  /** Stands above the selections while there are bonus funds. */
  bonusFunds?: ReactNode;
  /**
   * The bonusFunds node is drawn only while this is true; passing the node is not enough.
   */
  bonusFundsAvailable?: boolean;
}

/**
 * The heading hangs on index 0, so a section without data gets no heading.
 */
const renderRow = ({ section, item, index }: Row) => (
  <>
    {index === 0 && <SectionHeader type={section.type} infoData={section.infoData} />}
    <Item item={item} section={section} index={index} />
    <ItemSeparator section={section} leadingItem={item} />
  </>
);

/** The sections of a betslip, one after the other. */
export function BetslipBody({ sections, removeAllLegsProps, bonusFunds, bonusFundsAvailable }: BetslipBodyProps) {
  // The index starts again in each section: sections with 2 and 1 entries give three rows with the
  // indexes 0, 1 and 0.
  const rows = sections.flatMap((section) => section.data.map((item, index) => ({ section, item, index })));
  return (
    <KeyboardAvoidingList
      items={rows}
      itemRenderer={renderRow}
      // A selection can be a leg of the summary and a bet of its own.
      keyExtractor={({ section, item }) => `${section.type}-${getItemKey(item)}`}
      headerComponent={bonusFundsAvailable ? <>{bonusFunds}</> : null}
      emptyComponent={<EmptyBetslip />}
      footerComponent={
        removeAllLegsProps && (
          <RemoveAllButton {...removeAllLegsProps} text={LocalisedString('betslip.betslip.removeAllSelections')} />
        )
      }
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
    />
  );
}
