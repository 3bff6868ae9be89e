import type { Analytics } from '#/analytics/analyticsTypes';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { EventCategories, EventLabel } from '#/analytics/catalogue/vocabulary';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isNative } from '#/config/platform/platformChecks';
import { HeaderDoneButton, type HeaderDoneButtonProps, type ScreenCloser } from '#/navigation/headers/HeaderDoneButton';

export const createHeaderDoneButtonDepositTopupOnInteraction =
  (navigation: ScreenCloser, analytics: Pick<Analytics, 'log'>) => () => {
    if (isNative) {
      analytics.log(EventNames.BETSLIP_RELOAD_SCREEN_CLOSED, {
        eventCategory: EventCategories.BETSLIP,
        eventLabel: undefined,
        module: EventLabel.DEPOSIT_RELOAD,
      });
    }
    navigation.pop();
  };

type HeaderDoneButtonDepositTopupProps = Pick<
  HeaderDoneButtonProps,
  'navigation' | 'textOverride' | 'accessibilityLabel'
>;

/** Of the deposit screen that the betslip opens. */
export function HeaderDoneButtonDepositTopup(props: HeaderDoneButtonDepositTopupProps) {
  const { analytics } = useDependencies();
  return (
    <HeaderDoneButton
      {...props}
      onInteraction={createHeaderDoneButtonDepositTopupOnInteraction(props.navigation, analytics)}
    />
  );
}
