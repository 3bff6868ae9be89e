import '../src/config/theme/fonts/fontFallbacks.css';
import '../src/navigation/stacks/screensInPage.css';
import '../src/index.web.ts';
import { readSiteLaunch } from '../src/config/environment/siteLaunch.ts';
import { isLoadedAnew, layThreshold } from '../src/navigation/router/browserHistory.ts';
import { AppRegistry } from 'react-native';
import { version } from '../package.json';

/** Where the visit begins: the app follows it as it follows a link that launches it, and opens its own pages again. */
const address = location.pathname + location.search;

layThreshold();

// An iPhone enlarges the page for a field with small letters, and leaves it so. Its customers can enlarge it all the same;
// other browsers would keep theirs from it.
if (CSS.supports('-webkit-touch-callout', 'none')) {
  document
    .querySelector('meta[name=viewport]')
    ?.setAttribute('content', 'width=device-width, initial-scale=1, maximum-scale=1');
}

AppRegistry.runApplication('QuorvelSportsbookNative', {
  rootTag: document.getElementById('root'),
  initialProps: {
    appVersion: version,
    launchUrl: address === '/' || isLoadedAnew ? undefined : address,
    ...readSiteLaunch(location),
  },
});
