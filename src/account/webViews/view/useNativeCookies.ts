/*
 * Gathers the cookie values that `usePageCookies` writes for a page's host. Some are fixed, some
 * come from the store, the runtime configuration or storage, and two ids are fetched
 * asynchronously after the first render. When such an id arrives, the state change renders the
 * caller again with the completed set, and the cookies are written once more. A failed lookup is
 * logged and leaves its id at the initial value.
 */
import { useEffect, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { getGeneratedDeviceId } from '#/config/storage/generatedDeviceId';
import { resolveCorePx } from '#/services/botDefence/corePx';
import { type CoreConfig, Keys } from '#/shell/coreModules/CoreConfig';
import { CoreIoC } from '#/shell/coreModules/CoreIoC';
import { useStateSelector } from '#/store/useStateSelector';
import { WebViewCookieName } from './webViewCookieName';

/**
 * An undefined value means that the cookie is left out: `usePageCookies` skips it, whereas an
 * empty string is written.
 */
export type NativeCookies = Readonly<Record<string, string | undefined>>;

/** The id by which bot defence knows the visitor. A page works without it, too. */
function useVisitorId() {
  // Starts as an empty string, not undefined, so this cookie is written even before the id is
  // known or when there is none.
  const [visitorId, setVisitorId] = useState('');
  useEffect(() => {
    // If nothing is resolved, the optional call skips the whole chain, `then` and `catch`
    // included, and the id stays empty.
    resolveCorePx()
      ?.getVid()
      .then((id) => setVisitorId(id ?? ''))
      .catch(() => console.error('The visitor id is unknown'));
  }, []);
  return visitorId;
}

function useInstallationId() {
  const isWanted = useFeatureFlag(Flag.ENABLE_CPE_DEVICE_ID_COOKIE);
  const [installationId, setInstallationId] = useState<string>();
  useEffect(() => {
    // With the flag off nothing is asked for, and the id stays undefined, so its cookie isn't
    // written. Should the flag turn on later, the effect runs again and fetches it.
    if (!isWanted) return;
    CoreIoC.resolve<typeof CoreConfig>(Keys.ICoreConfig)
      ?.getInstallationIdAsync()
      .then(setInstallationId)
      .catch(() => console.error('The installation id is unknown'));
  }, [isWanted]);
  return installationId;
}

/** The cookies by which the maker's pages know the app, its region and its device. */
export function useNativeCookies(): { allCookies: NativeCookies } {
  const { storage, config } = useDependencies();
  const { amplitudeSessionId, amplitudeDeviceId } = config.runtimeConfig;
  const region = useStateSelector(getSportsbookRegion);
  const visitorId = useVisitorId();
  const installationId = useInstallationId();
  // The initialiser function runs on the first render only, so storage isn't asked again and the
  // id stays the same while the component is mounted.
  const [generatedDeviceId] = useState(() => getGeneratedDeviceId(storage));

  const allCookies = {
    [WebViewCookieName.renderMode]: 'Webview',
    [WebViewCookieName.isSBV2]: 'true',
    [WebViewCookieName.SportsbookRegion]: region,
    [WebViewCookieName.SB_GTM_VERSION]: '2',
    [WebViewCookieName.pxVidCookie]: visitorId,
    [WebViewCookieName.showReloadBalance]: 'true',
    [WebViewCookieName.AmplitudeSessionId]: amplitudeSessionId,
    [WebViewCookieName.AmplitudeDeviceId]: amplitudeDeviceId,
    [WebViewCookieName.CasinoSalesForceChat]: 'true',
    [WebViewCookieName.InstallationId]: installationId,
    [WebViewCookieName.QV_GENERATED_DEVICE_ID]: generatedDeviceId,
  };
  return { allCookies };
}
