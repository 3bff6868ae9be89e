import * as v from 'valibot';

export const OddsButtonVariant = {
  DEFAULT: 'default',
  /** The selection is on the betslip. */
  ACTIVE: 'active',
  /** Locked: the runner is not active or has no price. */
  DISABLED: 'disabled',
} as const;
export type OddsButtonVariant = (typeof OddsButtonVariant)[keyof typeof OddsButtonVariant];

export const OddsMovement = { INCREASE: 'Increase', DECREASE: 'Decrease', NONE: 'None' } as const;
export type OddsMovement = (typeof OddsMovement)[keyof typeof OddsMovement];

export const OddsButtonSchema = v.object({
  /** Only the shell's button needs the ids; ours uses them to tell a new price from a new selection. */
  marketId: v.optional(v.string()),
  selectionId: v.optional(v.union([v.string(), v.number()])),
  variant: v.enum(OddsButtonVariant),
  onPress: v.custom<() => void>((value) => typeof value === 'function'),
  /** The price as the customer reads it. */
  odds: v.optional(v.string()),
  /** Above the odds: a line or a runner's name. */
  superText: v.optional(v.string()),
  /** Below the odds. */
  subText: v.optional(v.string()),
  subTextAccessibilityLabel: v.optional(v.string()),
  testId: v.optional(v.string()),
  oddsChange: v.optional(v.enum(OddsMovement)),
  buttonWidth: v.optional(v.union([v.literal('full'), v.number()])),
  excludeOddsChangeIndicator: v.optional(v.boolean()),
  /** Callers may give it; no button reads it. */
  subTextWidth: v.optional(v.number()),
  /** The shell draws the button. */
  useNativeRendering: v.optional(v.boolean()),
  /** The shell also finds the price. */
  useNativePricing: v.optional(v.boolean()),
  /** Callers may give it; the button always makes its own. */
  accessibilityLabel: v.optional(v.string()),
});
export type OddsButtonProps = v.InferOutput<typeof OddsButtonSchema>;
export interface OddsButtonDescription {
  /** Whose price of what it is, for those who don't see the names beside and above the button. */
  description?: string;
}
export type ButtonWidth = NonNullable<OddsButtonProps['buttonWidth']>;
