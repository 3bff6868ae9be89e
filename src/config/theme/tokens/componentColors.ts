/*
 * Assigns a light and a dark colour to each part and state of the interface's controls, and joins
 * the groups into one flat table. A role's name is put together from component, variant, part and
 * state, as in `componentButtonPrimaryBorderHover`. Pairs that recur across components are
 * constants at the top, so related controls change together. The base themes pass the table to
 * `shadesOf` for one mode and spread the result last, so a role here would win over a palette or
 * semantic colour of the same name.
 */
import { disabledShades as disabledContent, type Shades } from './colorShades';
import { corePalette as core } from './corePalette';
import { ink } from './inkShades';

/**
 * Repeats one colour for both modes. It suits solid fills and the content on them, which look the
 * same on a light or a dark page.
 */
const both = (color: string): Shades => [color, color];
/**
 * White with an alpha of zero. Parts that shouldn't show still get a colour, so each variant has a
 * full set of roles and a reader of the table never meets an undefined background or border.
 */
const CLEAR = '#FFFFFF00';

/**
 * Serves as both background and border of the disabled primary, secondary and destructive buttons,
 * so the edge melts into the fill. Changing it for one of the two parts alone would give these
 * buttons a visible outline.
 */
const disabledFill: Shades = [core.coreGreyL4, ink.hover];
/**
 * The outline of disabled controls that are drawn by their line. The disabled tertiary button
 * keeps the background of its base state, so only this line and its content colour tell that it
 * can't be pressed.
 */
const disabledLine: Shades = [core.coreGreyL3, ink.line];
/**
 * Stronger than `disabledLine`: in light mode it is the plain grey where the disabled line is L3.
 * It also fills the unselected background of selection controls, so a change here reaches more
 * than outlines.
 */
const controlLine: Shades = [core.coreGrey, ink.lineOfControl];
/**
 * `accentColors` gives other hues the same steps, D1 in light and L2 in dark mode, under names
 * such as `componentTabPrimaryLabelActive`. If the steps change here, they need changing there
 * too, or accented themes will differ in contrast from the base ones.
 */
const link: Shades = [core.coreBlueD1, core.coreBlueL2];
/**
 * One step beyond `link` in each mode: D1 goes to D2 in light, L2 to L3 in dark. Hover and active
 * share it, so text buttons show no further change of content colour between the two.
 */
const linkPressed: Shades = [core.coreBlueD2, core.coreBlueL3];

/**
 * Each variant lists background, border and content, each in the states base, hover, active and
 * disabled. Primary and destructive buttons go from the plain step to D1 and D2 in both modes,
 * with borders equal to their fills. Transparent buttons answer with a faint tint as well as their
 * content: in light mode hover and active share one tint, in dark mode active goes from 005 to
 * 010. Link buttons stay clear in every state, so their content colour alone carries the feedback.
 */
