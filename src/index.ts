import { renderApp } from '#/app/renderApp';

renderApp();
