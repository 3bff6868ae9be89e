import { createContext, runInContext } from 'node:vm';

/** What the script engine of phones defines by itself. It has no crypto, no TextDecoder and no structuredClone. */
const engineGlobals = `
  globalThis undefined Infinity NaN Object Function Array Boolean Number BigInt String Symbol RegExp Date Math JSON Intl
  Map Set WeakMap WeakSet WeakRef Promise Proxy Reflect ArrayBuffer DataView Int8Array Uint8Array Uint8ClampedArray
  Int16Array Uint16Array Int32Array Uint32Array Float32Array Float64Array BigInt64Array BigUint64Array
  Error AggregateError EvalError RangeError ReferenceError SyntaxError TypeError URIError
  eval isFinite isNaN parseFloat parseInt decodeURI decodeURIComponent encodeURI encodeURIComponent escape unescape`;

/** What Node.js, of this version or a later one, has on these and phones have not. */
const missingMembers: Readonly<Record<string, string>> = {
  Array: 'fromAsync',
  'Array.prototype': 'toSorted',
  'ArrayBuffer.prototype': 'maxByteLength resizable resize detached transfer transferToFixedLength',
  Intl: 'DisplayNames DurationFormat ListFormat Locale PluralRules RelativeTimeFormat Segmenter supportedValuesOf',
  'Intl.DateTimeFormat.prototype': 'formatRange formatRangeToParts',
  'Intl.NumberFormat.prototype': 'formatRange formatRangeToParts',
  Map: 'groupBy',
  Math: 'f16round sumPrecise',
  Object: 'groupBy',
  RegExp: 'escape',
  Uint8Array: 'fromBase64 fromHex',
  'Uint8Array.prototype': 'setFromBase64 setFromHex toBase64 toHex',
  'Object.getPrototypeOf(Object.getPrototypeOf([].values()))':
    'drop every filter find flatMap forEach map reduce some take toArray',
};

const listNames = (text: string) => text.split(/\s+/).filter(Boolean);

/** A script world with no more in it than phones have: what works only in Node.js fails here, too. */
export function createEngineContext(): Record<string, unknown> {
  const context = createContext({});
  const remove = (owner: string, names: readonly string[]) =>
    runInContext(`for (const name of ${JSON.stringify(names)}) delete (${owner})[name]`, context);

  const known = new Set(listNames(engineGlobals));
  const names = runInContext('Object.getOwnPropertyNames(globalThis)', context) as string[];
  remove(
    'globalThis',
    names.filter((name) => !known.has(name)),
  );
  for (const [owner, members] of Object.entries(missingMembers)) remove(owner, listNames(members));
  return context;
}