const buttonColors = {
  componentButtonPrimaryBackgroundBase: both(core.coreBlue),
  componentButtonPrimaryBackgroundHover: both(core.coreBlueD1),
  componentButtonPrimaryBackgroundActive: both(core.coreBlueD2),
  componentButtonPrimaryBackgroundDisabled: disabledFill,
  componentButtonPrimaryBorderBase: both(core.coreBlue),
  componentButtonPrimaryBorderHover: both(core.coreBlueD1),
  componentButtonPrimaryBorderActive: both(core.coreBlueD2),
  componentButtonPrimaryBorderDisabled: disabledFill,
  componentButtonPrimaryContentBase: both(core.coreWhite),
  componentButtonPrimaryContentHover: both(core.coreWhite),
  componentButtonPrimaryContentActive: both(core.coreWhite),
  componentButtonPrimaryContentDisabled: disabledContent,

  componentButtonSecondaryBackgroundBase: [core.coreBlueL5, '#0F3037'],
  componentButtonSecondaryBackgroundHover: [core.coreBlueL4, '#15414A'],
  componentButtonSecondaryBackgroundActive: [core.coreBlueL4, '#15414A'],
  componentButtonSecondaryBackgroundDisabled: disabledFill,
  componentButtonSecondaryBorderBase: [core.coreBlue, core.coreBlueL1],
  componentButtonSecondaryBorderHover: [core.coreBlueD1, core.coreBlueL2],
  componentButtonSecondaryBorderActive: [core.coreBlueD2, core.coreBlueL3],
  componentButtonSecondaryBorderDisabled: disabledFill,
  componentButtonSecondaryContentBase: link,
  componentButtonSecondaryContentHover: linkPressed,
  componentButtonSecondaryContentActive: linkPressed,
  componentButtonSecondaryContentDisabled: disabledContent,

  componentButtonTertiaryBackgroundBase: [core.coreWhite, ink.surface],
  componentButtonTertiaryBackgroundHover: [core.coreGreyL5, ink.layer],
  componentButtonTertiaryBackgroundActive: [core.coreGreyL4, ink.hover],
  componentButtonTertiaryBackgroundDisabled: [core.coreWhite, ink.surface],
  componentButtonTertiaryBorderBase: controlLine,
  componentButtonTertiaryBorderHover: [core.coreGreyD1, core.coreGreyL2],
  componentButtonTertiaryBorderActive: [core.coreGreyD2, core.coreGreyL3],
  componentButtonTertiaryBorderDisabled: disabledLine,
  componentButtonTertiaryContentBase: [core.coreGreyD3, core.coreGreyL4],
  componentButtonTertiaryContentHover: [core.coreGreyD4, core.coreWhite],
  componentButtonTertiaryContentActive: [core.coreGreyD4, core.coreWhite],
  componentButtonTertiaryContentDisabled: disabledContent,

  componentButtonTransparentBackgroundBase: both(CLEAR),
  componentButtonTransparentBackgroundHover: [core.coreBlackTint005, core.coreWhiteTint005],
  componentButtonTransparentBackgroundActive: [core.coreBlackTint005, core.coreWhiteTint010],
  componentButtonTransparentBackgroundDisabled: both(CLEAR),
  componentButtonTransparentBorderBase: both(CLEAR),
  componentButtonTransparentBorderHover: both(CLEAR),
  componentButtonTransparentBorderActive: both(CLEAR),
  componentButtonTransparentBorderDisabled: both(CLEAR),
  componentButtonTransparentContentBase: link,
  componentButtonTransparentContentHover: linkPressed,
  componentButtonTransparentContentActive: linkPressed,
  componentButtonTransparentContentDisabled: disabledContent,

  componentButtonDestructiveBackgroundBase: both(core.coreRed),
  componentButtonDestructiveBackgroundHover: both(core.coreRedD1),
  componentButtonDestructiveBackgroundActive: both(core.coreRedD2),
  componentButtonDestructiveBackgroundDisabled: disabledFill,
  componentButtonDestructiveBorderBase: both(core.coreRed),
  componentButtonDestructiveBorderHover: both(core.coreRedD1),
  componentButtonDestructiveBorderActive: both(core.coreRedD2),
  componentButtonDestructiveBorderDisabled: disabledFill,
  componentButtonDestructiveContentBase: both(core.coreWhite),
  componentButtonDestructiveContentHover: both(core.coreWhite),
  componentButtonDestructiveContentActive: both(core.coreWhite),
  componentButtonDestructiveContentDisabled: disabledContent,

  componentButtonButtonLinkBackgroundBase: both(CLEAR),
  componentButtonButtonLinkBackgroundHover: both(CLEAR),
  componentButtonButtonLinkBackgroundActive: both(CLEAR),
  componentButtonButtonLinkBackgroundDisabled: both(CLEAR),
  componentButtonButtonLinkBorderBase: both(CLEAR),
  componentButtonButtonLinkBorderHover: both(CLEAR),
  componentButtonButtonLinkBorderActive: both(CLEAR),
  componentButtonButtonLinkBorderDisabled: both(CLEAR),
  componentButtonButtonLinkContentBase: link,
  componentButtonButtonLinkContentHover: linkPressed,
  componentButtonButtonLinkContentActive: linkPressed,
  componentButtonButtonLinkContentDisabled: disabledContent,
} satisfies Record<string, Shades>;

/** Check boxes, radio buttons and switches. `Foreground` is the mark, and the centre of a chosen radio button. */
const selectionControlColors = {
  componentSelectionControlBackgroundBase: [core.coreWhite, ink.surface],
  componentSelectionControlBackgroundHover: [core.coreBlueL5, '#0F3037'],
  componentSelectionControlBackgroundActive: [core.coreBlueL4, '#15414A'],
  componentSelectionControlBackgroundSelected: both(core.coreBlue),
  componentSelectionControlBackgroundSelectedHover: both(core.coreBlueD1),
  componentSelectionControlBackgroundSelectedActive: both(core.coreBlueD2),
  componentSelectionControlBackgroundUnselected: controlLine,
  componentSelectionControlBackgroundDisabled: [core.coreGreyL3, ink.line],
  componentSelectionControlBackgroundSuccess: both(core.coreGreen),
  componentSelectionControlBackgroundError: both(core.coreRed),
  componentSelectionControlBorderBase: controlLine,
  componentSelectionControlBorderHover: [core.coreBlue, core.coreBlueL1],
  componentSelectionControlBorderActive: [core.coreBlueD1, core.coreBlueL2],
  componentSelectionControlBorderSelected: [core.coreBlue, core.coreBlueL1],
  componentSelectionControlBorderSelectedHover: [core.coreBlueD1, core.coreBlueL2],
  componentSelectionControlBorderSelectedActive: [core.coreBlueD2, core.coreBlueL3],
  componentSelectionControlBorderDisabled: disabledLine,
  componentSelectionControlBorderError: [core.coreRed, core.coreRedL1],
  componentSelectionControlForegroundHover: link,
  componentSelectionControlForegroundSelected: both(core.coreWhite),
  componentSelectionControlForegroundSelectedHover: both(core.coreWhite),
  componentSelectionControlForegroundSelectedActive: both(core.coreWhite),
  componentSelectionControlForegroundDisabled: [core.coreWhite, core.coreGreyL1],
} satisfies Record<string, Shades>;

