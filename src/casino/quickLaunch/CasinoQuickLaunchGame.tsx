/*
 * Takes a customer from the sportsbook into one casino game, through log-in and the check of their
 * location. While it is open the product is set to the casino, and a stranger is asked to log in
 * at once. The content follows the location: a transfer screen while the check runs, a failure
 * page if it goes wrong, and the game once it has been verified. Leaving goes through the
 * transfer, which supplies the banner and the two ways out, one for the game's exit and one for a
 * refused log-in.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { selectHasCasinoLocationErrored, selectIsCasinoLocationVerified } from '#/account/model/geolocationSelectors';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Product } from '#/config/environment/product';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { useSafeInsets } from '#/design-system/sheets/useSafeInsets';
import { Button, type ButtonProps } from '#/design-system/sportsbook/buttons/Button';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { useScreenRouteKey } from '#/navigation/router/screenRoute';
import { useStateSelector } from '#/store/useStateSelector';
import { CasinoGameScreen } from '../game/CasinoGameScreen';
import { useProductWhileOpen } from '../product/useProductWhileOpen';
import { TransferBanner } from '../transfer/TransferBanner';
import { useTransfer } from '../transfer/useTransfer';
import { GradientTransferScreen } from './GradientTransferScreen';
import { useQuickLaunchLog } from './useQuickLaunchLog';

/**
 * Closes the screen with this route key, the one that the button stands in.
 */
function BackButton(look: ButtonProps) {
  const { router } = useDependencies();
  const routeKey = useScreenRouteKey();
  return <Button {...look} onInteraction={() => router.closeScreen(routeKey)} />;
}

/** The customer may not play where they are, or nobody can tell where that is. */
const VerificationFailureCasinoScreen = () => (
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

/** Only customers play: a stranger logs in first. Whoever doesn't want to is back where they came from. */
function useLoginFirst(onRefused: () => void) {
  const { accountManager, store } = useDependencies();
  const { reportLogin, reportLoginCancelled } = useQuickLaunchLog();
  // As an effect event it sees the latest `onRefused` without being a dependency, so a new
  // callback doesn't ask for the log-in a second time.
  const finish = useEffectEvent((hasSession: boolean) => {
    if (hasSession) return reportLogin();
    reportLoginCancelled();
    onRefused();
  });
  // The state is read once from the store instead of being followed: the log-in that this effect
  // starts must not start it again.
  useEffect(() => {
    if (isLoggedIn(store.getState())) return;
    let isOpen = true;
    // A log-in that fails is treated like one that gives no session: the cancellation is reported
    // and the screen closes.
    accountManager
      .getSession('Normal')
      .catch(() => undefined)
      .then((session) => isOpen && finish(session !== undefined));
    // After the screen has gone, a late answer neither logs anything nor closes whatever is open
    // by then.
    return () => void (isOpen = false);
  }, [accountManager, store]);
}

/** Once begun, a game stays: it is only interrupted while the location is checked again. */
function useIsGameOn() {
  // Starts as true for a customer whose location is already verified, who therefore skips the
  // transfer screen.
  const isVerified = useStateSelector(selectIsCasinoLocationVerified);
  const [hasBegun, setHasBegun] = useState(isVerified);
  // Set while drawing, so the game appears without an extra pass through the transfer screen; the
  // check of `hasBegun` prevents a loop. Nothing sets it back, so a later check of the location
  // doesn't unmount the game.
  if (isVerified && !hasBegun) setHasBegun(true);
  return hasBegun;
}

/** One game of the casino, straight from the sportsbook and back to where it was chosen. */
export function CasinoQuickLaunchGame() {
  const { top } = useSafeInsets();
  const { smaller } = useStyleTheme().spacing;
  const isGameOn = useIsGameOn();
  const { banner, isLeaving, leave, close } = useTransfer({ ignoresBackButton: isGameOn });
  useProductWhileOpen(Product.CASINO);
  useLoginFirst(close);
  const hasFailed = useStateSelector(selectHasCasinoLocationErrored);

  // The game comes first: an error in the location after it has begun must not replace it with the
  // failure page.
  function drawContent() {
    if (isGameOn) return <CasinoGameScreen onExitGame={leave} />;
    return hasFailed ? <VerificationFailureCasinoScreen /> : <GradientTransferScreen />;
  }
  // Touches are switched off while the screen is leaving, so a second press can't interfere.
  return (
    <Column fill interactionEnabled={!isLeaving}>
      {drawContent()}
      <TransferBanner transferSettings={banner} customStyles={{ top: top + smaller, left: smaller, right: smaller }} />
    </Column>
  );
}
