/*
 * Chooses who draws an odds button and translates one set of props for either side. For the shell,
 * the props become a market record with flags for selected, locked and full width. For the app
 * they are passed on nearly unchanged, with the two ids joined into one key.
 */
import { ComposedOddsButton } from './ComposedOddsButton';
import { getOddsButtonAccessibilityLabel } from './getOddsButtonAccessibilityLabel';
import { MarketSelectionButton } from './MarketSelectionButton';
import { mapOddsButtonPropToMarketType, type MarketRecordSource } from './marketRecord';
import { type OddsButtonDescription, type OddsButtonProps, OddsButtonVariant } from './oddsButtonSchema';

/** The price of one selection, to be pressed: drawn by the app or, with `useNativeRendering`, by the shell. */
export function OddsButton(
  props: OddsButtonProps & OddsButtonDescription & Pick<MarketRecordSource, 'handicapVariant'>,
) {
  // The test id gets its default here, so both forms are found under the same one.
  const { variant, odds, superText, subText, subTextAccessibilityLabel, testId = 'oddsButton' } = props;
  // A press in the shell's view hands over the pressed ids, while the app's button is typed to
  // call its handler without arguments.
  if (props.useNativeRendering) {
    return (
      <MarketSelectionButton
        market={mapOddsButtonPropToMarketType(props)}
        selected={variant === OddsButtonVariant.ACTIVE}
        isLocked={variant === OddsButtonVariant.DISABLED}
        useFullWidth={props.buttonWidth === 'full'}
        useNativePricing={props.useNativePricing ?? false}
        // Where the shell finds the price, its own texts are read.
        accessibilityLabel={
          props.useNativePricing
            ? undefined
            : getOddsButtonAccessibilityLabel(odds, superText, subTextAccessibilityLabel, subText)
        }
        description={props.description}
        testId={testId}
        onPress={props.onPress}
      />
    );
  }
  // The joined key, such as '734.1-42', tells a moved price from a button that was given another
  // selection. Both ids are needed, as the key has to change when either does.
  return (
    <ComposedOddsButton
      selection={`${props.marketId}-${props.selectionId}`}
      superText={superText}
      subText={subText}
      subTextAccessibilityLabel={subTextAccessibilityLabel}
      description={props.description}
      odds={odds}
      oddsChange={props.oddsChange}
      excludeOddsChangeIndicator={props.excludeOddsChangeIndicator}
      variant={variant}
      buttonWidth={props.buttonWidth}
      onPress={props.onPress}
      testId={testId}
    />
  );
}
