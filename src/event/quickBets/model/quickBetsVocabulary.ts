/** How the selections of a market are laid out, as the service names it. */
export const Type = {
  SelectionList: 'SelectionList',
  TwoByOne: 'TwoByOne',
  ThreeByOne: 'ThreeByOne',
  TwoColumnList: 'TwoColumnList',
  ThreeByOneWithLabel: 'ThreeByOneWithLabel',
  TwoByOneWithLabel: 'TwoByOneWithLabel',
  AnyByOneWithLabel: 'AnyByOneWithLabel',
  AnyByOneWithLabelWithStepper: 'AnyByOneWithLabelWithStepper',
  AnyByAnyWithLabel: 'AnyByAnyWithLabel',
  AnyByOneCompact: 'AnyByOneCompact',
} as const;
export type Type = (typeof Type)[keyof typeof Type];

export const TEMPLATES_TO_ALLOW_SHOW_MORE_TOGGLE: readonly string[] = [
  Type.SelectionList,
  Type.TwoByOne,
  Type.ThreeByOne,
  Type.TwoColumnList,
  Type.ThreeByOneWithLabel,
  Type.TwoByOneWithLabel,
];

// Read both ways: a number gives its name, too.
export enum RowType {
  Spacer,
  SelectionRow,
  SelectionRowWithLabel,
  ScrollingSelectionRowWithLabel,
  AnyByOneCompact,
  SelectionRowWithLabelWithStepper,
  ShowMoreLessButton,
  MarketHeader,
  MarketSuspendedBanner,
  StatsBanner,
  AnyByAnyGrid,
  MarketBlurbs,
}
