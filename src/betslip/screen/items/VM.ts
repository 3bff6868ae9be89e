/** The kinds of rows of a betslip's list. */
export const VM = {
  LocationCheck: 'LocationCheck',
  BonusFunds: 'BonusFunds',
  OverviewAccessibilityLabel: 'OverviewAccessibilityLabel',
  ParlayRunner: 'ParlayRunner',
  Separator: 'Separator',
  JoiningSeparator: 'JoiningSeparator',
  SectionSpace: 'SectionSpace',
  SameGameParlayDetails: 'SameGameParlayDetails',
  SameGameParlayPlusDetails: 'SameGameParlayPlusDetails',
  SameGameParlayInputs: 'SameGameParlayInputs',
  SameGameParlayRunner: 'SameGameParlayRunner',
  SameGameParlayRunnerConflict: 'SameGameParlayRunnerConflict',
  ConflictsCell: 'ConflictsCell',
  SameGameParlayExpansion: 'SameGameParlayExpansion',
  StraightsExpanderHeader: 'StraightsExpanderHeader',
  SameGameParlayExpanderHeader: 'SameGameParlayExpanderHeader',
  TrendingLegsExpanderHeader: 'TrendingLegsExpanderHeader',
  TrendingLegs: 'TrendingLegs',
  Selection: 'Selection',
  BetFeeRow: 'BetFeeRow',
  SuspendedSelectionsMessage: 'SuspendedSelectionsMessage',
  /** A bet on several selections with its inputs. */
  MultipleBet: 'MultipleBet',
} as const;
/**
 * The type bears the name of the constant: in a type, VM is the union of the values, such as
 * 'Selection' | 'Separator'. That needs the "as const" above. Without it the union would widen to
 * string, and an item could no longer be told from another by its type.
 */
export type VM = (typeof VM)[keyof typeof VM];
