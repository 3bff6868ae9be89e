import { useStateSelector } from '#/store/useStateSelector';
import { ListOverFooter } from '../frame/ListOverFooter';
import { BetNowSource } from '../../model/betNowSource';
import { getNumberOfSelectionsInBetslip } from '../../model/selectors/betslipSelectors';
import { AcceptOddsChanges } from '../../notices/AcceptOddsChanges';
import { BetslipNotice } from '../../notices/BetslipNotice';
import { BetNow } from '../../placeButton/BetNow';
import { EmptyBetslip } from '../../frame/EmptyBetslip';
import { BetNowButtonRoundRobin } from './BetNowButtonRoundRobin';
import { itemRenderer } from './itemRenderer';
import { getRoundRobinListItems, keyExtractor } from './roundRobinItems';

const Footer = () => (
  <>
    <BetslipNotice />
    <AcceptOddsChanges hideOddsChangeBar />
    <BetNow source={BetNowSource.ROUND_ROBIN} getButton={BetNowButtonRoundRobin} />
  </>
);

/** Which selections take part, the bets that they make, and the button that places them. */
export function RoundRobinBody() {
  const items = useStateSelector(getRoundRobinListItems);
  const isEmpty = useStateSelector(getNumberOfSelectionsInBetslip) === 0;
  if (isEmpty) return <EmptyBetslip view="roundRobin" />;
  return (
    <ListOverFooter
      items={items}
      keyExtractor={keyExtractor}
      itemRenderer={itemRenderer}
      nativeInitialNumToRender={50}
      footer={<Footer />}
    />
  );
}
