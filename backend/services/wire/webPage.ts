import { Answer } from '../service.ts';

export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** A page that the app shows inside itself. Its script tells the app something with `post()`. */
export function createWebPage(title: string, content: string, script: string): Answer {
  const html = `<!doctype html>
<html lang="en">
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width">
  <title>${title}</title>
  <style>
    :root { color-scheme: light dark; font: 16px/1.5 Inter, Roboto, Arial, sans-serif }
    html { background: Canvas }
    body { margin: 24px 16px }
    h1 { font-size: 22px }
    input { display: block; box-sizing: border-box; width: 100%; margin: 4px 0 12px; padding: 10px; font: inherit }
    button, a { display: block; box-sizing: border-box; width: 100%; margin: 12px 0; padding: 10px; border-radius: 8px;
      border: 1px solid; background: none; color: light-dark(#066370, #4dc7db); font: inherit; text-align: center; text-decoration: none }
  </style>
  <h1>${title}</h1>
  ${content}
  <script>
    const post = (type, payload = {}, receiver = '*') => parent.postMessage({ type, payload }, receiver);
    ${script}
  </script>
</html>`;
  return new Answer(html, { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store' });
}
