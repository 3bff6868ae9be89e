import type { Plugin } from 'vite';

/** The oldest browsers that the site works in: the build translates its syntax for them, packages included. */
export const oldestBrowsers = ['safari16', 'ios16', 'chrome109', 'edge109', 'firefox115'];

/** Safari knows them from 16.4 on, and the build can't translate them: there, what holds one throws an error. */
export const refuseLookbehinds: Plugin = {
  name: 'refuse-lookbehinds',
  generateBundle(_options, bundle) {
    for (const file of Object.values(bundle)) {
      const [found] = (file.type === 'chunk' && /.{0,60}\(\?<[=!].{0,20}/.exec(file.code)) || [];
      if (found) this.error(`The oldest browsers can't read the lookbehind in ${file.fileName}: ${found}`);
    }
  },
};

/**
 * Functions that younger browsers have and one of the oldest lacks, by their owners. They are taken from MDN's
 * compatibility data (`@mdn/browser-compat-data`), as far as an app may call them without asking first.
 */
export const youngerFunctions = {
  AbortSignal: 'any',
  Array: 'fromAsync toReversed toSorted toSpliced with',
  Element: 'checkVisibility getHTML moveBefore setHTML setHTMLUnsafe',
  HTMLDialogElement: 'requestClose',
  HTMLElement: 'hidePopover showPopover togglePopover',
  Intl: 'DurationFormat Segmenter',
  Iterator: 'drop every filter find flatMap forEach from map reduce some take toArray',
  Map: 'getOrInsert getOrInsertComputed groupBy',
  Object: 'groupBy',
  Promise: 'try withResolvers',
  RegExp: 'escape',
  Response: 'bytes',
  Set: 'difference intersection isDisjointFrom isSubsetOf isSupersetOf symmetricDifference union',
  String: 'isWellFormed toWellFormed',
  URL: 'canParse parse',
  Uint8Array: 'fromBase64 fromHex toBase64 toHex toReversed toSorted with',
  globalThis: 'Iterator cancelIdleCallback requestIdleCallback',
};

/** Makes the browser of a page as old as they are. It runs in the page, before its own scripts. */
export function takeAway(functions: Readonly<Record<string, string>>) {
  for (const [ownerName, names] of Object.entries(functions)) {
    const owner: { prototype?: object } = Reflect.get(globalThis, ownerName) ?? {};
    for (const name of names.split(' ')) {
      Reflect.deleteProperty(owner, name);
      Reflect.deleteProperty(owner.prototype ?? {}, name);
    }
  }
}
