/*
 * Draws the betting prices, grids of them and lists of runners that the app would otherwise get
 * from native views. A grid turns each entry of its rows into one button, and the button asks
 * useKnown whether to show what the app passed in or the live price held by the shell. Presses go
 * back in the shape of native events, with the data under nativeEvent, so the app's handlers can
 * read them as they would on a phone. The grid and the runner list share one set of styles.
 */
import {
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  useColorScheme,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { prefixNumberWithSign } from '#/config/text/handicaps';
import type { HandicapVariant, SelectionPressEvent } from '#/content-components/oddsButton/marketRecord';
import type { NativeOddsButton } from '#/content-components/oddsButton/MarketSelectionButton';
import type { RunnerDetails } from '#/content-components/marketDetails/runnerDetails';
import type { NativePricing } from '../../modules/nativePricing.ts';
import { useValue } from '../useValue.ts';

/** The app names its native views for the screen reader itself, but for the prices that it doesn't know. */
const hidden = { 'aria-hidden': true, tabIndex: -1, accessible: false } as const;

/**
 * Any other value of oddsChange finds nothing here, and the price then stands without an arrow.
 */
const arrows: Partial<Record<string, string>> = { INCREASE: ' ▲', DECREASE: ' ▼' };

const useInk = () => (useColorScheme() === 'dark' ? '#E8EEF0' : '#212C2F');

/**
 * Without onPress the button is drawn but disabled, just as a locked one is.
 */
interface OddsButtonProps extends NativeOddsButton {
  onPress?(event: SelectionPressEvent): void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Used where window.phone isn't set, so that useKnown can call its hook in any case. It is one
 * object for all buttons, so its value stays the same from one drawing to the next.
 */
const noPrices = new BehaviorSubject<NativePricing['value']>({});

/**
 * Writes the shell's numeric handicap as text: 2.5 becomes "O 2.5" for OVER and "U 2.5" for UNDER.
 * A variant without an entry leaves the app's own handicap in place.
 */
const lines: Partial<Record<HandicapVariant, (handicap: number) => string>> = {
  OVER: (handicap) => `O ${handicap}`,
  UNDER: (handicap) => `U ${handicap}`,
  SIGNED: prefixNumberWithSign,
};

/** What the app says of a selection or, with native pricing, what the shell knows of it. */
function useKnown({ market, isLocked, useNativePricing }: Omit<NativeOddsButton, 'selected'>) {
  // Hooks must run in the same order on every drawing, so this comes before the early return.
  // Buttons without native pricing therefore subscribe, too.
  const prices = useValue(window.phone?.shell.nativePricing ?? noPrices);
  if (!useNativePricing) return { ...market, isLocked };
  // The key joins both ids: market 12 and selection 7 are looked up as "12-7".
  const found = prices[`${market.marketId}-${market.selectionId}`];
  // A missing handicap, or one of 0, gives no line here, and the app's handicap is shown instead.
  const line = found?.handicap && lines[market.handicapVariant]?.(found.handicap);
  // With native pricing the app's own isLocked counts for nothing: the button is locked until a
  // price is found.
  return { ...market, handicap: line || market.handicap, priceUpdate: found, isLocked: !found?.price };
}

/** A price as the shell draws it. */
export function MarketSelectionButton({ selected, onPress, style, ...button }: OddsButtonProps) {
  const pageInk = useInk();
  const ink = { color: selected ? '#FFFFFF' : pageInk };
  const { marketId, selectionId, handicap, priceUpdate, subText, isLocked } = useKnown(button);
  // An entry without a selection still takes up its cell, so the buttons after it stay in their
  // columns.
  if (!selectionId) return <View style={style} />;
  // The second aria-hidden must follow the spread to override it: only prices that come from the
  // shell are left for the screen reader.
  return (
    <Pressable
      {...hidden}
      aria-hidden={!button.useNativePricing}
      disabled={isLocked || !onPress}
      onPress={() => onPress?.({ nativeEvent: { marketId, selectionId } })}
      style={[styles.button, selected && styles.selected, style]}
    >
      {isLocked ? (
        <Text style={[styles.small, ink]}>Locked</Text>
      ) : (
        <>
          {handicap && <Text style={[styles.small, ink]}>{handicap}</Text>}
          <Text style={[styles.price, ink]}>
            {priceUpdate ? `${priceUpdate.price}${arrows[priceUpdate.oddsChange] ?? ''}` : '–'}
          </Text>
          {subText && <Text style={[styles.small, ink]}>{subText}</Text>}
        </>
      )}
    </Pressable>
  );
}

interface SelectionGridProps extends Pick<OddsButtonProps, 'onPress' | 'style'> {
  /**
   * A row may be undefined. It is drawn without buttons, and the rows after it keep their index.
   */
  oddsButtonList: readonly (readonly NativeOddsButton[] | undefined)[];
  headerLabels?: readonly string[];
  useFullWidth?: boolean;
}

export function MarketSelectionGrid({
  oddsButtonList,
  headerLabels,
  useFullWidth,
  onPress,
  style,
}: SelectionGridProps) {
  const ink = { color: useInk() };
  // Labels and buttons take the same cell style, which keeps them in line. Fixed cells are 60
  // wide, so three columns with their gaps need 3 × 60 + 2 × 4 = 188; shared cells divide the
  // width there is.
  const cell = useFullWidth ? styles.sharedCell : styles.cell;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={style} contentContainerStyle={styles.grid}>
      <View style={styles.rows}>
        {headerLabels && headerLabels.length > 0 && (
          <View style={[styles.row, styles.labels, styles.labelRow]}>
            {headerLabels.map((label) => (
              <Text key={label} numberOfLines={1} style={[styles.small, styles.label, cell, ink]}>
                {label}
              </Text>
            ))}
          </View>
        )}
        {oddsButtonList.map((row, rowIndex) => (
          <View key={rowIndex} style={styles.row}>
            {row?.map((button, column) => (
              <MarketSelectionButton key={column} {...button} onPress={onPress} style={[styles.height, cell]} />
            ))}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

interface RunnerListProps {
  runnerDetailsList: readonly RunnerDetails[];
  marketBlurbText?: string;
  onMarketBlurbPress?(): void;
  /**
   * The index is the runner's place in runnerDetailsList, so the handler has to look it up in that
   * same list.
   */
  onRunnerPress(event: { nativeEvent: { index: number } }): void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The key of a runner includes its index, so two runners with the same label stay apart.
 */
export function RunnerList({
  runnerDetailsList,
  marketBlurbText,
  onMarketBlurbPress,
  onRunnerPress,
  style,
}: RunnerListProps) {
  const ink = { color: useInk() };
  return (
    <View style={style}>
      {marketBlurbText && (
        <Text numberOfLines={1} onPress={onMarketBlurbPress} style={[styles.small, styles.labels, ink]}>
          {marketBlurbText}
        </Text>
      )}
      {runnerDetailsList.map(({ marketLabelProps: { label, subText }, isCompact }, index) => (
        <Pressable
          key={`${label}-${index}`}
          role="button"
          onPress={() => onRunnerPress({ nativeEvent: { index } })}
          style={[styles.runner, isCompact ? styles.compact : styles.height]}
        >
          <Text numberOfLines={1} style={ink}>
            {label}
          </Text>
          {subText && <Text style={[styles.small, ink]}>{subText}</Text>}
        </Pressable>
      ))}
    </View>
  );
}

/**
 * Heights here depend on each other. A grid row of 44 and its gap of 4 repeat every 48, as does a
 * runner of 44 with its margin of 4. The label row's margin of -4 cancels the gap below it, so the
 * first prices start at 16 and not at 20.
 */
const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderColor: '#69777B', borderRadius: 4 },
  selected: { backgroundColor: '#087988' },
  small: { fontSize: 10, lineHeight: 12 },
  price: { fontSize: 13, fontWeight: '700' },
  grid: { flexGrow: 1 },
  rows: { flex: 1, gap: 4 },
  row: { flexDirection: 'row', gap: 4 },
  labels: { height: 16 },
  labelRow: { marginBottom: -4 },
  label: { textAlign: 'center' },
  cell: { width: 60 },
  sharedCell: { flex: 1 },
  height: { height: 44 },
  runner: { justifyContent: 'center', marginTop: 4 },
  compact: { height: 32, marginTop: 2 },
});
