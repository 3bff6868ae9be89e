/** The browser's Enter presses only links with an address, and the component library leaves all links to the browser. */
export function pressLinksWithEnter() {
  const press = ({ key, repeat, target }: KeyboardEvent) => {
    if (key !== 'Enter' || repeat || !(target instanceof HTMLElement)) return;
    if (target.matches('[role="link"]:not([href])')) target.click();
  };
  // The library keeps the key to itself.
  document.addEventListener('keydown', press, { capture: true });
}
