/*
 * Draws the appearance section of the preferences: a preview for each theme and a switch for
 * following the device. The theme hook holds the choice, and a press calls its `updateTheme` or
 * `toggleSystemDefault`. Both are handed `handleThemeAnalytics`, which takes a mode and reports
 * it.
 */
import { EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import type { SportsbookThemeMode } from '#/config/theme/sportsbook/SportsbookThemeMode';
import { useSportsbookTheme } from '#/config/theme/sportsbook/useSportsbookTheme';
import { Switch } from '#/design-system/sportsbook/inputs/Switch';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { AppearancePreview } from './AppearancePreview';
import { PreferenceTitle } from './PreferenceTitle';

/** Light, dark, or as the device has it. */
export function Appearance() {
  const { analytics } = useDependencies();
  // A preview is marked when its `theme.type` is that of the present theme, whatever
  // `isSystemDefaultSet` says, so one can be marked while the switch is on.
  const { theme, allThemes, isSystemDefaultSet, updateTheme, toggleSystemDefault } = useSportsbookTheme();
  // The mode comes in as an argument because the switch tells only on or off, not which theme
  // follows from it.
  function handleThemeAnalytics(mode: SportsbookThemeMode) {
    analytics.updateUserProperties({ theme: mode });
    analytics.log(EventNames.APPEARANCE_SELECTED, {
      eventLabel: mode,
      eventCategory: 'preferences',
      module: 'preferences',
      selection: mode,
    });
  }
  // Serves as both the visible text and the switch's accessibility label, so the two can't drift
  // apart.
  const useDefault = QVLocalisedString('preferences.darkMode.useDefault');
  return (
    <Column paddingX="screenEdge" paddingY="base" gap="siblingSpace" backgroundColor="content">
      <PreferenceTitle>{QVLocalisedString('preferences.darkMode.title')}</PreferenceTitle>
      <Text color="subCopy">{QVLocalisedString('preferences.darkMode.subtitle')}</Text>
      <Row marginTop="siblingSpace">
        {Object.values(allThemes).map((option) => (
          <AppearancePreview
            key={option.id}
            theme={option.theme}
            label={QVLocalisedString(option.label)}
            isSelected={option.theme.type === theme.type}
            selectTheme={() => updateTheme(option.theme.type, handleThemeAnalytics)}
          />
        ))}
      </Row>
      <Row minHeight={44} alignChildren="center" contentDistribution="space-between">
        <Text>{useDefault}</Text>
        <Switch
          checked={isSystemDefaultSet}
          onValueChange={() => toggleSystemDefault(handleThemeAnalytics)}
          accessibilityLabel={useDefault}
        />
      </Row>
    </Column>
  );
}
