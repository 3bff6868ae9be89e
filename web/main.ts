import '../src/config/theme/fonts/fontFallbacks.css';
import '../src/index.web.ts';
import { AppRegistry } from 'react-native';

// A web page has no shell that hands over launch properties: its address carries them.
AppRegistry.runApplication('QuorvelSportsbookNative', {
  rootTag: document.getElementById('root'),
  initialProps: Object.fromEntries(new URLSearchParams(location.search)),
});
