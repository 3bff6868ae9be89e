/*
 * Draws one selection of the betslip as a row: logo, name with handicap, market, event, a reason
 * when nobody can bet on it, and a button that takes it off. All but the children comes from the
 * store by marketSelectionId: the selection leads through its first leg to the market, and the
 * market to the event. The button dispatches a removal with the same id, and the row holds no
 * state of its own.
 */
import { Image } from '#/design-system/sportsbook/images/Image';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { formatHandicap } from '#/config/text/handicaps';
import { getMarket } from '#/store/content/marketSelectors';
import { getRunnerHandicap, getSingleBetName, isRunnerClosed, isRunnerSuspended } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { betslipActions } from '../../model/betslipSlice';

const LOGO_SIZE = 24;

/** Why nobody can bet on the selection at the moment, if so. */
function getStop({ cache }: RootState, marketSelectionId: string): string {
  // Closed is asked before suspended, so a runner that matches both reads as closed. An empty text
  // means that neither holds, and the row then leaves the line out.
  const key = { marketSelectionId };
  if (isRunnerClosed(cache.runnerInfos, key)) return QVLocalisedString('betSlipContainer.runnerDetails.closed');
  return isRunnerSuspended(cache.runnerInfos, key) ? QVLocalisedString('betSlipContainer.runnerDetails.suspended') : '';
}

/** A selection on the betslip: what it is on, in which market of which game, and the way to take it off. */
export function BetslipLeg({ marketSelectionId, children }: { marketSelectionId: string; children?: React.ReactNode }) {
  const dispatch = useStoreDispatch();
  // An id without a selection gives undefined, hence the optional reads below.
  const selection = useStateSelector(({ betslip }) => betslip.selections[marketSelectionId]);
  const name = useStateSelector(({ betslip }) => getSingleBetName(betslip.selections, marketSelectionId));
  // Only the first leg decides the market and the event. Hooks can't be skipped, so the lookups
  // below run even when there is no leg.
  const marketId = selection?.legs[0]?.marketId ?? '';
  const market = useStateSelector((state) => getMarket(state, marketId));
  const eventName = useStateSelector(({ cache }) => cache.cmsContent.events[market?.eventId ?? '']?.name);
  // An empty handicap is filtered out before the join, so "Otters" gets no trailing space, while
  // "Otters" and "+3.5" become "Otters +3.5".
  const handicap = useStateSelector(({ cache }) => formatHandicap(getRunnerHandicap(cache, { marketSelectionId })));
  const stop = useStateSelector((state) => getStop(state, marketSelectionId));
  return (
    <Row alignChildren="start" gap="small">
      {selection?.logo ? (
        <Image src={selection.logo} resizeMode="contain" style={{ width: LOGO_SIZE, height: LOGO_SIZE }} />
      ) : null}
      <Column fill>
        <Text fontVariation="bold">{[name, handicap].filter(Boolean).join(' ')}</Text>
        <Text fontSize="smallcopy">{market?.marketName}</Text>
        <Text fontSize="smallcopy" color="subCopy">
          {eventName}
        </Text>
        {stop ? (
          <Text fontSize="smallcopy" color="error">
            {stop}
          </Text>
        ) : null}
      </Column>
      {children}
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={QVLocalisedString('betSlipContainer.parlayCell.removeLeg', { selectionName: name })}
        hitSlop={14}
        onInteraction={() => dispatch(betslipActions.removeSelection({ marketSelectionId }))}
      >
        <Icon name="cross" size={17} fill="subCopy" />
      </Touchable>
    </Row>
  );
}
