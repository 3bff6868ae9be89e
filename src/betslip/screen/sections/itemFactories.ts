/*
 * Builds the betslip rows that carry no bet: lines, spaces, labels and fixed notices. Small
 * factories add the type to the fields that the caller gives, and the constants below them are
 * ready-made rows for the sections. A constant is created once, when the module loads, so each
 * list that uses it holds the same object and must not change it.
 */
import type {
  BetslipItem,
  JoiningSeparatorItem,
  OverviewAccessibilityLabelItem,
  SectionSpaceItem,
  SeparatorItem,
} from './betslipItem';
import { VM } from './VM';

/** The width of the leading column of the betslip's rows, which holds icons and the lines between them. */
export const DEFAULT_ICON_SIZE = 44;

/**
 * The type is left out of the parameter, so a caller cannot pass fields that belong to another
 * kind of row.
 */
export const createItemSeparator = (fields: Omit<SeparatorItem, 'type'>): SeparatorItem => ({
  type: VM.Separator,
  ...fields,
});
export const createSectionSpace = (fields: Omit<SectionSpaceItem, 'type'>): SectionSpaceItem => ({
  type: VM.SectionSpace,
  ...fields,
});
export const createJoiningSeparator = (fields: Omit<JoiningSeparatorItem, 'type'>): JoiningSeparatorItem => ({
  type: VM.JoiningSeparator,
  ...fields,
});
/**
 * The number of selections and the leg details are optional and stay in the row as undefined when
 * they are not given.
 */
export const createOverviewAccessibilityLabel = (
  betslipContainerKey: OverviewAccessibilityLabelItem['betslipContainerKey'],
  numberOfSelections?: number,
  legDetails?: OverviewAccessibilityLabelItem['legDetails'],
): OverviewAccessibilityLabelItem => ({
  type: VM.OverviewAccessibilityLabel,
  betslipContainerKey,
  numberOfSelections,
  legDetails,
});

/** The full-length line of a section with the given number. */
export const fullSeparator = (sectionName: SeparatorItem['sectionName'], sequence = 0) =>
  createItemSeparator({ sectionName, sequence, isFullLength: true, paddingLeft: 0 });
/**
 * Its key consists of the section and the position, which leaves room for one such space in each
 * section.
 */
const spaceAfter = (sectionName: SectionSpaceItem['sectionName']) =>
  createSectionSpace({ sectionName, position: 'after' });

/**
 * With satisfies the row is checked against BetslipItem but keeps its own narrow type.
 */
export const LOCATION_CHECK = { type: VM.LocationCheck } satisfies BetslipItem;
export const BONUS_FUNDS = { type: VM.BonusFunds } satisfies BetslipItem;
export const SUSPENDED_SELECTIONS_MESSAGE = { type: VM.SuspendedSelectionsMessage } satisfies BetslipItem;

/**
 * These lines take the default sequence 0. A second full line in the same section needs another
 * number, or both get the same key.
 */
export const ITEM_SEPARATOR_PARLAY_0_FULL = fullSeparator('parlay');
export const SECTION_SPACE_PARLAY_AFTER = spaceAfter('parlay');
export const ITEM_SEPARATOR_SGP_0_FULL = fullSeparator('sgp');
export const SECTION_SPACE_SGP_AFTER = spaceAfter('sgp');
export const ITEM_SEPARATOR_SGP_PLUS_0_FULL = fullSeparator('sgpPlus');
export const SECTION_SPACE_SGP_PLUS_AFTER = spaceAfter('sgpPlus');
export const SECTION_SPACE_BONUS_FUNDS_AFTER = spaceAfter('bonusFunds');
export const ITEM_SEPARATOR_BONUS_FUNDS_0_FULL = fullSeparator('bonusFunds');
export const SECTION_SPACE_SUSPENDED_AFTER = spaceAfter('suspendedOrClosed');
export const SECTION_SPACE_STRAIGHTS_AFTER = spaceAfter('straightsExpander');
