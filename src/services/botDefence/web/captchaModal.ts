const CONTAINER_ID = 'px-captcha-modal';

/** The client script draws the captcha into the element "px-captcha". */
const MARKUP = `
  <dialog closedby="none" aria-labelledby="px-captcha-title" style="box-sizing: border-box; width: min(350px, 92vw);
    padding: 24px; border: none; border-radius: 8px; outline: none; background: #fff; color: #131313;
    box-shadow: 0 0 0 100vmax rgb(0 0 0 / 60%); font: 16px/1.5 sans-serif; text-align: center">
    <strong id="px-captcha-title">Please verify you are human</strong>
    <div id="px-captcha" style="min-height: 100px; margin-top: 16px"></div>
  </dialog>`;

const findContainer = () => document.getElementById(CONTAINER_ID);
const findDialog = () => findContainer()?.querySelector('dialog');

function createContainer() {
  const container = document.createElement('div');
  container.id = CONTAINER_ID;
  document.body.append(container);
  return container;
}

/** The challenge, above all else in the page. It takes the keyboard's focus, and gives it back. */
export const captchaModal = {
  render() {
    (findContainer() ?? createContainer()).innerHTML = MARKUP;
    const dialog = findDialog();
    // For browsers that don't know "closedby".
    dialog?.addEventListener('cancel', (event) => event.preventDefault());
    dialog?.showModal();
  },
  unmount() {
    findDialog()?.close();
    findContainer()?.replaceChildren();
  },
};
