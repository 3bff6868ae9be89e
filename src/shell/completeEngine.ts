// What the app uses and some engines lack: `toSorted` that of phones, all of these Chrome and Edge up to 109. The start loads
// it before all else.
const functions = {
  toSorted<Item>(this: Item[], compare?: (first: Item, second: Item) => number) {
    return [...this].sort(compare);
  },
  toReversed<Item>(this: Item[]) {
    return [...this].reverse();
  },
  toSpliced<Item>(this: Item[], ...change: [start: number, deleteCount: number, ...Item[]]) {
    const items = [...this];
    items.splice(...change);
    return items;
  },
};

for (const [name, value] of Object.entries(functions)) {
  // Assigned, they would turn up in loops over the keys of arrays.
  if (!(name in Array.prototype)) Object.defineProperty(Array.prototype, name, { value });
}
