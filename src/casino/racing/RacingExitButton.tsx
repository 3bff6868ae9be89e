/*
 * Draws the header button that leaves the racing pages, logging the exit before it pops the
 * screen. The same text is shown and read out by screen readers.
 */
import { EventCategories, EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HeaderDoneButton, type ScreenCloser } from '#/navigation/headers/HeaderDoneButton';

/** The way back from the racing product, whatever its pages show. */
export function RacingExitButton({ navigation }: { navigation: ScreenCloser }) {
  const { analytics } = useDependencies();
  const text = QVLocalisedString('racing.header.backButtonText');
  // Replaces the button's own press action, so the pop has to happen here.
  function leave() {
    analytics.log(EventNames.RACING_XSELL_CLOSED, { eventCategory: EventCategories.SPORTSBOOK });
    navigation.pop();
  }
  return (
    <HeaderDoneButton navigation={navigation} textOverride={text} accessibilityLabel={text} onInteraction={leave} />
  );
}
