/*
 * Shows the runner and market of one leg, and in the error colour why it can't be bet on. The
 * names come from useGetSelectionDetails and the reason from the price data in the store. All of
 * it is also joined into one label on the outer Column, which is a single accessible element.
 */
import { labelCase } from '#/config/theme/labelCase';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { getRunnerId } from '#/store/core/getRunnerId';
import { getRunnerInfos, getRunnerStop } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { useGetSelectionDetails } from '../deletion/useGetSelectionDetails';
import type { BetLeg } from '../model/betslipTypes';

interface RunnerNamesProps extends Pick<BetLeg, 'marketId' | 'selectionId'> {
  /** Its place among the legs, from 0. */
  index: number;
  /**
   * Left out when the leg's place in the bet shouldn't be read; the label is then just the reason
   * and the names.
   */
  numberOfSelections?: number;
  /**
   * Drops the top padding, so that the first leg lines up with what stands above it.
   */
  isFirst: boolean;
}

/** Why the customer can't bet on the selection, if so. */
function getStop(state: RootState, marketSelectionId: string): string {
  // The kind of stop picks the copy key. The empty string for a runner without one counts as false
  // below, so the names keep their normal colour and no error line appears.
  const stop = getRunnerStop(getRunnerInfos(state), { marketSelectionId });
  return stop ? QVLocalisedString(`betSlipContainer.runnerDetails.${stop}`) : '';
}

/** What one selection of a same game parlay is on. A screen reader reads it in one go, with its place in the bet. */
export function RunnerNames({ marketId, selectionId, index, numberOfSelections, isFirst }: RunnerNamesProps) {
  const { runnerName, marketName } = useGetSelectionDetails({ marketId, selectionId });
  const stop = useStateSelector((state) => getStop(state, getRunnerId({ marketId, selectionId })));
  // Spoken places start at 1, so index 0 is read as selection 1.
  const place = { invalid: stop, selection: index + 1, runnerName, marketName };
  // Without a count the parts are joined by commas and the empty ones dropped, so a runner that
  // can be bet on has no leading comma. With a count, the localised sentence sets the order.
  const label =
    numberOfSelections === undefined
      ? [stop, runnerName, marketName].filter(Boolean).join(', ')
      : QVLocalisedString('betSlipContainer.sameGameParlay.accessibility.selection', { ...place, numberOfSelections });
  return (
    <Column
      accessible
      accessibilityLabel={label.trim()}
      paddingTop={isFirst ? 0 : 'siblingSpace'}
      paddingBottom="siblingSpace"
      paddingRight="screenEdgeHalf"
    >
      <Text fontSize="subheading" fontVariation="bold" color={stop ? 'disabledCopy' : 'copy'}>
        {runnerName}
      </Text>
      <Text
        fontSize="subtitle"
        fontVariation="condensed"
        textTransform={labelCase}
        color="subCopy"
        paddingTop="smallest"
      >
        {marketName}
      </Text>
      {stop ? (
        <Text fontSize="smallcopy" fontVariation="bold" color="error">
          {stop}
        </Text>
      ) : null}
    </Column>
  );
}
