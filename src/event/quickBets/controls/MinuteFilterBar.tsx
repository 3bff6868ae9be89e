/*
 * Draws a horizontal strip of filter buttons, one of which is marked as selected. It keeps no
 * state: the parent says which index is selected and is told the key of the button that was
 * pressed.
 */
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { QuickBetsFilter } from '#/services/documents/live/quickBets';

/**
 * The buttons are 56 high and centred, which leaves 12 above and 12 below.
 */
const CELL_HEIGHT = 80;

interface FilterButtonProps {
  filter: QuickBetsFilter;
  isSelected: boolean;
  /**
   * The first button alone has a left margin. Between the others the right margin makes the gap,
   * which would otherwise be doubled.
   */
  isFirstItem: boolean;
  /**
   * Gets the key and not the index, so that a choice can still be found when the filters before it
   * go.
   */
  onSelected: (filterKey: string) => void;
}

const FilterButton = ({ filter, isSelected, isFirstItem, onSelected }: FilterButtonProps) => {
  // The time period is optional. Without it the button has a single line, and the accessibility
  // label is the label alone, with no stray space.
  const { key, label, timePeriod } = filter;
  return (
    <Touchable
      width={144}
      height={56}
      contentPosition="center"
      paddingX="siblingSpace"
      marginLeft={isFirstItem ? 'small' : 0}
      marginRight="small"
      borderRadius={4}
      borderWidth={1}
      borderColor={isSelected ? 'primary' : 'default'}
      backgroundColor={isSelected ? 'cardHighlight' : undefined}
      accessibilityRole="button"
      accessibilityLabel={[timePeriod, label].filter(Boolean).join(' ')}
      accessibilityState={{ selected: isSelected }}
      onInteraction={() => onSelected(key)}
    >
      {timePeriod ? (
        <Text numberOfLines={1} textAlign="left">
          {timePeriod}
        </Text>
      ) : null}
      <Text numberOfLines={1} fontSize="subheading" fontVariation="bold" textAlign="left">
        {label}
      </Text>
    </Touchable>
  );
};

interface MinuteFilterBarProps {
  filters: readonly QuickBetsFilter[];
  /**
   * Counts within filters as given here. An index outside that range leaves all buttons
   * unselected.
   */
  selectedIndex: number;
  onSelectedFilter: (filterKey: string) => void;
}

/** The parts of the game to which the markets of a tab belong. */
export const MinuteFilterBar = ({ filters, selectedIndex, onSelectedFilter }: MinuteFilterBarProps) => (
  <Box backgroundColor="content">
    <ScrollView horizontal showsHorizontalScrollIndicator={false}>
      <Row>
        {filters.map((filter, index) => (
          <Column key={filter.key} height={CELL_HEIGHT} contentPosition="center">
            <FilterButton
              filter={filter}
              isSelected={index === selectedIndex}
              isFirstItem={index === 0}
              onSelected={onSelectedFilter}
            />
          </Column>
        ))}
      </Row>
    </ScrollView>
  </Box>
);
