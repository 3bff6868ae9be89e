import '#/shell/completeEngine';
import { renderApp } from '#/app/renderApp';
import { reloadWhereMessagesGetLost } from '#/app/start/reloadWhereMessagesGetLost';
import { reportToSite } from '#/shell/vendors/reportToSite';
import { pressLinksWithEnter } from '#/design-system/accessibility/pressLinksWithEnter';

pressLinksWithEnter();
reportToSite();
reloadWhereMessagesGetLost();
renderApp();
