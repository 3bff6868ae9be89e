import { useState } from 'react';
import { BetStateId } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { ListOverFooter } from '../frame/ListOverFooter';
import { BetNowSource } from '../../model/betNowSource';
import { getIsPricingFromBetKey } from '../../model/selectors/betKeySelectors';
import { getNumberOfSelectionsInBetslip } from '../../model/selectors/betslipSelectors';
import { getFirstGroupId } from '../../model/selectors/teaserSelectors';
import { BetslipNotice } from '../../notices/BetslipNotice';
import { BetNow } from '../../placeButton/BetNow';
import { EmptyBetslip } from '../../frame/EmptyBetslip';
import { VM } from '../../screen/sections/VM';
import { BetNowButtonTeasers } from './BetNowButtonTeasers';
import { itemRenderer } from './itemRenderer';
import { getShowPinnedTeaserInputs } from './teaserError';
import { keyExtractor, listItemGenerator, type TeaserItem } from './teaserItems';
import { TeaserLeagueFooter } from './TeaserLeagueFooter';

function Footer({ isPinned }: { isPinned: boolean }) {
  const groupId = useStateSelector(getFirstGroupId);
  return (
    <>
      <BetslipNotice showsMovement />
      {isPinned && groupId !== undefined && <TeaserLeagueFooter groupId={groupId} />}
      <BetNow source={BetNowSource.TEASER} getButton={BetNowButtonTeasers} />
    </>
  );
}

/** Once there was a teaser, a list without one is empty, not loading. */
function useHasBeenFilled(isFilled: boolean): boolean {
  const [hasBeenFilled, setHasBeenFilled] = useState(isFilled);
  if (isFilled && !hasBeenFilled) setHasBeenFilled(true);
  return hasBeenFilled;
}

const skeleton: TeaserItem[] = [{ type: VM.BetSkeleton }];
const getIsPricing = getIsPricingFromBetKey({ id: BetStateId.TEASER, groupId: 0 });

/** The teasers that the selections make, league by league, and the button that places them. */
export function TeasersBody() {
  const items = useStateSelector(listItemGenerator);
  const isPinned = useStateSelector(getShowPinnedTeaserInputs);
  const hasSelections = useStateSelector(getNumberOfSelectionsInBetslip) > 0;
  const isPricing = useStateSelector(getIsPricing);
  const isLoading = !useHasBeenFilled(items.length > 0) && hasSelections && isPricing;
  if (items.length === 0 && !isLoading) return <EmptyBetslip view="teasers" />;
  return (
    <ListOverFooter
      items={isLoading ? skeleton : items}
      keyExtractor={keyExtractor}
      itemRenderer={itemRenderer}
      footer={<Footer isPinned={isPinned} />}
      isDimmedWhileWriting={isPinned}
    />
  );
}
