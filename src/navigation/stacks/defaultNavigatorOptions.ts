import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { SportsbookTheme } from '#/config/theme/sportsbook/sportsbookTheme';
import { sizeToBeScaled } from '#/config/theme/textScale';
import { fontOf } from '#/design-system/sportsbook/text/useTextStyle';

/** In a browser, where the library draws the header itself: the title makes room for all that stands at its end. */
const browserHeaderOptions = {
  headerTitleContainerStyle: { flexShrink: 1 },
  headerRightContainerStyle: { flexBasis: 'auto', flexShrink: 0 },
};

/** The header that all stacks share. */
export function defaultNavigatorOptions(theme: SportsbookTheme): NativeStackNavigationOptions {
  return {
    headerTintColor: theme.textColors.copyDarkBackground,
    // Scoreboards go on in the header's colour.
    headerShadowVisible: false,
    headerStyle: { backgroundColor: theme.colors.primaryAccent },
    headerTitleStyle: { ...fontOf(theme, 'bold'), fontSize: sizeToBeScaled(theme.fontSizes.subheading) },
    headerBackButtonDisplayMode: 'minimal',
    ...browserHeaderOptions,
  };
}
