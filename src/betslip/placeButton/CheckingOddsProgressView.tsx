import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { getPlacingBetStatus } from '../model/selectors/betslipSelectors';
import { getPlaceBetProgressViewHeader } from '../model/selectors/placingBets';
import { BET_INPUT_HEIGHT } from '../wager/betInputHeight';

/** Only who has pressed the button is having bets placed: odds are checked at other times, too. */
const getHeader = (state: RootState) =>
  getPlacingBetStatus(state).type === 'AwaitingPrice'
    ? getPlaceBetProgressViewHeader(state)
    : QVLocalisedString('betSlipContainer.progressView.FetchingBetData.title');

/** Stands in for the button while the betslip has its bets priced. */
export function CheckingOddsProgressView({ isLow = false }: { isLow?: boolean }) {
  const { siblingSpace } = useStyleTheme().spacing;
  const header = useStateSelector(getHeader);
  return (
    <Column
      width="100%"
      height={BET_INPUT_HEIGHT + (isLow ? 0 : 2 * siblingSpace)}
      alignChildren="center"
      contentPosition="center"
      accessibilityRole="progressbar"
      accessibilityLabel={header}
    >
      <Text fontSize="subtitle" textAlign="center" marginBottom="siblingSpace">
        {header}
      </Text>
      <ProgressView />
    </Column>
  );
}
