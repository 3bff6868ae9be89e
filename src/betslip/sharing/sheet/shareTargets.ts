import type { CopyKey } from '#/config/copy/QVLocalisedString';
import { isIOSDevice, isMobileDevice } from '#/config/platform/platformChecks';
import type { IconName } from '#/design-system/sportsbook/icons/iconSets';
import { ShareMethod } from '../shareVocabulary';

/** An app that takes a link with a message. */
export interface ShareTarget {
  shareMethod: ShareMethod;
  /** With "<url>" and "<message>" in the places of the link and the text. */
  url: string;
  icon: IconName;
  nameCopyKey: CopyKey;
}

/** Before the text in the address of a new message. */
export const getPlatformDivider = () => (isIOSDevice ? '&' : '?');

const messageTarget: ShareTarget = {
  shareMethod: ShareMethod.MESSAGE,
  url: `sms:${getPlatformDivider()}body=<message>%0A<url>`,
  icon: isIOSDevice ? 'iosMessagesLogo' : 'androidMessagesLogo',
  nameCopyKey: 'shareBet.shareButtons.message',
};

/** A desktop browser knows none of the apps: there the sites of two of them take the link. */
export const shareTargets: readonly ShareTarget[] = [
  ...(isMobileDevice ? [messageTarget] : []),
  {
    shareMethod: ShareMethod.WHATSAPP,
    url: isMobileDevice ? 'whatsapp://send?text=<message>%0A<url>' : 'https://wa.me/?text=<message>%0A<url>',
    icon: 'whatsappLogo',
    nameCopyKey: 'shareBet.shareButtons.whatsapp',
  },
  {
    shareMethod: ShareMethod.FACEBOOK,
    url: 'https://www.facebook.com/sharer/sharer.php?u=<url>',
    icon: 'facebookLogo',
    nameCopyKey: 'shareBet.shareButtons.facebook',
  },
  {
    shareMethod: ShareMethod.X,
    url: isMobileDevice
      ? 'twitter://post?message=<message>%0A<url>'
      : 'https://x.com/intent/post?text=<message>%0A<url>',
    icon: 'xLogo',
    nameCopyKey: 'shareBet.shareButtons.x',
  },
];

export const buildShareAddress = (template: string, url: string, message: string) =>
  // One pass: a link that itself holds a placeholder stays as it is.
  template.replace(/<(url|message)>/g, (_, part) => encodeURIComponent(part === 'url' ? url : message));
