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
  isErrored?: boolean;
  historyLength?: number;
}

/** The texts for a search that shows nothing; none while there is something else to see. */
export function chooseSearchTips(input: SearchTipsInput) {
  const { existingData, incomingDataLength, searchTermLength, isErrored = false, historyLength = 0 } = input;
  const isActive = searchTermLength >= SEARCH_QUERY_ACTIVE_THRESHOLD;
  const hasResults = isActive && incomingDataLength !== undefined && incomingDataLength > 0;
  if (existingData?.length || hasResults || (!isActive && historyLength > 0)) return undefined;
  const hasFoundNothing = isActive && existingData !== undefined && incomingDataLength === 0;
  const subtitle = hasFoundNothing ? 'checkSpelling' : isErrored ? 'errorMessage' : 'searchSuggestion';
  const title = isErrored ? 'errorTitle' : hasFoundNothing ? 'noResults' : undefined;
  return { title, subtitle, hasFoundNothing } as const;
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

/** Explains an empty or failed search. */
export function SearchTips(input: SearchTipsInput) {
  const hasCollegeRules = useFeatureFlag(Flag.SOLVA_NO_COLLEGE_RESULTS);
  const tips = chooseSearchTips(input);
  if (!tips) return null;
  return (
    <Column alignChildren="center" marginX="base" marginTop={40} gap="siblingSpace" accessibilityLiveRegion="polite">
      {tips.title && (
        <Text fontVariation="bold" fontSize="subheading" color="heading" textAlign="center">
          {QVLocalisedString(`search.hints.${tips.title}`)}
        </Text>
      )}
      <Text textAlign="center" testID="search-tips-subheading">
        {QVLocalisedString(`search.hints.${tips.subtitle}`)}
      </Text>
      {hasCollegeRules && tips.hasFoundNothing && <CollegeRules />}
    </Column>
  );
}
