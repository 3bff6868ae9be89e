import { Row } from '#/design-system/sportsbook/layout/Row';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { parlayHubActions, TabKeys } from '../model/parlayHubSlice';
import { listBetTypeOptions, listOddsOptions, listSportOptions } from './filterOptions';
import { HubFilter } from './HubFilter';

/** Which parlays the hub shows. All on the next games are of one type. */
export function FilterRibbon() {
  const dispatch = useStoreDispatch();
  const hub = useStateSelector(({ parlayHub }) => parlayHub);
  const displayOddsType = useStateSelector(getCurrentDisplayOddsType);
  const { changeBetTypeFilter, changeOddsFilter, changeSportsFilter } = parlayHubActions;
  return (
    <Row gap="siblingSpace" paddingX="screenEdge" paddingY="siblingSpace" backgroundColor="content">
      <HubFilter
        title={QVLocalisedString('parlayHubFilters.sports.selectorTitle')}
        filterName="sport"
        options={listSportOptions()}
        value={hub.selectedSportsFilter}
        onChange={(sport) => dispatch(changeSportsFilter(sport))}
      />
      <HubFilter
        title={QVLocalisedString('parlayHubFilters.odds.selectorTitle')}
        filterName="odds"
        options={listOddsOptions(displayOddsType)}
        value={hub.selectedOddsFilter}
        onChange={(odds) => dispatch(changeOddsFilter(odds))}
      />
      {hub.screenState.selectedTab === TabKeys.POPULAR && (
        <HubFilter
          title={QVLocalisedString('parlayHubFilters.betTypes.selectorTitle')}
          filterName="betType"
          options={listBetTypeOptions()}
          value={hub.selectedBetTypeFilter}
          onChange={(types) => dispatch(changeBetTypeFilter(types))}
        />
      )}
    </Row>
  );
}
