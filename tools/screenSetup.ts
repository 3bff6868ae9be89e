import '../src/config/copy/QVLocalisedString';
import '../src/config/theme/fonts/fontFallbacks.css';

// Components fill the page as they fill a phone; without this, presses land on the wrong element.
const style = document.createElement('style');
style.textContent = 'html, body, body > div { height: 100%; margin: 0; display: flex; flex: 1; }';
document.head.append(style);
