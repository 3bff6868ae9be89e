import { memo } from 'react';
import { shallowEqual } from 'react-redux';
import { StyleSheet, View } from 'react-native';
import { OddsButton } from '../oddsButton/OddsButton';
import { ODDS_BUTTON_DEFAULT_HEIGHT, ODDS_BUTTON_DEFAULT_WIDTH } from '../oddsButton/oddsButtonSizes';
import type { ButtonWidth } from '../oddsButton/oddsButtonSchema';
import { GRID_GAP } from './gridMeasures';
import type { GridButton, GridPressHandler, GridRows } from './oddsButtonGridSchema';

interface OddsButtonGridProps {
  oddsButtonList: GridRows;
  onOddsButtonPress: GridPressHandler;
  buttonWidth?: ButtonWidth;
  /** The buttons of a row share its width. */
  fixedColumns?: boolean;
}

/** The selections of a market: a row for each runner or line, a column for each outcome. */
export function OddsButtonGrid({
  oddsButtonList,
  onOddsButtonPress,
  buttonWidth = ODDS_BUTTON_DEFAULT_WIDTH,
  fixedColumns = false,
}: OddsButtonGridProps) {
  return (
    <View style={styles.rows}>
      {oddsButtonList.map((row, rowIndex) => (
        <View key={rowIndex} style={styles.row}>
          {row?.map((button, column) => (
            <GridCell
              key={column}
              button={button}
              buttonWidth={fixedColumns ? 'full' : buttonWidth}
              onPress={onOddsButtonPress}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

interface GridCellProps {
  button: GridButton;
  buttonWidth: ButtonWidth;
  onPress: GridPressHandler;
}

/** A push of prices makes every record of the grid anew: only the buttons that differ are drawn again. */
const GridCell = memo(
  function GridCell({ button, buttonWidth, onPress }: GridCellProps) {
    // A runner that has no selection in this column.
    if (button.selectionId === undefined && !button.odds) {
      return <View style={[styles.blank, buttonWidth === 'full' ? styles.shared : { width: buttonWidth }]} />;
    }
    // The same handler for each price: a new one would have the whole button drawn again.
    const { marketId, selectionId, variant } = button;
    return (
      <OddsButton {...button} buttonWidth={buttonWidth} onPress={() => onPress({ marketId, selectionId, variant })} />
    );
  },
  (last, next) =>
    last.onPress === next.onPress && last.buttonWidth === next.buttonWidth && shallowEqual(last.button, next.button),
);

const styles = StyleSheet.create({
  rows: { gap: GRID_GAP },
  row: { flexDirection: 'row', gap: GRID_GAP },
  blank: { height: ODDS_BUTTON_DEFAULT_HEIGHT },
  shared: { width: '100%', flexShrink: 1 },
});
