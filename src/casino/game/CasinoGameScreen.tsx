import { selectIsCasinoRenewalCheckInProgress } from '#/account/model/geolocationSelectors';
import { isAndroidDevice } from '#/config/platform/platformChecks';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { useStatusBarOfTheme } from '#/navigation/frame/useStatusBarOfTheme';
import { useStateSelector } from '#/store/useStateSelector';
import { CasinoGameBridge } from './CasinoGameBridge';
import { GeolocationModalView } from './GeolocationModalView';

/** One game of the casino, on the whole screen. Whoever shows it says what happens when the game is left. */
export function CasinoGameScreen({ onExitGame }: { onExitGame(): void }) {
  useStatusBarOfTheme();
  const isLocationRenewed = useStateSelector(selectIsCasinoRenewalCheckInProgress);
  return (
    <QVScreenBase safePaddingTop={isAndroidDevice} hideGeoComply>
      <QVScreenBaseBody>
        <CasinoGameBridge onExitGame={onExitGame} />
        {isLocationRenewed && <GeolocationModalView />}
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
