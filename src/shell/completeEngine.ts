// What the app uses and some engines lack: `toSorted` that of phones, all of these browsers before Chrome 110 and Firefox
// 115. The start loads it before all else.

Array.prototype.toSorted ??= function <Item>(this: Item[], compare?: (first: Item, second: Item) => number) {
  return [...this].sort(compare);
};
Array.prototype.toReversed ??= function <Item>(this: Item[]) {
  return [...this].reverse();
};
Array.prototype.toSpliced ??= function <Item>(
  this: Item[],
  ...change: [start: number, deleteCount: number, ...Item[]]
) {
  const items = [...this];
  items.splice(...change);
  return items;
};
