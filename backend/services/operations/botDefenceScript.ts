import type { FastifyInstance } from 'fastify';

/** Asks for a press of a button where the true script has a captcha; then, as that one does, calls back. */
const script = `
  const place = document.getElementById('px-captcha');
  if (place) {
    const button = document.createElement('button');
    button.textContent = 'I am human';
    button.style.cssText = 'width: 100%; height: 48px; font: inherit';
    button.addEventListener('click', () => globalThis._pxOnCaptchaSuccess?.(true));
    place.replaceChildren(button);
  } else {
    const startName = 'PX' + globalThis._pxAppId + '_asyncInit';
    globalThis[startName] ??= () => undefined;
    setTimeout(() => globalThis[startName](), 500);
  }
`;

/** What the mobile web app loads where a phone has its shell. */
export function addBotDefenceScript(app: FastifyInstance) {
  app.get('/:appId/init.js', (_request, reply) => reply.type('text/javascript').send(`{${script}}`));
}
