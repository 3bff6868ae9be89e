/*
 * Picks the colour names and spacing tokens for a row of tabs from four flags. The dark band draws
 * on general colours, while the ordinary look mostly uses tokens of the tab itself, named by
 * state.
 */
import { COLORS } from '#/config/theme/tokens/tokenNames';

interface TabsLook {
  /** On a dark band. */
  inverse?: boolean;
  /** Equal tabs that fill the row. */
  fixedWidth?: boolean;
  active?: boolean;
  hovered?: boolean;
}

export function tabsStyle({ inverse, fixedWidth, active, hovered }: TabsLook) {
  // `active` outranks `hovered`: a tab with both gets `componentTabPrimaryLabelActive`. The word
  // serves only the ordinary look; on a dark band both flags give the same label colour.
  const state = active ? 'Active' : hovered ? 'Hover' : 'Base';
  const colours = inverse
    ? {
        backgroundColour: COLORS.backgroundTransparent,
        borderColour: COLORS.coreWhiteTint020,
        labelColour: active || hovered ? COLORS.contentOnDark : COLORS.contentOnDarkSubtle,
        descriptionColour: COLORS.contentOnDarkSubtle,
        activeIndicatorColour: COLORS.contentOnDark,
      }
    : {
        backgroundColour: COLORS.backgroundSurface,
        borderColour: COLORS.borderSubtle,
        labelColour: COLORS[`componentTabPrimaryLabel${state}`],
        descriptionColour: COLORS[`componentTabPrimaryDescription${state}`],
        activeIndicatorColour: COLORS.componentTabPrimaryIndicatorActive,
      };
  // Tabs of fixed width touch each other and the container's edge, so only `labelPad` keeps their
  // texts apart.
  return {
    ...colours,
    gap: fixedWidth ? ('space0' as const) : ('space6' as const),
    containerPad: fixedWidth ? ('space0' as const) : ('space4' as const),
    labelPad: 'space3' as const,
    borderHeight: 1,
  };
}
