import { answerInTime } from '#/shell/bridge/answerInTime';
import { preloadImages } from '#/shell/preloadImage';

const LONGEST_WAIT_IN_MS = 2_000;

/** Games show together with their pictures, but none waits for one that is slow or can't be had. */
export const waitForPictures = (addresses: readonly (string | undefined)[]) =>
  answerInTime(preloadImages(addresses, 'image'), LONGEST_WAIT_IN_MS);
