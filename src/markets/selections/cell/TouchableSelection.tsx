import { StyleSheet, Text } from 'react-native';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { hapticFeedback } from '#/shell/device/haptics';
import type { ShownPrice } from '#/content-components/oddsButton/priceMovement';
import { usePressAsTouched } from '#/design-system/accessibility/usePressAsTouched';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { formatHandicap, runnerNameHasHandicap } from '#/config/text/handicaps';
import { scaleText } from '#/config/theme/textScale';
import { SelectionType } from '../addToBetslipHelper';
import { addToBetslipThunk } from '../addToBetslipThunk';
import { useSelectedLook } from '../useSelectedLook';
import { ShownPriceMark } from './OddsChangeMark';
import { buildHandicapString, getSelectionTouchableStyles } from './selectionFrame';
import { appendToTeamAndMarketAccessibilityLabel, createTeamAndMarketLabel } from './selectionLabels';
import type { RenderedSelection } from './selectionTypes';

function usePress(props: RenderedSelection, isSelected: boolean, show: (isSelected: boolean) => void) {
  const dispatch = useStoreDispatch();
  const { marketId, selectionId = 0, runners, module = 'coupon' } = props;
  const { statsAnalyticsStatus, selectionSourceId, position } = props;
  return () => {
    const [single, several] = isSelected
      ? [SelectionType.REMOVE_SELECTION, SelectionType.REMOVE_MULTIPLE_SELECTIONS]
      : [SelectionType.ADD_SINGLE_SELECTION, SelectionType.ADD_MULTIPLE_SELECTIONS];
    show(!isSelected);
    dispatch(
      addToBetslipThunk({
        selections: runners ?? [{ marketId, selectionId }],
        selectionType: runners ? several : single,
        analyticsModule: module,
        eventLabel: statsAnalyticsStatus,
        selectionSourceId,
        position,
        onError: () => show(isSelected),
      }),
    );
    hapticFeedback('impactLight');
  };
}

function describe(props: RenderedSelection, isSelected: boolean): string {
  const { activeAccessibilityLabel, runnerNameLabel = '', marketNameLabel, overUnder, handicap, price } = props;
  // The side of a total is told with its line.
  const isNamedByLine = Boolean(marketNameLabel && overUnder) && runnerNameLabel.toLowerCase() === overUnder;
  const label =
    activeAccessibilityLabel ?? createTeamAndMarketLabel(isNamedByLine ? '' : runnerNameLabel, marketNameLabel);
  return appendToTeamAndMarketAccessibilityLabel(
    label,
    overUnder,
    formatHandicap(handicap, Boolean(overUnder)),
    price,
    isSelected,
  );
}

interface TouchableSelectionProps extends RenderedSelection {
  shownPrice: ShownPrice;
}

export function TouchableSelection({ shownPrice, ...props }: TouchableSelectionProps) {
  const { price, handicap, overUnder, isHighlighted = false, startComponent, selectionName } = props;
  const { selectionNameFontSize = 'smallcopy', centeredDisplay } = props;
  const { marginX, marginRight, marginBottom, height = '100%' } = props;
  const { textColors, fontFamily, fontSizes } = useStyleTheme();
  const font = { fontFamily: fontFamily.copy.default };
  const [isSelected, show] = useSelectedLook(isHighlighted);
  const { onPress, onPressIn, onPressOut } = usePressAsTouched({ onPress: usePress(props, isSelected, show) });
  const isInline = props.inlineBlock || props.inlineRow;
  const nameSize = fontSizes[selectionNameFontSize];
  const color = isSelected ? textColors.cardTitleDarkBackground : textColors.copy;
  return (
    <Touchable
      {...getSelectionTouchableStyles({ ...props, direction: 'column' })}
      onInteraction={onPress ?? undefined}
      onInteractionIn={onPressIn}
      onInteractionOut={onPressOut}
      accessibilityRole="button"
      accessibilityLabel={describe(props, isSelected)}
      accessibilityState={{ selected: isSelected }}
      width="100%"
      height={height}
      {...{ marginX, marginRight, marginBottom }}
      borderWidth={1}
      borderRadius={4}
      borderColor={isSelected ? 'primary' : 'selections'}
      backgroundColor={isSelected ? 'primary' : 'accent'}
    >
      {startComponent}
      {selectionName ? (
        <Text
          style={[
            styles.name,
            scaleText({ fontSize: nameSize, lineHeight: nameSize + 3 }, centeredDisplay ? MAX_PRICE_SCALE : undefined),
            (centeredDisplay || !isInline) && styles.centred,
            font,
            { color },
          ]}
          numberOfLines={2}
          allowFontScaling={false}
        >
          {selectionName}
        </Text>
      ) : null}
      {handicap && !runnerNameHasHandicap(selectionName ?? '') ? (
        <Text
          style={[styles.handicap, { color, fontFamily: fontFamily.copy.condensed }]}
          numberOfLines={1}
          allowFontScaling={false}
        >
          {buildHandicapString(handicap, overUnder)}
        </Text>
      ) : null}
      <Text
        style={[styles.price, props.inlineRow && styles.atEnd, font, { color: isSelected ? color : textColors.link }]}
        numberOfLines={1}
        adjustsFontSizeToFit
        allowFontScaling={false}
      >
        {price}
      </Text>
      <ShownPriceMark shown={shownPrice} />
    </Touchable>
  );
}

/** The longest prices fill their column. */
const MAX_PRICE_SCALE = 1.15;

const styles = StyleSheet.create({
  name: { flexShrink: 1, minWidth: 0 },
  centred: { textAlign: 'center' },
  handicap: scaleText({ fontSize: 12, lineHeight: 15 }, MAX_PRICE_SCALE),
  atEnd: { marginLeft: 'auto', paddingLeft: 4 },
  price: scaleText({ fontSize: 14, lineHeight: 18, fontWeight: '700', flexShrink: 0 }, MAX_PRICE_SCALE),
});
