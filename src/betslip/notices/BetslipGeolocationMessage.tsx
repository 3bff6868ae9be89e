/*
 * Shows logged-in customers a button and a short text about the location plugin, and renders
 * nothing for visitors. A press turns the plugin address from the store into a download address,
 * builds a dialog around it and dispatches that as an alert. The component itself starts no
 * download and keeps no state.
 */
import { buildDownloadDialog } from '#/account/geolocation/dialogs/buildDownloadDialog';
import { generateValidPluginUrl } from '#/account/geolocation/generateValidPluginUrl';
import { selectGeolocationPluginURL } from '#/account/model/geolocationSelectors';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { alertActions } from '#/navigation/model/alertSlice';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';

/** Without the browser's location plugin no bet can be placed; here the customer gets it. */
export function BetslipGeolocationMessage() {
  const dispatch = useStoreDispatch();
  const isCustomer = useStateSelector(isLoggedIn);
  // Read before the early return below, because hooks have to run in the same order on each
  // render, also when a log-in changes `isCustomer`. The address is only made into a download
  // address on a press, so rendering doesn't depend on its being usable.
  const url = useStateSelector(selectGeolocationPluginURL);
  if (!isCustomer) return null;
  return (
    <Column backgroundColor="content" paddingX="screenEdge" paddingBottom="small">
      <Touchable
        direction="row"
        minHeight={44}
        alignChildren="center"
        gap="siblingSpace"
        accessibilityRole="button"
        accessibilityLabel={QVLocalisedString('geoComply.pluginNotDetected.buttonLabel')}
        onInteraction={() => dispatch(alertActions.showAlert(buildDownloadDialog(generateValidPluginUrl(url))))}
      >
        <Icon name="information" size={17} fill="link" />
        <Text fontVariation="bold" color="link">
          {QVLocalisedString('geoComply.pluginNotDetected.title')}
        </Text>
      </Touchable>
      <Text fontSize="smallcopy">{QVLocalisedString('geoComply.pluginNotDetected.body')}</Text>
    </Column>
  );
}
