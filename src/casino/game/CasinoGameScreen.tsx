import { useEffect } from 'react';
import { StatusBar } from 'react-native';
import { selectIsCasinoRenewalCheckInProgress } from '#/account/model/geolocationSelectors';
import { isAndroidDevice } from '#/config/platform/platformChecks';
import { SportsbookThemeMode } from '#/config/theme/sportsbook/SportsbookThemeMode';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { useStateSelector } from '#/store/useStateSelector';
import { CasinoGameBridge } from './CasinoGameBridge';
import { GeolocationModalView } from './GeolocationModalView';

/** Over a game the status bar stands on the app's own colour, not on the dark one of its headers. */
function useGameStatusBar() {
  const { type } = useStyleTheme();
  useEffect(() => {
    if (!isAndroidDevice) return;
    StatusBar.setBarStyle(type === SportsbookThemeMode.LIGHT ? 'dark-content' : 'light-content');
    return () => StatusBar.setBarStyle('light-content');
  }, [type]);
}

/** One game of the casino, on the whole screen. Whoever shows it says what happens when the game is left. */
export function CasinoGameScreen({ onExitGame }: { onExitGame(): void }) {
  useGameStatusBar();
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
