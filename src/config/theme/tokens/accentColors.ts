/*
 * Derives the brand-coloured part of a theme from a single hue of the core palette. Three working
 * colours for lines, text and pressed text are chosen by mode first, then spread over the semantic
 * and component roles that carry the brand. Roles without the brand colour are left out, so the
 * result is a set of overrides and not a full colour table.
 */
import { corePalette } from './corePalette';
import type { ThemeOverrides } from './themeTypes';

/**
 * A hue can be added only if the palette has all nine steps that `shade` accepts for it, because
 * the key is put together from the two.
 */
type AccentHue = 'Purple' | 'Orange' | 'Green' | 'Navy';

/** Everything that carries the brand colour, in another hue of the core palette. */
export function accentColors(hue: AccentHue, mode: 'light' | 'dark') {
  // For Purple, 'D1' reads `corePurpleD1`, and the empty step reads the plain `corePurple`.
  const shade = (step: 'L5' | 'L4' | 'L3' | 'L2' | 'L1' | '' | 'D1' | 'D2' | 'D3') => corePalette[`core${hue}${step}`];
  const isLight = mode === 'light';
  // Line, text and pressed text move away from the ground one step at a time: plain, D1, D2 in
  // light mode and L1, L2, L3 in dark mode.
  const line = isLight ? shade('') : shade('L1');
  const text = isLight ? shade('D1') : shade('L2');
  const pressedText = isLight ? shade('D2') : shade('L3');
  // Solid fills use the same steps in both modes, but the secondary button's background turns from
  // pale steps to deep ones in dark mode.
  return {
    brandPrimaryDefault: line,
    brandPrimaryTint: shade('L4'),
    brandPrimaryShade: shade('D2'),
    contentBrandPrimary: text,
    contentLink: text,
    contentLinkActive: pressedText,
    linkDefaultBase: text,
    linkDefaultHover: pressedText,
    backgroundBrand: shade(''),
    borderBrand: line,
    borderActive: line,
    componentButtonPrimaryBackgroundBase: shade(''),
    componentButtonPrimaryBackgroundHover: shade('D1'),
    componentButtonPrimaryBackgroundActive: shade('D2'),
    componentButtonPrimaryBorderBase: shade(''),
    componentButtonPrimaryBorderHover: shade('D1'),
    componentButtonPrimaryBorderActive: shade('D2'),
    componentButtonSecondaryBackgroundBase: isLight ? shade('L5') : shade('D3'),
    componentButtonSecondaryBackgroundHover: isLight ? shade('L4') : shade('D2'),
    componentButtonSecondaryBackgroundActive: isLight ? shade('L4') : shade('D2'),
    componentButtonSecondaryBorderBase: line,
    componentButtonSecondaryBorderHover: text,
    componentButtonSecondaryBorderActive: pressedText,
    componentButtonSecondaryContentBase: text,
    componentButtonSecondaryContentHover: pressedText,
    componentButtonSecondaryContentActive: pressedText,
    componentButtonTransparentContentBase: text,
    componentButtonTransparentContentHover: pressedText,
    componentButtonTransparentContentActive: pressedText,
    componentButtonButtonLinkContentBase: text,
    componentButtonButtonLinkContentHover: pressedText,
    componentButtonButtonLinkContentActive: pressedText,
    componentSelectionControlBackgroundSelected: shade(''),
    componentSelectionControlBackgroundSelectedHover: shade('D1'),
    componentSelectionControlBorderSelected: line,
    componentSelectionControlBorderSelectedHover: text,
    componentDataInputBorderActive: line,
    componentDataInputLabelActive: text,
    componentTabPrimaryLabelActive: text,
    componentTabPrimaryIconActive: text,
    componentTabPrimaryIndicatorActive: line,
    componentPillPrimaryBackgroundSelected: shade(''),
    componentPillPrimaryBackgroundSelectedHover: shade('D1'),
  } satisfies ThemeOverrides['colors'];
}
