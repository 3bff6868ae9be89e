import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { requiredSetting } from '#/config/settings/settings';
import { SportsbookThemeMode } from '#/config/theme/sportsbook/SportsbookThemeMode';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { openExternalUrl } from '#/shell/openExternalUrl';

/** Not every state takes bets on college games: who misses them learns why. */
function CollegeRules() {
  return (
    <Column alignChildren="center">
      <Text textAlign="center">{QVLocalisedString('search.hints.noCollegeResults')}</Text>
      <Touchable
        height={44}
        contentPosition="center"
        accessibilityRole="link"
        onInteraction={() => void openExternalUrl(`https://${requiredSetting('USA_DOMAIN')}/collegesports-rules`)}
      >
        <Text color="link" textAlign="center">
          {QVLocalisedString('search.hints.noCollegeResultsURL')}
        </Text>
      </Touchable>
    </Column>
  );
}

interface SearchTipsProps {
  /** An answer is there, and empty. */
  hasFoundNothing?: boolean;
  /** A later one couldn't be had. */
  isErrored?: boolean;
}

/** Explains an empty search. */
export function SearchTips({ hasFoundNothing = false, isErrored = false }: SearchTipsProps) {
  const hasCollegeRules = useFeatureFlag(Flag.SOLVA_NO_COLLEGE_RESULTS);
  const isDark = useStyleTheme().type === SportsbookThemeMode.DARK;
  return (
    <Column alignChildren="center" marginX="base" marginTop={40} gap="siblingSpace" accessibilityLiveRegion="polite">
      {hasFoundNothing && (
        <Text fontVariation="bold" fontSize="subheading" color={isDark ? 'copy' : 'primaryAccent'} textAlign="center">
          {QVLocalisedString(`search.hints.${isErrored ? 'errorTitle' : 'noResults'}`)}
        </Text>
      )}
      <Text textAlign="center" testID="search-tips-subheading">
        {QVLocalisedString(`search.hints.${hasFoundNothing ? 'checkSpelling' : 'searchSuggestion'}`)}
      </Text>
      {hasCollegeRules && hasFoundNothing && <CollegeRules />}
    </Column>
  );
}
