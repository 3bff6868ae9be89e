import { renderApp } from '#/app/renderApp';
import { reportToSite } from '#/shell/vendors/reportToSite';
import { pressLinksWithEnter } from '#/design-system/accessibility/pressLinksWithEnter';

pressLinksWithEnter();
reportToSite();
renderApp();
