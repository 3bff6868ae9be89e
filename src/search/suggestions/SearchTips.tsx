import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { requiredSetting } from '#/config/settings/settings';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { openExternalUrl } from '#/shell/openExternalUrl';
import { SEARCH_QUERY_ACTIVE_THRESHOLD } from '../model/searchConstants';

interface SearchTipsInput {
  /** The rows on screen; absent before the first answer. */
  existingData?: readonly unknown[];
  /** How many results the latest answer has. */
  incomingDataLength?: number;
  searchTermLength: number;
  historyLength?: number;
}

/** What is said of a search that shows nothing; nothing while there is something else to see. */
export function chooseSearchTips(input: SearchTipsInput) {
  const { existingData, incomingDataLength, searchTermLength, historyLength = 0 } = input;
  const isActive = searchTermLength >= SEARCH_QUERY_ACTIVE_THRESHOLD;
  const hasResults = isActive && incomingDataLength !== undefined && incomingDataLength > 0;
  if (existingData?.length || hasResults || (!isActive && historyLength > 0)) return undefined;
  const hasFoundNothing = isActive && existingData !== undefined && incomingDataLength === 0;
  return hasFoundNothing ? 'nothingFound' : 'suggestion';
}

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

/** Explains an empty search. */
export function SearchTips(input: SearchTipsInput) {
  const hasCollegeRules = useFeatureFlag(Flag.SOLVA_NO_COLLEGE_RESULTS);
  const tips = chooseSearchTips(input);
  if (!tips) return null;
  const hasFoundNothing = tips === 'nothingFound';
  return (
    <Column alignChildren="center" marginX="base" marginTop={40} gap="siblingSpace" accessibilityLiveRegion="polite">
      {hasFoundNothing && (
        <Text fontVariation="bold" fontSize="subheading" color="heading" textAlign="center">
          {QVLocalisedString('search.hints.noResults')}
        </Text>
      )}
      <Text textAlign="center" testID="search-tips-subheading">
        {QVLocalisedString(`search.hints.${hasFoundNothing ? 'checkSpelling' : 'searchSuggestion'}`)}
      </Text>
      {hasCollegeRules && hasFoundNothing && <CollegeRules />}
    </Column>
  );
}
