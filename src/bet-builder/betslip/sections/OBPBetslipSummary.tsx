/*
 * Draws the legs of the bet on everything as one column, first the same game parlays and then the
 * other selections. Both lists come from `getBetslipOutline`, and the place of an item in them
 * decides whether its line runs up, down or both ways. If both are empty, nothing is drawn.
 */
import { Fragment } from 'react';
import { LEG_CONNECTOR_WIDTH, LegConnector } from '#/betslip/betCell/LegConnector';
import { JoiningSeparator } from '#/betslip/sameGame/JoiningSeparator';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { useStateSelector } from '#/store/useStateSelector';
import { getSameGameBet } from '../../model/selectors/betslipSelectors';
import { getBetOnAll, getBetslipOutline, type SameGameLegs } from '../getBetslipOutline';
import { BetPrice } from '../legs/BetPrice';
import { OBPBetslipSelection } from '../legs/OBPBetslipSelection';
import { OBPHeaderForMulti } from '../legs/OBPHeaderForMulti';

const Joint = () => <JoiningSeparator showJoiningLine iconWidth={LEG_CONNECTOR_WIDTH} />;

interface JoinedGameProps extends SameGameLegs {
  isFirst: boolean;
  /**
   * True only if no parlay and no other selection follows; then the line ends at the last leg of
   * this game.
   */
  isLast: boolean;
}

function JoinedGame({ eventId, choiceIds, isFirst, isLast }: JoinedGameProps) {
  const bet = useStateSelector((state) => getSameGameBet(state, eventId));
  // Compared by identity, so both selectors must give the same object for the same bet. If this
  // parlay is itself the bet on everything, its header shows no price.
  const isBetOnAll = useStateSelector(getBetOnAll) === bet;
  return (
    <>
      {!isFirst && <Joint />}
      <Row backgroundColor="plain" paddingRight="screenEdge">
        <LegConnector showTopJoiningLine={!isFirst} />
        <OBPHeaderForMulti eventId={eventId} selectionCount={choiceIds.length}>
          {bet && !isBetOnAll ? <BetPrice bet={bet} /> : null}
        </OBPHeaderForMulti>
      </Row>
      {choiceIds.map((choiceId, index) => (
        <OBPBetslipSelection
          key={choiceId}
          choiceId={choiceId}
          isInGroup
          positionInList={index + 1}
          listLength={choiceIds.length}
          showTopJoiningLine
          showBottomJoiningLine={!isLast || index < choiceIds.length - 1}
        />
      ))}
    </>
  );
}

/** The selections that the bet on everything takes, joined to one line. */
export function OBPBetslipSummary() {
  // With one parlay of two legs and one other selection, the parlay is first but not last, so its
  // second leg keeps a line down. The other has index 0, and 0 + 1 > 0 gives it a joint and a line
  // up; being the last of its list, it has none down.
  const { parlays, others } = useStateSelector(getBetslipOutline);
  if (parlays.length + others.length === 0) return null;
  return (
    <Column borderBottomWidth={1} borderColor="internal">
      {parlays.map((parlay, index) => (
        <JoinedGame
          key={parlay.eventId}
          {...parlay}
          isFirst={index === 0}
          isLast={index === parlays.length - 1 && others.length === 0}
        />
      ))}
      {others.map((choiceId, index) => (
        <Fragment key={choiceId}>
          {index + parlays.length > 0 && <Joint />}
          <OBPBetslipSelection
            choiceId={choiceId}
            positionInList={index + 1}
            listLength={others.length}
            showTopJoiningLine={index + parlays.length > 0}
            showBottomJoiningLine={index < others.length - 1}
          />
        </Fragment>
      ))}
    </Column>
  );
}
