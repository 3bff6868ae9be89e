/*
 * Shows the chosen game when the experiment exists, the customer is logged in and the app is
 * native; otherwise it shows the page for an unknown casino address. The game reads its launcher
 * address from the route.
 */
import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isNative } from '#/config/platform/platformChecks';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { useStateSelector } from '#/store/useStateSelector';
import { NoSuchCasinoPage } from '../entrance/NoSuchCasinoPage';
import { CasinoQuickLaunchGame } from './CasinoQuickLaunchGame';

/** A game that was chosen in the floating hub, for those who have it. */
export default function CasinoPartialModalScreen() {
  // The presence of the experiment is enough here; its value isn't looked at.
  const hasHub = Boolean(useFeatureFlag(Multivariant.DRUMO_VANTRO_HUB_FLOATING_BUTTON));
  const isCustomer = useStateSelector(isLoggedIn);
  if (hasHub && isCustomer && isNative) return <CasinoQuickLaunchGame />;
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
        <NoSuchCasinoPage />
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
