/*
 * Shows an empty page saying that the location couldn't be verified for the casino, with one
 * button that closes the screen. The page hands its look to that button, which adds the action.
 */
import { Button, type ButtonProps } from '#/design-system/sportsbook/buttons/Button';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { useScreenRouteKey } from '#/navigation/router/screenRoute';

function BackButton(look: ButtonProps) {
  const { router } = useDependencies();
  // The key is taken while drawing, because a hook can't be called in the press handler.
  const routeKey = useScreenRouteKey();
  return <Button {...look} onInteraction={() => router.closeScreen(routeKey)} />;
}

/** The customer may not play where they are, or nobody can tell where that is. */
export const VerificationFailureCasinoScreen = () => (
  <QVScreenBase hideGeoComply>
    <QVScreenBaseBody>
      <ScreenEmptyState
        titleCopy="geoComply.errorModal.notVerified.title"
        subtitleCopy="geoComply.errorModal.notVerified.productNotVerified.casino"
        buttonCopy="casino.emptyState.button"
        CustomButtonComponent={BackButton}
      />
    </QVScreenBaseBody>
  </QVScreenBase>
);
