import { Linking } from 'react-native';

/** Web, mail and telephone addresses, and those of the app store. Any other could start another app's action. */
const openSchemes = ['https', 'http', 'mailto', 'tel', 'itms-apps'];

const schemeOf = (url: string) => /^([a-z][a-z\d+.-]*):/i.exec(url)?.[1]?.toLowerCase() ?? '';

/** Whether a customer may be led there. On the web site "javascript:" would run with their session. */
export const isOpenable = (url: string) => openSchemes.includes(schemeOf(url));

/** Without what may be private: query, fragment, name and password; of a mail or telephone address the scheme alone. */
function describe(scheme: string, url: string) {
  const [, place] = /^[^:]+:\/\/(?:[^/?#]*@)?([^?#]*)/.exec(url) ?? [];
  return place ? `${scheme}://${place}` : `a ${scheme} address`;
}

/**
 * Hands an address to the system, outside the app, and says whether that worked. An address that no customer should be
 * led to opens nothing.
 */
export async function openExternalUrl(url: string): Promise<boolean> {
  const scheme = schemeOf(url);
  if (!isOpenable(url)) {
    console.warn(`The app opens no address of the scheme "${scheme}"`);
    return false;
  }
  try {
    await Linking.openURL(url);
    return true;
  } catch {
    // The platform's own message repeats the whole address.
    console.error(`The system could not open ${describe(scheme, url)}`);
    return false;
  }
}
