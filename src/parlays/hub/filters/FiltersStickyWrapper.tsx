/*
 * Lays out the hub's filters in one row that scrolls sideways, and joins each of them to the
 * store. Until filter options have arrived, skeletons stand in the same places, so the row has
 * equally many boxes before and after. Each filter gets its options, its present value from the
 * store and a callback that dispatches the new value; HubFilter does the matching and the display.
 * The bet type filter is there only on the popular tab.
 */
import { SkeletonAnimatableView } from '#/design-system/shared/progress/SkeletonAnimatableView';
import { SkeletonBar } from '#/design-system/shared/progress/SkeletonBar';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { DEFAULT_OPTION_ID, getSelectedCompetitionsFilter, getSelectedTab } from '../../model/parlayHubSelectors';
import { parlayHubActions, TabKeys } from '../../model/parlayHubSlice';
import { listBetTypeOptions, listOddsOptions, listSportOptions, type SportOrCompetition } from './filterOptions';
import { HubFilter } from './HubFilter';

/** Holds a filter's place until its options are known. */
const FilterSkeleton = () => (
  <Column
    fill
    padding="siblingSpace"
    borderWidth={1}
    borderColor="internal"
    borderRadius="default"
    testID="filter-skeleton"
  >
    <SkeletonAnimatableView>
      <Column gap="siblingSpace" paddingY="smaller">
        <SkeletonBar width={20} height={11} />
        <SkeletonBar width={49} height={11} />
      </Column>
    </SkeletonAnimatableView>
  </Column>
);

/** By sport or by competition: one choice takes the place of the other. */
function SportsCompetitionsFilter() {
  // One control serves two store fields, the sport and the competition. They are joined into a
  // single value on the way in and split again in choose.
  const dispatch = useStoreDispatch();
  const sport = useStateSelector(({ parlayHub }) => parlayHub.selectedSportsFilter);
  const competition = useStateSelector(getSelectedCompetitionsFilter);
  // An answer may come without competitions; the list then holds just the sports.
  const competitions = useStateSelector(({ parlayHub }) => parlayHub.filterOptions?.competition) ?? [];
  // The selector gives DEFAULT_OPTION_ID when nothing is stored, so that constant and not
  // undefined means that no competition is chosen.
  const hasCompetition = competition !== DEFAULT_OPTION_ID;

  // Both fields are written on every choice, as a choice names at most one of them and the other
  // must be reset. Tennis sets the sport and puts the competition back to ALL; a competition
  // clears the sport; the choice for all is an empty object and resets both.
  function choose(choice: SportOrCompetition) {
    dispatch(parlayHubActions.changeSportsFilter(choice.sport));
    dispatch(parlayHubActions.changeCompetitionsFilter(choice.competition ?? DEFAULT_OPTION_ID));
  }

  // Members without a choice are left out of the value instead of being set to undefined.
  // HubFilter compares deeply, and there an object with an undefined member differs from an empty
  // one, so the option for all sports would no longer match.
  return (
    <HubFilter
      title={QVLocalisedString('parlayHubFilters.sports.selectorTitle')}
      filterName="sport"
      options={listSportOptions(competitions)}
      value={{ ...(sport && { sport }), ...(hasCompetition && { competition }) }}
      onChange={choose}
    />
  );
}

/** Which parlays the hub shows. All on the next games are of one type. */
export function FiltersStickyWrapper() {
  const dispatch = useStoreDispatch();
  // Tests for the answer as a whole, not for its contents: an answer with an empty competition
  // list also ends the skeletons.
  const isReady = useStateSelector(({ parlayHub }) => parlayHub.filterOptions !== undefined);
  const odds = useStateSelector(({ parlayHub }) => parlayHub.selectedOddsFilter);
  const betTypes = useStateSelector(({ parlayHub }) => parlayHub.selectedBetTypeFilter);
  // Changes only how the odds options read. The stored range is in decimals, so a choice survives
  // a switch of notation.
  const displayOddsType = useStateSelector(getCurrentDisplayOddsType);
  // Leaving the popular tab takes the bet type filter off the screen, but nothing here clears the
  // types chosen in it.
  const hasBetTypes = useStateSelector(getSelectedTab) === TabKeys.POPULAR;
  return (
    <Column backgroundColor="content" shadow={{ orientation: 'down', blur: 4 }} zIndex={1}>
      {/* On a narrow phone the choices are read whole, and scroll. */}
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={{ flexGrow: 1 }}>
        <Row grow gap="siblingSpace" paddingX="screenEdge" paddingY="siblingSpace">
          {isReady ? (
            <>
              <SportsCompetitionsFilter />
              <HubFilter
                title={QVLocalisedString('parlayHubFilters.odds.selectorTitle')}
                filterName="odds"
                options={listOddsOptions(displayOddsType)}
                value={odds}
                onChange={(range) => dispatch(parlayHubActions.changeOddsFilter(range))}
              />
              {hasBetTypes && (
                <HubFilter
                  title={QVLocalisedString('parlayHubFilters.betTypes.selectorTitle')}
                  filterName="betType"
                  options={listBetTypeOptions()}
                  value={betTypes}
                  onChange={(types) => dispatch(parlayHubActions.changeBetTypeFilter(types))}
                />
              )}
            </>
          ) : (
            <>
              <FilterSkeleton />
              <FilterSkeleton />
              {hasBetTypes && <FilterSkeleton />}
            </>
          )}
        </Row>
      </ScrollView>
    </Column>
  );
}
