/*
 * Draws one selection of the betslip from live store data, given its ids. The component reads the
 * market, the event and the runner's status, and from these decides on the price, the cashout
 * mark, the time and the choice of pitcher. Closed and stopped are kept apart: stopped also covers
 * a suspended runner and takes away what only makes sense while betting is possible, whereas
 * closed ends the live mark. The small component above it passes the game's details on to the
 * shared cell.
 */
import { type ReactNode, useState } from 'react';
import { labelCase } from '#/config/theme/labelCase';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { selectSelectedBetRewardFromBetKey } from '#/rewards/model/betRewardSelectors';
import { isEarlyWinReward } from '#/rewards/model/rewardKinds';
import { getEventName } from '#/store/content/contentNames';
import { createGetDateTime } from '#/store/content/eventSelectors';
import { getMarket } from '#/store/content/marketSelectors';
import { BetStateId } from '#/store/maths/betInput';
import { getRunnerInfos, isClosedOrSuspendedSingleRunner, isRunnerClosed } from '#/store/prices/runnerSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { CashoutMark } from '../../betCell/CashoutMark';
import { GameAndTime } from '../../betCell/GameAndTime';
import { RunnerTitle } from '../../betCell/RunnerTitle';
import { useHasRoomForFieldOnly } from '../../wager/useHasRoomForFieldOnly';
import { PitcherChoice } from './PitcherChoice';
import { RunnerOdds } from './RunnerOdds';

interface BetSlipRunnerDetailsInfoProps {
  inPlay?: boolean;
  eventName?: string;
  betSlipTime?: string;
  /**
   * Ends the live mark even if the game is still in play; a suspended runner that is not closed
   * keeps it.
   */
  runnerClosed: boolean;
  /** Nobody can bet on it at the moment. */
  invalid: boolean;
}

/** The game of a selection, and when it starts or that it is live. */
const BetSlipRunnerDetailsInfo = ({
  inPlay = false,
  runnerClosed,
  invalid,
  ...game
}: BetSlipRunnerDetailsInfoProps) => (
  <GameAndTime
    isLive={inPlay && !runnerClosed}
    game={game.eventName}
    gameColor="copy"
    time={game.betSlipTime}
    timeColor={invalid ? 'disabledCopy' : 'subCopy'}
  />
);

interface LiveUpdateRunnerDetailsBetSlipProps {
  /**
   * Market and selection id find the title, while the joined id below finds price, status, reward
   * and pitchers. All three must belong to the same selection, as nothing here compares them.
   */
  marketId: string;
  selectionId: number;
  marketSelectionId: string;
  hidePitcherDropdown?: boolean;
  hideCashoutIndicator?: boolean;
  /** As a bet of its own, with the boost that it has. */
  isSingleBet?: boolean;
  /** In place of the price, while the selection has one. */
  children?: ReactNode;
}

/** A selection of the betslip as it stands now: what it is on, at which price, in which game. */
export function LiveUpdateRunnerDetailsBetSlip(props: LiveUpdateRunnerDetailsBetSlipProps) {
  // Children replace the price only while the selection is open. Once it stops, or when none are
  // given, RunnerOdds takes the place.
  const { marketId, selectionId, marketSelectionId, hideCashoutIndicator = false, isSingleBet = true } = props;
  const { hidePitcherDropdown = false } = props;
  // The factory is passed without being called, so React calls it once when the row mounts and
  // keeps the selector that it returns. Calling it in the selector below would make a new one at
  // each read.
  const [getDateTime] = useState(createGetDateTime);
  const market = useStateSelector((state) => getMarket(state, marketId));
  // Until the market is in the store the event id is 0, and the time below is an empty string
  // instead of being looked up.
  const eventId = market?.eventId ?? 0;
  const eventName = useStateSelector((state) => getEventName(state, eventId));
  const betSlipTime = useStateSelector((state) => (market ? getDateTime(state, { eventId, marketId }) : ''));
  const isClosed = useStateSelector((state) => isRunnerClosed(getRunnerInfos(state), { marketSelectionId }));
  // True for closed as well as suspended runners. It greys the time and hides the cashout mark and
  // the pitchers.
  const isStopped = useStateSelector((state) =>
    isClosedOrSuspendedSingleRunner(getRunnerInfos(state), marketSelectionId),
  );
  // The call with the bet's key returns a selector, which is then given the state. The result is a
  // boolean, so the row follows the kind of reward and not its other details.
  const isEarlyWin = useStateSelector((state) =>
    isEarlyWinReward(selectSelectedBetRewardFromBetKey({ id: BetStateId.SINGLE, marketSelectionId })(state)),
  );
  // When only the field fits, the time is left out below and the game's name stays.
  const hasRoomForFieldOnly = useHasRoomForFieldOnly({ id: BetStateId.SINGLE, marketSelectionId });
  // Each condition can hide the mark by itself. Comparing with true makes a market that is
  // missing, or says nothing about cashout, count as having none.
  const hasCashout = market?.hasCashout === true && !isStopped && !hideCashoutIndicator && !isEarlyWin;
  return (
    <Column gap="smallest">
      <Row alignChildren="start" gap="small">
        <Column fill>
          <RunnerTitle marketId={marketId} selectionId={selectionId} />
        </Column>
        {(!isStopped && props.children) || (
          <RunnerOdds marketSelectionId={marketSelectionId} showsBoost={isSingleBet} />
        )}
      </Row>
      <Row alignChildren="center" gap="smaller" flexWrap="wrap">
        <Text
          shrink
          fontSize="subtitle"
          fontVariation="condensed"
          textTransform={labelCase}
          color="subCopy"
          numberOfLines={2}
        >
          {market?.marketName}
        </Text>
        {hasCashout && <CashoutMark />}
      </Row>
      <BetSlipRunnerDetailsInfo
        inPlay={market?.inPlay}
        eventName={eventName}
        betSlipTime={hasRoomForFieldOnly ? undefined : betSlipTime}
        runnerClosed={isClosed}
        invalid={isStopped}
      />
      {!hidePitcherDropdown && !isStopped && <PitcherChoice marketSelectionId={marketSelectionId} />}
    </Column>
  );
}
