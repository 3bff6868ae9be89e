/*
 * Lays out which token names each component draws with. Selection controls are keyed by size, with
 * their states inside each size; the switch and the input are keyed by state, and banners,
 * messages, toasts and progress bars by intent. The intent tables come from `byIntent`, which
 * hands each row builder the status word to put into its token names. All of it is built once,
 * when the module loads, so callers share the same row objects, and changing one in place would
 * change it for everyone.
 */
import type { ColorToken } from '#/config/theme/tokens/themeTypes';
import { COLORS } from '#/config/theme/tokens/tokenNames';

/**
 * In `default` the icon has the same colour as the background, so it can't be seen until the box
 * is checked or hovered. `hoverChecked` is a state of its own because a checked box under the
 * pointer needs other colours than an unchecked one.
 */
const checkboxStates = {
  default: {
    borderColor: COLORS.componentSelectionControlBorderBase,
    background: COLORS.componentSelectionControlBackgroundBase,
    iconColor: COLORS.componentSelectionControlBackgroundBase,
  },
  checked: {
    borderColor: COLORS.componentSelectionControlBorderSelected,
    background: COLORS.componentSelectionControlBackgroundSelected,
    iconColor: COLORS.componentSelectionControlForegroundSelected,
  },
  hover: {
    borderColor: COLORS.componentSelectionControlBorderHover,
    background: COLORS.componentSelectionControlBackgroundHover,
    iconColor: COLORS.componentSelectionControlForegroundHover,
  },
  disabled: {
    borderColor: COLORS.componentSelectionControlBorderDisabled,
    background: COLORS.componentSelectionControlBackgroundDisabled,
    iconColor: COLORS.componentSelectionControlForegroundDisabled,
  },
  hoverChecked: {
    borderColor: COLORS.componentSelectionControlBorderSelectedHover,
    background: COLORS.componentSelectionControlBackgroundSelectedHover,
    iconColor: COLORS.componentSelectionControlForegroundSelectedHover,
  },
};

/**
 * These rows have no icon colour. The selected states put a foreground token into `background`
 * instead, and the others a background token. `selectedDisabled` therefore differs from `disabled`
 * in that field alone, with the same border. The focus states use the hover tokens.
 */
const radioButtonStates = {
  default: {
    borderColor: COLORS.componentSelectionControlBorderBase,
    background: COLORS.componentSelectionControlBackgroundBase,
  },
  selected: {
    borderColor: COLORS.componentSelectionControlBorderSelected,
    background: COLORS.componentSelectionControlForegroundSelected,
  },
  disabled: {
    borderColor: COLORS.componentSelectionControlBorderDisabled,
    background: COLORS.componentSelectionControlBackgroundDisabled,
  },
  selectedDisabled: {
    borderColor: COLORS.componentSelectionControlBorderDisabled,
    background: COLORS.componentSelectionControlForegroundDisabled,
  },
  focus: {
    borderColor: COLORS.componentSelectionControlBorderHover,
    background: COLORS.componentSelectionControlBackgroundHover,
  },
  selectedFocus: {
    borderColor: COLORS.componentSelectionControlBorderSelectedHover,
    background: COLORS.componentSelectionControlForegroundSelectedHover,
  },
};

/** Selection controls are squares; every size has the same states. */
const bySquareSize = <States extends object>(states: States) => ({
  lg: { width: 22, height: 22, ...states },
  md: { width: 18, height: 18, ...states },
  sm: { width: 14, height: 14, ...states },
  xs: { width: 10, height: 10, ...states },
});

/**
 * `default`, `hover` and `focus` all point to this one object, so an edit here changes the three
 * together.
 */
const switchOff = {
  background: COLORS.componentSelectionControlBackgroundUnselected,
  iconColor: COLORS.contentOnLight,
};

/**
 * The other input states spread this row and list only what differs. The spread is shallow:
 * `disabled` replaces `helperText` as a whole and so must give both of its fields, while `active`
 * and `error` keep this very `helperText` object.
 */
const inputBase = {
  backgroundColor: COLORS.componentDataInputBackgroundBase as ColorToken,
  borderColor: COLORS.componentDataInputBorderBase as ColorToken,
  borderWidth: 'borderWidth010' as const,
  borderRadius: 'componentDataInputCornerRadius' as const,
  label: COLORS.componentDataInputLabelBase as ColorToken,
  optional: COLORS.componentDataInputContentSubtle as ColorToken,
  typography: 'bodyLargeRegular' as const,
  content: COLORS.componentDataInputContentBase as ColorToken,
  placeholder: COLORS.componentDataInputContentSubtle as ColorToken,
  helperText: {
    backgroundColor: COLORS.componentDataInputBackgroundLayer as ColorToken,
    content: COLORS.componentDataInputContentBase as ColorToken,
  },
};

