/**
 * Firefox loses what a page posts to itself while it makes room for another site. React posts its next work that way and
 * would wait for ever: after “back” live scores and all else that nobody presses stood still. Such a page is loaded anew.
 */
export function reloadWhereMessagesGetLost() {
  const { port1, port2 } = new MessageChannel();
  let isFirstMissing = false;
  port1.onmessage = ({ data }) => {
    // Messages keep their order: the one from leaving comes before the one from the return.
    if (data === 'return' && isFirstMissing) location.reload();
    isFirstMissing = false;
  };
  window.addEventListener('pagehide', () => {
    isFirstMissing = true;
    port2.postMessage('leaving');
  });
  window.addEventListener('pageshow', ({ persisted }) => {
    if (persisted) port2.postMessage('return');
  });
}
