import '#/shell/completeEngine';
import { renderApp } from '#/app/renderApp';

renderApp();
