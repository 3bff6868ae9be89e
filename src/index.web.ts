import { renderApp } from '#/app/renderApp';
import { pressLinksWithEnter } from '#/design-system/accessibility/pressLinksWithEnter';

pressLinksWithEnter();
renderApp();
