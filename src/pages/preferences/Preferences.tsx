/*
 * Puts the preference sections on one scrolling screen, or, when nobody is logged in, an empty
 * state with a button to the login route. `DisplayOdds`, `Appearance` and `FloatingButtonToggle`
 * take no props and see to their own state, so they can be moved without touching each other.
 */
import { AcceptOddsChanges } from '#/betslip/notices/AcceptOddsChanges';
import { RouteNames } from '#/config/routes/routeNames';
import { isLoggedOut } from '#/config/session/sessionSelectors';
import { RowDivider } from '#/design-system/shared/page/RowDivider';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { useStateSelector } from '#/store/useStateSelector';
import { Appearance } from './Appearance';
import { DisplayOdds } from './DisplayOdds';
import { FloatingButtonToggle } from './FloatingButtonToggle';

/** How the customer wants the app. */
export default function Preferences() {
  // Subscribed to the store, so logging in or out swaps the content in place.
  const hasNobody = useStateSelector(isLoggedOut);
  // `ScreenEmptyState` is given translation keys, whereas `AcceptOddsChanges` is given a text that
  // is already translated.
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
        {hasNobody ? (
          <ScreenEmptyState
            titleCopy="preferences.loggedOut.title"
            subtitleCopy="preferences.loggedOut.subtitle"
            buttonCopy="account.emptyState.button"
            buttonRouteName={RouteNames.LOGIN}
          />
        ) : (
          <ScrollView>
            <Column gap="siblingSpace">
              <Column backgroundColor="content">
                <AcceptOddsChanges title={QVLocalisedString('preferences.oddsChange.title')} hideOddsChangeBar />
                <RowDivider />
                <DisplayOdds />
              </Column>
              <Appearance />
              <FloatingButtonToggle />
            </Column>
          </ScrollView>
        )}
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
