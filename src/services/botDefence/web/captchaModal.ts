const CONTAINER_ID = 'px-captcha-modal';

/** The client script draws the captcha into the element "px-captcha". */
const MARKUP = `
  <div style="position: fixed; inset: 0; z-index: 2147483646; display: flex; align-items: center;
    justify-content: center; background: rgb(0 0 0 / 60%)">
    <div role="dialog" aria-modal="true" aria-labelledby="px-captcha-title" style="box-sizing: border-box;
      width: min(350px, 92vw); padding: 24px; border-radius: 8px; background: #fff; color: #131313;
      font: 16px/1.5 sans-serif; text-align: center">
      <strong id="px-captcha-title">Please verify you are human</strong>
      <div id="px-captcha" style="min-height: 100px; margin-top: 16px"></div>
    </div>
  </div>`;

const findContainer = () => document.getElementById(CONTAINER_ID);

function createContainer() {
  const container = document.createElement('div');
  container.id = CONTAINER_ID;
  document.body.append(container);
  return container;
}

/** The challenge, above all else in the page. */
export const captchaModal = {
  render() {
    (findContainer() ?? createContainer()).innerHTML = MARKUP;
  },
  unmount() {
    findContainer()?.replaceChildren();
  },
};
