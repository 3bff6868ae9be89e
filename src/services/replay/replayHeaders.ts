/** Headers by which the web build's tooling plays back recorded answers; on a phone there are none. */
export type ReplayHeaders = Readonly<Record<string, string>>;

/** Tells apart the recordings of requests that differ only in their body. The same text gives the same id. */
export function getReplayBatchId(text: string): string {
  let hash = 0;
  for (const character of text) hash = (Math.imul(hash, 31) + (character.codePointAt(0) ?? 0)) | 0;
  return (hash >>> 0).toString(16);
}
