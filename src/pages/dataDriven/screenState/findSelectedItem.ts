/** The tab or pill of that id with its place in the bar; the first where there is none. */
export function findSelectedItem<Item extends { id?: string }>(items: readonly Item[], id: string | undefined) {
  const position = Math.max(
    items.findIndex((item) => item.id === id),
    0,
  );
  return { selectedItem: items[position], position };
}
