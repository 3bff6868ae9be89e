/**
 * Whether one of the patterns fits the address, or any part of it. They are written for shells that compare whole
 * addresses, so most begin with ".*": a search that goes on from each letter to the end takes seconds in a long address.
 */
export const isBlocked = (blockList: readonly string[], address: string) =>
  blockList.some((pattern) => new RegExp(pattern.replace(/^\.\*(?!\?)/, '')).test(address));
