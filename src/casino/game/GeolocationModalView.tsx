import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Modal } from '#/design-system/sheets/modal/Modal';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useScreenRouteKey } from '#/navigation/router/screenRoute';

/** Keeps the customer from playing while their location is renewed. */
export function GeolocationModalView() {
  const { router } = useDependencies();
  const routeKey = useScreenRouteKey();
  function returnToLobby() {
    // A game that began outside the lobby would go on below it.
    router.closeScreen(routeKey);
    router.router.navigate(RouteNames.CASINO);
  }
  return (
    <Modal isVisible disableNativeModal fullWidth={false} animateFromBottom={false}>
      <Column
        alignChildren="center"
        padding="large"
        gap="base"
        backgroundColor="modal"
        borderRadius="default"
        aria-live="polite"
      >
        <Icon name="locationPin" width={32} height={32} />
        <Text textAlign="center" color="heading" fontSize="title" fontVariation="bold">
          {QVLocalisedString('casino.geocomplyProgressView.title')}
        </Text>
        <Text textAlign="center">{QVLocalisedString('casino.geocomplyProgressView.body')}</Text>
        <ProgressView />
        <Touchable accessibilityRole="button" minHeight={44} contentPosition="center" onInteraction={returnToLobby}>
          <Text textAlign="center" color="error" fontSize="subheading">
            {QVLocalisedString('casino.geocomplyProgressView.dismissAndReturn')}
          </Text>
        </Touchable>
      </Column>
    </Modal>
  );
}
