/*
 * Shows a centred card with a title, a line of text and a progress indicator. On the web it is
 * moved down by 20%, on native it is not. It has no state and nothing to press, so it goes only
 * when its owner stops rendering it.
 */
import { isNative } from '#/config/platform/platformChecks';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';

/** Stays until the markets of a shared bet have arrived. */
export function FetchingBetDataModal() {
  // This entry is an object with a title and a subheader, not a single string.
  const copy = QVLocalisedString('betSlipContainer.progressView.FetchingBetData');
  return (
    <Column fill top={isNative ? 0 : '20%'} alignChildren="center" contentPosition="center">
      <Column
        width="80%"
        minHeight={50}
        padding="base"
        gap="siblingSpace"
        backgroundColor="plain"
        borderRadius={5}
        alignChildren="center"
        contentPosition="center"
      >
        <Text accessibilityRole="header" fontSize="title" fontVariation="bold" textAlign="center">
          {copy.title}
        </Text>
        <Text fontSize="default" textAlign="center">
          {copy.subheader}
        </Text>
        <ProgressView />
      </Column>
    </Column>
  );
}
