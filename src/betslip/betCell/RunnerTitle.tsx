/*
 * Draws the name of a chosen runner and follows its line as prices come in. The store gives the
 * title, the line, the direction of its last move and whether betting is stopped;
 * useTitleThatFades then decides which title is shown. While a former line fades out, its title
 * stays and the arrow is held back. The runner's id is the React key, so another runner starts
 * afresh instead of fading from the one before.
 */
import { useEffect, useState } from 'react';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { AnimatableView } from '#/design-system/sportsbook/motion/AnimatableView';
import { Text } from '#/design-system/sportsbook/text/Text';
import { getRunnerId } from '#/store/core/getRunnerId';
import { OddsChange } from '#/store/prices/movement';
import {
  getRunnerHandicap,
  getRunnerHandicapChange,
  getRunnerInfos,
  isClosedOrSuspendedSingleRunner,
} from '#/store/prices/runnerSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useGetSelectionDetails } from '../deletion/useGetSelectionDetails';
import type { BetLeg } from '../model/betslipTypes';

/** A line that has moved comes up where the former one has faded out: nobody takes one for the other. */
function useTitleThatFades(title: string, line: number | undefined) {
  const { fadeOutIn } = useStyleTheme().animation.default.timing;
  const [shown, setShown] = useState({ title, line });
  // Only a former line that is set and isn't 0 fades out. From undefined or 0 the new title is
  // taken at once.
  const isLeaving = Boolean(shown.line) && shown.line !== line;
  // Setting state while rendering makes React render again before anything is drawn. It ends
  // because the second pass finds both values equal.
  if (!isLeaving && (shown.title !== title || shown.line !== line)) setShown({ title, line });
  useEffect(() => {
    if (!isLeaving) return;
    // A further move during the fade clears this timer and starts a new one with the latest
    // values: -3.5, -4, -4.5 in quick succession shows -3.5 and then -4.5. If the line returns to
    // the one shown, the fade is called off.
    const timer = setTimeout(() => setShown({ title, line }), fadeOutIn);
    return () => clearTimeout(timer);
  }, [isLeaving, title, line, fadeOutIn]);
  return { title: isLeaving ? shown.title : title, isLeaving };
}

type Runner = Pick<BetLeg, 'marketId' | 'selectionId'>;

function TitleOfRunner({ marketId, selectionId }: Runner) {
  const marketSelectionId = getRunnerId({ marketId, selectionId });
  const { runnerName } = useGetSelectionDetails({ marketId, selectionId });
  // Not drawn by itself: it tells a moved line from a title that changed for another reason.
  const line = useStateSelector(({ cache }) => getRunnerHandicap(cache, { marketSelectionId }));
  const change = useStateSelector((state) => getRunnerHandicapChange(getRunnerInfos(state), { marketSelectionId }));
  const isStopped = useStateSelector((state) =>
    isClosedOrSuspendedSingleRunner(getRunnerInfos(state), marketSelectionId),
  );
  const { title, isLeaving } = useTitleThatFades(runnerName, line);
  const color = isStopped ? 'disabledCopy' : 'copy';
  return (
    <AnimatableView isVisible={!isLeaving} style={{ flexShrink: 1 }}>
      <Text accessibilityRole="header" fontSize="subheading" fontVariation="bold" color={color} numberOfLines={2}>
        {title}
        {change === OddsChange.NONE || isStopped || isLeaving ? null : (
          <>
            {' '}
            <Icon name={change === OddsChange.INCREASE ? 'oddsIncrease' : 'oddsDecrease'} size={12} fill={color} />
          </>
        )}
      </Text>
    </AnimatableView>
  );
}

/** What the customer has chosen, with its line. An arrow tells that the line has moved. */
export const RunnerTitle = (runner: Runner) => <TitleOfRunner key={getRunnerId(runner)} {...runner} />;
