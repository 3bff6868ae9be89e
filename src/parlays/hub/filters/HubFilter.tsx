/*
 * Shows one titled filter and turns between the ids that the pickers work with and the typed
 * values that the store keeps. The incoming value is matched to an option for display; a chosen id
 * is looked up again and its value goes to onChange. The same options, callbacks and analytics
 * feed either FilterModal or the older Select, so both report the same events.
 */
import { dequal } from 'dequal';
import { EventCategories, EventNames, ModuleNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { isAndroidDevice } from '#/config/platform/platformChecks';
import { Select } from '#/design-system/shared/selection/Select';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';
import { getSelectedTabTitle } from '../../model/parlayHubSelectors';
import { FilterModal, type FilterAnalytics } from './FilterModal';
import type { FilterOption } from './filterOptions';

/**
 * Value is whatever the store keeps for the filter, such as a range of odds or a list of bet
 * types. Options and value must have the same shape, or the comparison finds no match.
 */
interface HubFilterProps<Value> {
  title: string;
  /** As analytics calls it. */
  filterName: 'sport' | 'odds' | 'betType';
  /**
   * The order matters: the first option is the fallback when none matches.
   */
  options: readonly FilterOption<Value>[];
  value: Value;
  onChange(value: Value): void;
}

/** One filter above the hub's parlays: what it is about, and the present choice. */
export function HubFilter<Value>({ title, filterName, options, value, onChange }: HubFilterProps<Value>) {
  const { analytics, featureFlags } = useDependencies();
  const tabActive = useStateSelector(getSelectedTabTitle);
  // Compared by content, since the options are built anew on each render and their values are
  // never the same objects as those in the store. A range of { fromOdds: 11, toOdds: 21 } finds
  // the option with id 2. If nothing matches, as when a chosen competition is gone from the last
  // answer, the first option is shown while the store keeps its value.
  const chosen = options.find((option) => dequal(option.value, value)) ?? options[0];
  const findOption = (id: string) => options.find((option) => option.id === id);

  // The event's key is put together from its last word, so OPENED logs PARLAY_HUB_FILTER_OPENED.
  // The filterValue member is left out altogether when there is no text to report.
  const log = (event: 'OPENED' | 'CANCELLED' | 'APPLIED', filterValue?: string) =>
    analytics.log(EventNames[`PARLAY_HUB_FILTER_${event}`], {
      eventCategory: EventCategories.SPORTSBOOK,
      eventLabel: filterName,
      module: ModuleNames.FILTER_RIBBON,
      tabActive,
      filterName,
      ...(filterValue && { filterValue }),
    });
  // Fits the log function to the three moments that both pickers report.
  const filterAnalytics: FilterAnalytics = {
    open: () => log('OPENED'),
    close: () => log('CANCELLED'),
    // Logs the text that the customer reads, not the id, which is often just a position such as 1.
    selectionApplied: (id) => log('APPLIED', findOption(id)?.text),
  };

  // An id that belongs to no option is ignored, so onChange only ever gets the value of a listed
  // option.
  function choose(id: string) {
    const option = findOption(id);
    if (option) onChange(option.value);
  }

  // The flag is asked for on Android alone; on other platforms the new design shows whatever the
  // flag says.
  const isNewDesign = !isAndroidDevice || featureFlags.get(Flag.NOKK_PARLAY_HUB_FILTERS_NEW_DESIGN_ANDROID);
  return (
    <Column grow padding="siblingSpace" borderWidth={1} borderColor="internal" borderRadius="default">
      <Text fontSize="subtitle" fontVariation="condensed" textTransform="uppercase" color="subCopy" numberOfLines={1}>
        {title}
      </Text>
      {isNewDesign ? (
        <FilterModal
          title={title}
          options={options}
          selectedFilterId={chosen?.id}
          selectedFilterText={chosen?.text}
          setSelectedFilterId={choose}
          filterAnalytics={filterAnalytics}
        />
      ) : (
        <Select
          title={title}
          options={options}
          activeOptionId={chosen?.id}
          activeOptionTitle={chosen?.text}
          selectionPress={choose}
          openAnalytic={filterAnalytics.open}
          selectionAppliedAnalytic={filterAnalytics.selectionApplied}
          selectionCancelledAnalytic={filterAnalytics.close}
          textStyleProps={{ numberOfLines: 1, shrink: true }}
          toggleButtonStyleProps={{
            minHeight: 24,
            marginBottom: 'smallest',
            accessibilityLabel: `${title}: ${chosen?.text}`,
          }}
        />
      )}
    </Column>
  );
}
