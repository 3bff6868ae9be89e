import { LEG_CONNECTOR_WIDTH } from '#/betslip/betCell/LegConnector';
import { RowDivider } from '#/design-system/sportsbook';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { useStateSelector } from '#/store/useStateSelector';
import { getSameGameBet } from '../../model/selectors/betslipSelectors';
import { BetPayment } from '../amounts/BetPayment';
import type { SameGameLegs } from '../getBetslipOutline';
import { BetPrice } from '../legs/BetPrice';
import { OBPBetslipSelection } from '../legs/OBPBetslipSelection';
import { OBPHeaderForMulti } from '../legs/OBPHeaderForMulti';
import { useGetEventDetails } from '../useGetEventDetails';

/** One same game parlay with its legs, and what is paid for it. */
export function OBPCollapsibleSGPSummary({ eventId, choiceIds }: SameGameLegs) {
  const bet = useStateSelector((state) => getSameGameBet(state, eventId));
  const { [eventId]: game } = useGetEventDetails([eventId]);
  if (!bet) return null;
  return (
    <Column backgroundColor="plain">
      <RowDivider fullWidth />
      <Column paddingX="screenEdge">
        <OBPHeaderForMulti eventId={eventId} selectionCount={choiceIds.length}>
          <BetPrice bet={bet} />
        </OBPHeaderForMulti>
      </Column>
      {choiceIds.map((choiceId, index) => (
        <OBPBetslipSelection
          key={choiceId}
          choiceId={choiceId}
          isInGroup
          positionInList={index + 1}
          listLength={choiceIds.length}
        />
      ))}
      <Column paddingLeft={LEG_CONNECTOR_WIDTH} paddingRight="screenEdge" paddingBottom="small">
        <BetPayment bet={bet} betName={game?.eventName} />
      </Column>
    </Column>
  );
}
