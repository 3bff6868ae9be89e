// What the app uses and the script engine of phones lacks; the start loads it before all else. Browsers have it.

Array.prototype.toSorted ??= function <Item>(this: Item[], compare?: (first: Item, second: Item) => number) {
  return [...this].sort(compare);
};
