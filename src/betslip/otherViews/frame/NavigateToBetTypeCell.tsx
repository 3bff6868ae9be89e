/*
 * Offers a link to the views for round robins, teasers or both, depending on which of them the
 * selections allow. Two store selectors feed `getBetTypePage`, which gives a mode and its title
 * together. A press dispatches that mode; without a page nothing is drawn, not even the divider.
 */
import { LinkArrow } from '#/design-system/sportsbook/icons/LinkArrow';
import { RowDivider } from '#/design-system/sportsbook';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { betslipActions } from '../../model/betslipSlice';
import { BetslipMode } from '../../model/betslipTypes';
import { getShowRoundRobin, getShowTeaser } from '../../screen/sections/shownBets';

interface BetTypePage {
  mode: BetslipMode;
  title: string;
}

/**
 * Both parameters are booleans, so the compiler would not notice a call that swaps them.
 */
function getBetTypePage(hasRoundRobin: boolean, hasTeaser: boolean): BetTypePage | undefined {
  // Has to come first: with both available, the round robin branch below would match too and the
  // teasers would go unmentioned.
  if (hasRoundRobin && hasTeaser) {
    const title = QVLocalisedString('betSlipContainer.combinedRRTeasers.title');
    return { mode: BetslipMode.COMBINED_RR_TEASERS, title };
  }
  if (hasRoundRobin) {
    const title = QVLocalisedString('betSlipContainer.betslipHeader.title.roundRobin');
    return { mode: BetslipMode.ROUND_ROBIN, title };
  }
  // Round robins are ruled out by now, so the teaser flag alone decides between a page and
  // undefined.
  if (!hasTeaser) return undefined;
  const title = QVLocalisedString('betSlipContainer.betslipHeader.title.teasers');
  return { mode: BetslipMode.TEASERS, title };
}

/** The way to the other bets that the selections can make. The page opens with its mode. */
export function NavigateToBetTypeCell() {
  const dispatch = useStoreDispatch();
  const page = getBetTypePage(useStateSelector(getShowRoundRobin), useStateSelector(getShowTeaser));
  // Stands after the selectors, since hooks must run in the same order whether or not there is a
  // page.
  if (!page) return null;
  return (
    <>
      <RowDivider fullWidth />
      <Touchable
        direction="row"
        minHeight={44}
        paddingX="screenEdge"
        alignChildren="center"
        contentDistribution="space-between"
        accessibilityRole="link"
        onInteraction={() => dispatch(betslipActions.updateMode(page.mode))}
      >
        <Text fontVariation="bold" color="link">
          {page.title}
        </Text>
        <LinkArrow />
      </Touchable>
    </>
  );
}