/**
 * Gives the word that stands for an intent inside the `system` token names. `insight` is the one
 * whose word differs: it borrows the warning tokens, so its toast background is
 * `systemWarningBackgroundDefault`. An intent added here gets a row in every `byIntent` table, so
 * `COLORS` needs the tokens of its word for all of them. `as const` keeps the words literal, which
 * lets the built names be typed as exact keys.
 */
const statusOfIntent = {
  neutral: 'Neutral',
  positive: 'Positive',
  important: 'Important',
  info: 'Info',
  alert: 'Alert',
  insight: 'Warning',
  verification: 'Verification',
} as const;
export type Intent = keyof typeof statusOfIntent;

/**
 * Calls `rowOf` once for each intent and files the row under the intent, not under the status
 * word. For `progressBar`, `insight` passes in `Warning` and gets `systemWarningContentAccent` as
 * its `fill`.
 */
function byIntent<Row>(rowOf: (status: (typeof statusOfIntent)[Intent]) => Row) {
  const rows = Object.entries(statusOfIntent).map(([intent, status]) => [intent, rowOf(status)]);
  // `Object.fromEntries` forgets the exact keys, so the cast restores them. It holds because the
  // rows come from every entry of `statusOfIntent`; filtering them first would make it untrue.
  return Object.fromEntries(rows) as Record<Intent, Row>;
}

/** What each component draws with, as token names; the active theme turns them into values. */
export const tokenMaps = {
  checkbox: bySquareSize(checkboxStates),
  radioButton: bySquareSize(radioButtonStates),
  switch: {
    default: switchOff,
    checked: { background: COLORS.componentSelectionControlBackgroundSuccess, iconColor: COLORS.contentOnDark },
    disabled: { background: COLORS.componentSelectionControlBackgroundDisabled, iconColor: COLORS.contentOnLight },
    hover: switchOff,
    focus: switchOff,
  },
  input: {
    base: inputBase,
    active: {
      ...inputBase,
      borderColor: COLORS.componentDataInputBorderActive,
      label: COLORS.componentDataInputLabelActive,
    },
    disabled: {
      ...inputBase,
      backgroundColor: COLORS.componentDataInputBackgroundDisabled,
      borderColor: COLORS.componentDataInputBorderDisabled,
      label: COLORS.componentDataInputLabelDisabled,
      optional: COLORS.componentDataInputContentDisabled,
      content: COLORS.componentDataInputContentDisabled,
      placeholder: COLORS.componentDataInputContentDisabled,
      helperText: {
        backgroundColor: COLORS.componentInputBackgroundDisabled,
        content: COLORS.componentDataInputContentDisabled,
      },
    },
    error: {
      ...inputBase,
      borderColor: COLORS.componentDataInputBorderError,
      label: COLORS.componentDataInputLabelError,
    },
  },
  dataChunk: {
    xl: { labelFontSize: 'md', valueFontSize: 'xl' },
    lg: { labelFontSize: 'md', valueFontSize: 'lg' },
    md: { labelFontSize: 'md', valueFontSize: 'md' },
    sm: { labelFontSize: 'sm', valueFontSize: 'md' },
    xs: { labelFontSize: 'sm', valueFontSize: 'sm' },
  } as const,
  fixedBanner: byIntent((status) => ({
    background: COLORS[`system${status}BackgroundDefault`],
    content: COLORS[`system${status}ContentOnDefault`],
    link: COLORS[`system${status}ContentOnDefault`],
  })),
  floatingBanner: byIntent((status) => ({
    background: COLORS[`system${status}BackgroundSubtle`],
    border: COLORS[`system${status}BorderDefault`],
    icon: COLORS[`system${status}ContentAccent`],
    content: COLORS[`system${status}ContentOnSubtle`],
    link: COLORS[`system${status}LinkOnSubtle`],
  })),
  inlineMessage: byIntent((status) => ({
    background: COLORS[`system${status}BackgroundSubtle`],
    icon: COLORS[`system${status}ContentAccent`],
    content: COLORS[`system${status}ContentOnSubtle`],
  })),
  toast: byIntent((status) => ({
    background: COLORS[`system${status}BackgroundDefault`],
    content: COLORS[`system${status}ContentOnDefault`],
    icon: COLORS[`system${status}ContentOnDefault`],
    action: COLORS[`system${status}ContentOnDefault`],
  })),
  progressBar: byIntent((status) => ({ fill: COLORS[`system${status}ContentAccent`] })),
};
