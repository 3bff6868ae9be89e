/*
 * Draws one same game parlay as a block: header with price, rewards, legs and the payment. The bet
 * is looked up in the store by its game, while the legs come from the props. The rewards stand
 * under the header, which is why the payment below is told not to show them again.
 */
import { LEG_CONNECTOR_WIDTH } from '#/betslip/betCell/LegConnector';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { useStateSelector } from '#/store/useStateSelector';
import { getBetStateKeyFromBetCombination, getSameGameBet } from '../../model/selectors/betslipSelectors';
import { Rewards } from '../../rewards/Rewards';
import { BetPayment } from '../amounts/BetPayment';
import type { SameGameLegs } from '../getBetslipOutline';
import { BetPrice } from '../legs/BetPrice';
import { OBPBetslipSelection } from '../legs/OBPBetslipSelection';
import { OBPHeaderForMulti } from '../legs/OBPHeaderForMulti';
import { useGetEventDetails } from '../useGetEventDetails';

/** One same game parlay with its legs, and what is paid for it. */
export function OBPCollapsibleSGPSummary({ eventId, choiceIds }: SameGameLegs) {
  const bet = useStateSelector((state) => getSameGameBet(state, eventId));
  // Asked even while there is no bet, because hooks can't follow the early return below. Without a
  // key the rewards are left out.
  const betKey = useStateSelector((state) => getBetStateKeyFromBetCombination(state, bet));
  // The hook takes a list of games and answers by id. The name may be missing, hence `game?.`
  // where it is used.
  const { [eventId]: game } = useGetEventDetails([eventId]);
  if (!bet) return null;
  return (
    <Column backgroundColor="plain">
      <Column paddingX="screenEdge">
        <OBPHeaderForMulti eventId={eventId} selectionCount={choiceIds.length}>
          <BetPrice bet={bet} />
        </OBPHeaderForMulti>
        {betKey && <Rewards betKey={betKey} />}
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
        <BetPayment bet={bet} betName={game?.eventName} showsRewards={false} />
      </Column>
    </Column>
  );
}
