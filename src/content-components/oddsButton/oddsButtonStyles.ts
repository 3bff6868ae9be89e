/*
 * Builds the styles of an odds button from a theme. oddsButtonStyles looks the theme up in a map;
 * on a miss, makeStyles builds a sheet for each variant with the colours of getVariantColors, and
 * the result is stored for later callers. The key is the theme object itself, so an equal but
 * newly made theme gets a new set of styles.
 */
import { StyleSheet } from 'react-native';
import { scaleText } from '#/config/theme/textScale';
import { typeStyle } from '#/design-system/talvora/text/typeStyle';
import type { ContentTheme } from '../theme/contentThemes';
import { ODDS_BUTTON_DEFAULT_HEIGHT } from './oddsButtonSizes';
import { OddsButtonVariant } from './oddsButtonSchema';

/**
 * The movement mark lays its frame over the button's border with this same radius, so that the
 * corners coincide.
 */
export const ODDS_BUTTON_BORDER_RADIUS = 4;

/** The colours of each variant. A locked button shows its lock in place of texts. */
function getVariantColors({ colors }: ContentTheme, variant: OddsButtonVariant) {
  switch (variant) {
    case OddsButtonVariant.DISABLED:
      // Without text colours here, odds and superText are undefined in makeVariantStyles, and the
      // text styles of this variant carry no colour of their own.
      return { background: colors.componentOddsButtonBackground };
    case OddsButtonVariant.ACTIVE:
      return {
        background: colors.componentOddsButtonBackgroundActive,
        odds: colors.componentOddsButtonTextActive,
        superText: colors.componentOddsButtonSuperTextActive,
      };
    default:
      // The odds share the colour token of the button's border.
      return {
        background: colors.componentOddsButtonBackground,
        odds: colors.componentOddsButtonBorder,
        superText: colors.componentOddsButtonSuperText,
      };
  }
}

function makeVariantStyles(theme: ContentTheme, variant: OddsButtonVariant) {
  const { background, odds, superText } = getVariantColors(theme, variant);
  // In the text styles the line height and colour come after the spread, so they replace what
  // typeStyle may give; scaleText then works on the combined style.
  return StyleSheet.create({
    button: {
      height: ODDS_BUTTON_DEFAULT_HEIGHT,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: ODDS_BUTTON_BORDER_RADIUS,
      backgroundColor: background,
      borderColor: theme.colors.componentOddsButtonBorder,
    },
    full: { width: '100%', flexShrink: 1 },
    pressed: { opacity: 0.6 },
    untouchable: { borderColor: theme.colors.contentDisabled },
    odds: scaleText({ ...typeStyle(theme, 'bodyMediumStrong'), lineHeight: 17, color: odds }),
    superText: scaleText({ ...typeStyle(theme, 'metadataMedium'), lineHeight: 14, color: superText }),
    subText: scaleText({ ...typeStyle(theme, 'metadataSmall'), lineHeight: 12, color: superText }),
  });
}

function makeStyles(theme: ContentTheme) {
  return {
    [OddsButtonVariant.DEFAULT]: makeVariantStyles(theme, OddsButtonVariant.DEFAULT),
    [OddsButtonVariant.ACTIVE]: makeVariantStyles(theme, OddsButtonVariant.ACTIVE),
    [OddsButtonVariant.DISABLED]: makeVariantStyles(theme, OddsButtonVariant.DISABLED),
  };
}

/** Hundreds of buttons stand on a screen: their styles are made once for each theme. */
const stylesOfThemes = new WeakMap<ContentTheme, ReturnType<typeof makeStyles>>();

export function oddsButtonStyles(theme: ContentTheme) {
  // The map holds its themes weakly: an entry does not keep alive a theme that nothing else uses.
  const known = stylesOfThemes.get(theme);
  const styles = known ?? makeStyles(theme);
  if (!known) stylesOfThemes.set(theme, styles);
  return styles;
}
