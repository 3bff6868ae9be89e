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

AppRegistry.runApplication('QuorvelSportsbookNative', {
  rootTag: document.getElementById('root'),
  initialProps: {
    appVersion: version,
    launchUrl: address === '/' || isLoadedAnew ? undefined : address,
    ...readSiteLaunch(location),
  },
});
