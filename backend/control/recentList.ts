const longest = 1000;

/** The last thousand, oldest first. */
export class RecentList<Item> {
  private items: readonly Item[] = [];

  add(...items: Item[]) {
    this.items = [...this.items, ...items].slice(-longest);
  }

  clear() {
    this.items = [];
  }

  all(): readonly Item[] {
    return this.items;
  }
}