/**
 * Hover darkens or lightens the neutral border, while active turns it to the brand hue. Error text
 * lies one step further out than the error border, D1 against plain red in light mode and L2
 * against L1 in dark, as text needs more contrast than a line. The disabled background stands
 * under two names, with and without `Data`, which must keep the same value.
 */
const dataInputColors = {
  componentDataInputBackgroundBase: [core.coreWhite, ink.surface],
  componentDataInputBackgroundDisabled: disabledFill,
  componentDataInputBackgroundLayer: ['#EEF3F4', ink.layer],
  componentInputBackgroundDisabled: disabledFill,
  componentDataInputBorderBase: controlLine,
  componentDataInputBorderHover: [core.coreGreyD1, core.coreGreyL2],
  componentDataInputBorderActive: [core.coreBlue, core.coreBlueL1],
  componentDataInputBorderDisabled: disabledLine,
  componentDataInputBorderSuccess: [core.coreGreen, core.coreGreenL1],
  componentDataInputBorderError: [core.coreRed, core.coreRedL1],
  componentDataInputLabelBase: [core.coreGreyD1, ink.subtle],
  componentDataInputLabelActive: link,
  componentDataInputLabelDisabled: disabledContent,
  componentDataInputLabelError: [core.coreRedD1, core.coreRedL2],
  componentDataInputContentBase: [core.coreGreyD3, core.coreGreyL4],
  componentDataInputContentSubtle: [core.coreGreyD1, ink.subtle],
  componentDataInputContentDisabled: disabledContent,
  componentDataInputContentError: [core.coreRedD1, core.coreRedL2],
  componentDataInputPasswordMeterEmpty: [core.coreGreyL3, ink.line],
} satisfies Record<string, Shades>;

/**
 * The description keeps one quiet pair in all three states, so label, icon and indicator alone
 * show which tab is chosen. The base indicator is clear, turns grey on hover and takes the brand
 * hue when active. No disabled state is named here.
 */
const tabColors = {
  componentTabPrimaryLabelBase: [core.coreGreyD1, ink.subtle],
  componentTabPrimaryLabelHover: [core.coreGreyD3, core.coreGreyL4],
  componentTabPrimaryLabelActive: link,
  componentTabPrimaryDescriptionBase: [core.coreGreyD1, ink.subtle],
  componentTabPrimaryDescriptionHover: [core.coreGreyD1, ink.subtle],
  componentTabPrimaryDescriptionActive: [core.coreGreyD1, ink.subtle],
  componentTabPrimaryIconBase: [core.coreGreyD1, ink.subtle],
  componentTabPrimaryIconHover: [core.coreGreyD3, core.coreGreyL4],
  componentTabPrimaryIconActive: link,
  componentTabPrimaryIndicatorBase: both(CLEAR),
  componentTabPrimaryIndicatorHover: [core.coreGreyL2, ink.line],
  componentTabPrimaryIndicatorActive: [core.coreBlue, core.coreBlueL1],
} satisfies Record<string, Shades>;

/** `Inverse` pills lie on a dark band in both modes. */
const pillColors = {
  componentPillPrimaryBackgroundBase: [core.coreGreyL4, ink.hover],
  componentPillPrimaryBackgroundHover: [core.coreGreyL3, '#33474E'],
  componentPillPrimaryBackgroundSelected: [core.coreBlue, core.coreBlue],
  componentPillPrimaryBackgroundSelectedHover: both(core.coreBlueD1),
  componentPillPrimaryBackgroundDisabled: disabledFill,
  componentPillPrimaryContentBase: [core.coreGreyD3, core.coreGreyL4],
  componentPillPrimaryContentSelected: both(core.coreWhite),
  componentPillPrimaryContentDisabled: disabledContent,
  componentPillInverseBackgroundBase: both(core.coreWhiteTint020),
  componentPillInverseBackgroundHover: both(core.coreWhiteTint030),
  componentPillInverseBackgroundSelected: both(core.coreWhite),
  componentPillInverseBackgroundSelectedHover: both(core.coreGreyL4),
  componentPillInverseBackgroundDisabled: both(core.coreWhiteTint010),
  componentPillInverseContentBase: both(core.coreWhite),
  componentPillInverseContentSelected: both(core.coreBlueD2),
  componentPillInverseContentDisabled: both(core.coreWhiteTint060),
} satisfies Record<string, Shades>;

/**
 * Later groups would silently replace a role of the same name from an earlier one, so names must
 * stay unique across the groups; their component prefixes see to that. Each group is checked
 * against `Shades` on its own with `satisfies`, which leaves the exact names in the joined type.
 * `shadesOf` infers its roles from them, so a new role added to a group appears in the theme's
 * type without further work.
 */
export const componentColors = {
  ...buttonColors,
  ...selectionControlColors,
  ...dataInputColors,
  ...tabColors,
  ...pillColors,
};
