import { cancelAlertWindow } from '#/shell/alertWindow';
import { noteNewGround } from './doublePress';
import { listenForBack } from './listenForBack';

/** A sheet, a dialog, a popup, or a screen that doesn't simply close on "back". */
export interface Layer {
  /** The customer asks to leave it. Gives false where only an answer closes it. */
  onBack(): boolean;
  /** That it is drawn in, and covered with. Without one it lies over all screens. */
  screen?: { isFocused(): boolean };
  /** No page has opened it: the app itself has something to say, whatever page the customer is at. */
  isOfApp?: boolean;
}

/** All that is open, the newest last. */
let layers: readonly Layer[] = [];
let stopListening: (() => void) | undefined;

const findTop = () => layers.findLast(({ screen }) => !screen) ?? layers.findLast(({ screen }) => screen?.isFocused());

/** "Back" is for the layer on top and for no other. Gives false where none is open: then it is for the page. */
export function goBackOnTop(): boolean {
  const top = findTop();
  top?.onBack();
  return top !== undefined;
}

/** For the browser's "back": a layer that doesn't close can't keep a visitor on the page. */
export const closeOnTop = (): boolean => cancelAlertWindow() ?? findTop()?.onBack() ?? false;

/** For whoever leads elsewhere, whatever is open: what a page has opened over all screens would lie over the new one, too. */
export function leaveLayers() {
  for (const { screen, isOfApp, onBack } of layers.toReversed()) if (!screen && !isOfApp) onBack();
}

function change(next: readonly Layer[]) {
  layers = next;
  noteNewGround();
  stopListening?.();
  // Anew each time: who listens last is asked first, and the navigation of another region may have come since.
  stopListening = layers.length > 0 ? listenForBack(goBackOnTop) : undefined;
}

/** Returns what closes it. */
export function openLayer(layer: Layer): () => void {
  change([...layers, layer]);
  return () => change(layers.filter((other) => other !== layer));
}
