import { isAndroidDevice, isIOSDevice } from '#/config/platform/platformChecks';
import { optionalSetting } from '#/config/settings/settings';
import { HyperLinkAsButton, type HyperLinkAsButtonProps } from '../../navigation/links/HyperLinkAsButton';

function getStoreAddress(): string {
  if (isIOSDevice) return optionalSetting('IOS_STORE_ADDRESS');
  return isAndroidDevice ? optionalSetting('ANDROID_STORE_ADDRESS') : '';
}

/** Leads to the app's own page in the store of the device. */
export function AppStoreLinkButton(props: Omit<HyperLinkAsButtonProps, 'href'>) {
  return <HyperLinkAsButton {...props} href={getStoreAddress()} />;
}
