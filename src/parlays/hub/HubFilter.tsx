import { dequal } from 'dequal';
import { EventCategories, EventNames, ModuleNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Select } from '#/design-system/shared/selection/Select';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';
import type { FilterOption } from './filterOptions';

interface HubFilterProps<Value> {
  title: string;
  /** As analytics calls it. */
  filterName: 'sport' | 'odds' | 'betType';
  options: readonly FilterOption<Value>[];
  value: Value;
  onChange(value: Value): void;
}

/** One filter above the hub's parlays: what it is about, and the present choice. */
export function HubFilter<Value>({ title, filterName, options, value, onChange }: HubFilterProps<Value>) {
  const { analytics } = useDependencies();
  const tabActive = useStateSelector(
    ({ parlayHub: { screenState } }) =>
      screenState.tabs?.tabRecords.find(({ id }) => id === screenState.selectedTab)?.title,
  );
  const chosen = options.find((option) => dequal(option.value, value)) ?? options[0];
  const log = (event: 'OPENED' | 'CANCELLED' | 'APPLIED', filterValue?: string) =>
    analytics.log(EventNames[`PARLAY_HUB_FILTER_${event}`], {
      eventCategory: EventCategories.SPORTSBOOK,
      eventLabel: filterName,
      module: ModuleNames.FILTER_RIBBON,
      tabActive,
      filterName,
      ...(filterValue && { filterValue }),
    });
  function choose(id: string) {
    const option = options.find((candidate) => candidate.id === id);
    if (!option) return;
    onChange(option.value);
    log('APPLIED', option.text);
  }
  return (
    <Column fill padding="siblingSpace" borderWidth={1} borderColor="internal" borderRadius="default">
      <Text fontSize="subtitle" fontVariation="condensed" color="subCopy">
        {title}
      </Text>
      <Select
        title={title}
        options={options}
        activeOptionId={chosen?.id}
        activeOptionTitle={chosen?.text}
        selectionPress={choose}
        openAnalytic={() => log('OPENED')}
        selectionCancelledAnalytic={() => log('CANCELLED')}
        textStyleProps={{ numberOfLines: 1, shrink: true }}
        toggleButtonStyleProps={{ minHeight: 24, accessibilityLabel: `${title}: ${chosen?.text}` }}
        arrowSize={12}
      />
    </Column>
  );
}
