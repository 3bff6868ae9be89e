import { selectIsCasinoRenewalCheckInProgress } from '#/account/model/geolocationSelectors';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { useStateSelector } from '#/store/useStateSelector';
import { CasinoGameBridge } from './CasinoGameBridge';
import { GeolocationModalView } from './GeolocationModalView';

/** One game of the casino, on the whole screen. Whoever shows it says what happens when the game is left. */
export function CasinoGameScreen({ onExitGame }: { onExitGame(): void }) {
  const isLocationRenewed = useStateSelector(selectIsCasinoRenewalCheckInProgress);
  return (
    <QVScreenBase hideGeoComply>
      <QVScreenBaseBody>
        <CasinoGameBridge onExitGame={onExitGame} />
        {isLocationRenewed && <GeolocationModalView />}
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
