/*
 * Heads the legs of a teaser with its league's icon and name and a control for its points. The
 * name comes from the site data by competitionId, whereas the control works on the stored teaser
 * by groupId. A step doesn't change the offer here: it dispatches a direction, and the new index
 * comes back through the store.
 */
import { getTeaserCompetition } from '#/config/staticConfig/siteDataSelectors';
import { Stepper } from '#/content-components/controls/Stepper';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { toIconName } from '#/design-system/sportsbook/icons/iconSets';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getTeaserBet } from '../../model/selectors/teaserSelectors';
import { changeChosenOffsetThunk, TeaserOffsetDirection } from './teaserActions';

/** By how many points the lines of a teaser move. */
function SpreadStepper({ groupId }: { groupId: number }) {
  const dispatch = useStoreDispatch();
  const { offers = [], chosenOfferIndex } = useStateSelector((state) => getTeaserBet(state, groupId));
  // This return has to stay below the hooks, which React needs in the same order on each render.
  if (chosenOfferIndex === undefined) return null;
  const copy = 'betSlipContainer.teasers';
  // The stepper works on texts, so the offers' order is what links a text back to its offer. An
  // offer without an offset reads as 0 points.
  const values = offers.map(({ offset = 0 }) => QVLocalisedString(`${copy}.points`, { points: offset }));
  function step(value: string) {
    const { UP, DOWN } = TeaserOffsetDirection;
    // The thunk takes a direction and not an index, so the place of the new text is compared with
    // the current one: from index 2, the text at index 1 gives DOWN. The fallback to 0 satisfies
    // the compiler, which drops the earlier check inside a hoisted function.
    const direction = values.indexOf(value) > (chosenOfferIndex ?? 0) ? UP : DOWN;
    dispatch(changeChosenOffsetThunk({ groupId, direction }));
  }
  // A changed key makes React mount a new stepper, which then begins from the current startIndex.
  return (
    <Stepper
      // Other offers come with another price.
      key={values.join()}
      values={values}
      startIndex={chosenOfferIndex}
      accessibilityLabels={{
        minusButton: QVLocalisedString(`${copy}.fewerPoints`),
        plusButton: QVLocalisedString(`${copy}.morePoints`),
      }}
      onChange={step}
    />
  );
}

/** The league that a teaser is about, and the points that it gives. */
export function TeaserLeagueHeader({ groupId, competitionId }: { groupId: number; competitionId?: string }) {
  // An unknown competition leaves the name and icon out, while the row keeps its minimum height
  // and the icon's column its width.
  const { name, iconId } = useStateSelector((state) => getTeaserCompetition(state, competitionId)) ?? {};
  return (
    <Row
      minHeight={52}
      alignChildren="center"
      paddingRight="screenEdge"
      paddingY="siblingSpace"
      backgroundColor="plain"
      borderTopWidth={1}
      borderBottomWidth={1}
      borderColor="internal"
    >
      <Row width={49} contentPosition="center">
        {iconId ? <Icon name={toIconName(iconId)} size={25} fill="copy" /> : null}
      </Row>
      <Text fill fontSize="subheading" fontVariation="bold" accessibilityRole="header" marginRight="small">
        {name}
      </Text>
      <SpreadStepper groupId={groupId} />
    </Row>
  );
}
