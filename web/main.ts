import '../src/config/theme/fonts/fontFallbacks.css';
import '../src/navigation/stacks/screensInPage.css';
import '../src/index.web.ts';
import { closeLayersOnBack, isLoadedAnew } from '../src/navigation/router/browserHistory.ts';
import { AppRegistry } from 'react-native';
import { version } from '../package.json';

/** On the machine that it is developed on, the app talks to the stand-in back-end. */
const developmentProperties = ['localhost', '127.0.0.1'].includes(location.hostname)
  ? { runtimeEnv: 'LOCAL_MOCKS' }
  : {};

/** Where the visit begins: the app follows it as it follows a link that launches it, and opens its own pages again. */
const address = location.pathname + location.search;

closeLayersOnBack();

// A web page has no shell that hands over launch properties: its address carries them.
AppRegistry.runApplication('QuorvelSportsbookNative', {
  rootTag: document.getElementById('root'),
  initialProps: {
    appVersion: version,
    launchUrl: address === '/' || isLoadedAnew ? undefined : address,
    ...developmentProperties,
    ...Object.fromEntries(new URLSearchParams(location.search)),
  },
});
