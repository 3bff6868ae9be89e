/*
 * Draws a scrolling row of pills, one for all sports and one for each entry of the sports list,
 * and keeps the choice in the hub's store state. A press logs the choice and then dispatches it.
 * Which pill is active is read back from the store, so the component holds no state of its own.
 */
import { EventNames, ModuleNames } from '#/analytics';
import { Pill } from '#/content-components/pills/Pill';
import { ScrollList } from '#/content-components/scrollList/ScrollList';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { Box } from '#/design-system/talvora';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { parlayHubActions } from '../model/parlayHubSlice';

const sports = [
  ['americanFootball', EventTypeId.AMERICAN_FOOTBALL],
  ['basketball', EventTypeId.BASKETBALL],
  ['baseball', EventTypeId.BASEBALL],
  ['iceHockey', EventTypeId.ICE_HOCKEY],
  ['football', EventTypeId.FOOTBALL],
  ['tennis', EventTypeId.TENNIS],
] as const;

/** The sport whose parlays the hub shows. */
export function SportFilter() {
  const { analytics } = useDependencies();
  const dispatch = useStoreDispatch();
  // Undefined while all sports are shown. The first choice has the same id, so its pill is active
  // without a special case.
  const selected = useStateSelector(({ parlayHub }) => parlayHub.selectedSportsFilter);
  const { defaultOption, options } = QVLocalisedString('parlayHubFilters.sports');
  // The ids become text because the store keeps the sport as text and the pills compare with
  // strict equality.
  const choices = [
    { label: defaultOption, id: undefined },
    ...sports.map(([name, id]) => ({ label: options[name], id: String(id) })),
  ];
  function choose(id: string | undefined) {
    // Analytics gets the word all where the store gets undefined.
    const payload = { module: ModuleNames.PARLAY_HUB, filterValue: id ?? 'all' };
    analytics.log(EventNames.PARLAY_HUB_FILTER_APPLIED, payload);
    dispatch(parlayHubActions.changeSportsFilter(id));
  }
  // The choices are one longer than the sports, so the index that equals sports.length is the last
  // pill, which gets the wide right margin.
  return (
    <Box bg="backgroundSurface" py="space3">
      <ScrollList
        data={choices}
        dataRenderer={({ label, id }, index) => (
          <Box key={label} ml={index === 0 ? 'space4' : 'space2'} mr={index === sports.length ? 'space4' : 'space0'}>
            <Pill label={label} isActive={id === selected} onPress={() => choose(id)} />
          </Box>
        )}
      />
    </Box>
  );
}
