/*
 * Builds the teaser view from the rows of listItemGenerator and chooses between the list, a
 * skeleton and the empty betslip. The wager fields of a teaser stand either in the list or pinned
 * in the footer above the button, and one flag, isPinned, governs both places. Rows carry a
 * groupId by which the header, legs and footer find their teaser in the store.
 */
import { type ReactElement, useState } from 'react';
import { SectionSpace } from '#/design-system/shared/lists/SectionSpace';
import { useDisplayDimensions } from '#/design-system/sportsbook/display/displaySize';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { BetStateId } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { EmptyBetslip } from '../../frame/EmptyBetslip';
import { BetNowSource } from '../../model/betNowSource';
import { getIsPricingFromBetKey } from '../../model/selectors/betKeySelectors';
import { getNumberOfSelectionsInBetslip } from '../../model/selectors/betslipSelectors';
import { getFirstGroupId } from '../../model/selectors/teaserSelectors';
import { BetslipNotice } from '../../notices/BetslipNotice';
import { MoneyNotice } from '../../notices/MoneyNotice';
import { WarningBox } from '../../notices/WarningBox';
import { BetNow } from '../../placeButton/BetNow';
import { BonusFundsSwitch } from '../../rewards/bonusFunds/BonusFundsSwitch';
import { VM } from '../../screen/sections/VM';
import { ListOverFooter } from '../frame/ListOverFooter';
import { BetNowButtonTeasers } from './BetNowButtonTeasers';
import { getShowPinnedTeaserInputs } from './teaserError';
import { keyExtractor, listItemGenerator, type TeaserItem } from './teaserItems';
import { TeaserLeagueFooter } from './TeaserLeagueFooter';
import { TeaserLeagueHeader } from './TeaserLeagueHeader';
import { TeaserLegItem } from './TeaserLegItem';
import { TeaserListSkeleton } from './TeaserListSkeleton';

/** Draws a row of the teasers. */
function itemRenderer(item: TeaserItem): ReactElement {
  // As there is no default, strict null checks make the compiler reject a TeaserItem type that has
  // no case here.
  switch (item.type) {
    case VM.BonusFunds:
      return <BonusFundsSwitch />;
    case VM.BetSkeleton:
      return <TeaserListSkeleton />;
    case VM.SectionSpace:
      return <SectionSpace />;
    case VM.TeaserLeagueHeader:
      return <TeaserLeagueHeader groupId={item.groupId} competitionId={item.competitionId} />;
    case VM.ErrorMessage: {
      // A final error gets the error look and a cross; one that isn't final is shown as
      // information.
      const { message, isFinal } = item.error;
      return (
        <Column paddingTop="siblingSpace" backgroundColor="content">
          <WarningBox isError={isFinal} text={message} icon={isFinal ? 'crossCircle' : 'information'} />
        </Column>
      );
    }
    case VM.TeaserLeg:
      return <TeaserLegItem groupId={item.groupId} leg={item.leg} isLast={item.isLast} />;
    case VM.TeaserLeagueFooter:
      return <TeaserLeagueFooter groupId={item.groupId} inError={item.inError} />;
  }
}

function Footer({ isPinned }: { isPinned: boolean }) {
  // The pinned fields belong to the first group, and without a group they are left out. They are
  // drawn without inError, so they stay enabled.
  const groupId = useStateSelector(getFirstGroupId);
  // BetNowButtonTeasers is used in two ways: called with the state to read the charge for the
  // notice, and handed to BetNow as its source for the button.
  return (
    <>
      <BetslipNotice showsMovement />
      {isPinned && groupId !== undefined && <TeaserLeagueFooter groupId={groupId} />}
      <MoneyNotice text={useStateSelector((state) => BetNowButtonTeasers(state).charge)} />
      <BetNow source={BetNowSource.TEASER} getButton={BetNowButtonTeasers} />
    </>
  );
}

/** Once there was a teaser, a list without one is empty, not loading. */
function useHasBeenFilled(isFilled: boolean): boolean {
  const [hasBeenFilled, setHasBeenFilled] = useState(isFilled);
  // Setting state during render makes React run the component again before its children, so no
  // frame shows the old answer. The check on hasBeenFilled keeps this from looping.
  if (isFilled && !hasBeenFilled) setHasBeenFilled(true);
  return hasBeenFilled;
}

/** In a lower window, pinned fields would leave the selections no room. */
const LOWEST_WITH_PINNED_FIELDS = 600;

/**
 * Kept outside the component, so the list gets the same array on each render of the loading state.
 */
const skeleton: TeaserItem[] = [{ type: VM.BetSkeleton }];
const getIsPricing = getIsPricingFromBetKey({ id: BetStateId.TEASER, groupId: 0 });

/** The teasers that the selections make, league by league, and the button that places them. */
export function TeasersBody() {
  const rows = useStateSelector(listItemGenerator);
  // The height that a keyboard doesn't change: a field that moved would lose it.
  const hasRoomForPinned = useDisplayDimensions().height >= LOWEST_WITH_PINNED_FIELDS;
  // The selector hook stands before the && so that it runs at each render. A height of 600 is
  // enough for pinning and 599 is not.
  const isPinned = useStateSelector(getShowPinnedTeaserInputs) && hasRoomForPinned;
  // Pinned fields are taken out of the list, or the same wager would have two sets of inputs.
  const items = isPinned ? rows.filter(({ type }) => type !== VM.TeaserLeagueFooter) : rows;
  const hasSelections = useStateSelector(getNumberOfSelectionsInBetslip) > 0;
  const isPricing = useStateSelector(getIsPricing);
  // The hook has to come first here: behind a false operand it would be skipped, and React would
  // lose the order of hooks. On first opening with selections and pricing under way this is true;
  // once rows have been seen, an empty list leads to the empty betslip even during pricing.
  const isLoading = !useHasBeenFilled(items.length > 0) && hasSelections && isPricing;
  if (items.length === 0 && !isLoading) return <EmptyBetslip view="teasers" />;
  // The footer is told of the same isPinned that filtered the rows, and the list is dimmed during
  // writing just when the field lies outside it.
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
