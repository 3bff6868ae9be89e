import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { BET_INPUT_HEIGHT } from '../wager/betInputHeight';

/** Stands in for the button while the betslip has its bets priced. */
export function CheckingOddsProgressView({ isLow = false }: { isLow?: boolean }) {
  const { siblingSpace } = useStyleTheme().spacing;
  return (
    <Column
      width="100%"
      height={BET_INPUT_HEIGHT + (isLow ? 0 : 2 * siblingSpace)}
      alignChildren="center"
      contentPosition="center"
      accessibilityRole="progressbar"
      accessibilityLabel={QVLocalisedString('betSlipContainer.progressView.FetchingBetData.title')}
    >
      <Text fontSize="subtitle" textAlign="center" marginBottom="siblingSpace">
        {QVLocalisedString('betSlipContainer.progressView.FetchingBetData.title')}
      </Text>
      <ProgressView />
    </Column>
  );
}
