/*
 * Shows either a single quick-launch game or the full lobby, both inside `CasinoGate`. The lobby
 * is steered by `useTransfer`: while its `banner` is defined, the container ignores the native
 * view's events, and once `isLeaving` is true the screen takes no more touches. The header's
 * button calls the transfer's `leave`, so the way out runs through the same hook as the way in.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isAshkaroCasinoRegion } from '#/config/environment/regions';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { getCasinoCrossSell } from '#/config/staticConfig/siteDataSelectors';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { corePalette as core } from '#/config/theme/tokens/corePalette';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { LinearGradient } from '#/design-system/sportsbook/layout/LinearGradient';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { HeaderDoneButton, type ScreenCloser } from '#/navigation/headers/HeaderDoneButton';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useStateSelector } from '#/store/useStateSelector';
import { CasinoGate } from '../entrance/CasinoGate';
import { CasinoQuickLaunchGame } from '../quickLaunch/CasinoQuickLaunchGame';
import { TransferBanner } from '../transfer/TransferBanner';
import { useTransfer } from '../transfer/useTransfer';
import { CasinoHeader } from './CasinoHeader';
import { CasinoLobbyContainer } from './CasinoLobbyContainer';

/** The screen's header in the casino's colour, with the way back. */
function useCasinoScreenHeader(onExit: () => void) {
  // This is React Navigation's own object and not the app's `useNavigation`, because the header is
  // set through `setOptions`.
  const navigation = useNavigation();
  const { primaryAccent } = useStyleTheme().colors;
  const overrides = useStateSelector(getCasinoCrossSell)?.nativeColorOverrides;
  // A region without cross-sell data, colour overrides or a light header colour falls back to the
  // theme's accent.
  const backgroundColor = overrides?.headerBackgroundColor?.light ?? primaryAccent;
  // The options are set in an effect because they update the navigator, which mustn't happen
  // during render. A new `onExit` sets them again, so the button never keeps an old handler; a
  // caller that made a new function at every render would repeat this every time.
  useEffect(() => {
    const text = QVLocalisedString('modal.closeButton.title');
    navigation.setOptions({
      headerStyle: { backgroundColor },
      headerRight: () => (
        <HeaderDoneButton
          navigation={navigation as unknown as ScreenCloser}
          textOverride={text}
          accessibilityLabel={text}
          onInteraction={onExit}
        />
      ),
    });
  }, [navigation, backgroundColor, onExit]);
}

/** Behind the casino's own header. The partner's casino has none. */
function CasinoGradient() {
  const isPartners = isAshkaroCasinoRegion(useStateSelector(getSportsbookRegion));
  // Returning null here leaves the rest of the lobby's layout as it is, since the gradient is
  // positioned absolutely and takes no space in the column.
  if (isPartners) return null;
  return (
    <LinearGradient
      absolute
      top={0}
      width="100%"
      height={52}
      useAngle
      angle={320}
      angleCenter={{ x: 0.5, y: 0 }}
      locations={[0, 0.05, 0.8]}
      colors={['#005DC4', core.coreBlueD1, core.corePurpleD3]}
    />
  );
}

function Lobby() {
  const { analytics } = useDependencies();
  // The transfer decides when the two events are logged: the lobby counts as closed when the hook
  // reports `onLeave`, not when this component unmounts.
  const { banner, isLeaving, leave } = useTransfer({
    onLeave: () => analytics.log(EventNames.CASINO_LOBBY_CLOSED, {}),
    onBannerComplete: () => analytics.log(EventNames.CASINO_TRANSFER_BANNER_COMPLETED, {}),
  });
  useCasinoScreenHeader(leave);
  // The gradient comes first in the column, so it is painted behind the transparent screen base.
  // The container is mounted while the banner is still showing, which lets the lobby launch and
  // load underneath; only its events have to wait.
  return (
    <Column fill>
      <CasinoGradient />
      <QVScreenBase isTransparent containerStyle={{ interactionEnabled: !isLeaving }}>
        <QVScreenBaseHeader>
          <CasinoHeader />
        </QVScreenBaseHeader>
        <QVScreenBaseBody>
          <Column fill>
            <TransferBanner transferSettings={banner} customStyles={{ top: 0, left: 0, right: 0 }} />
            <CasinoLobbyContainer shouldIgnoreIncomingBridges={banner !== undefined} />
          </Column>
        </QVScreenBaseBody>
      </QVScreenBase>
    </Column>
  );
}

export default function CasinoLobbyScreen() {
  const { quicklaunch } = useScreenRouteParams();
  // A missing or empty `quicklaunch` opens the lobby. In the other case `Lobby` isn't mounted at
  // all, so neither its header nor its transfer runs.
  return <CasinoGate>{quicklaunch ? <CasinoQuickLaunchGame /> : <Lobby />}</CasinoGate>;
}
