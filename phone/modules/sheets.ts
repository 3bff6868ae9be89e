import { BehaviorSubject } from 'rxjs';

export type SheetValues = Partial<Record<string, string>>;

/** A page of the shell's own, as data: the phone draws it over the app, a test fills it in. */
export interface SheetPage {
  title: string;
  text?: string;
  rows?: readonly (readonly [label: string, value: string])[];
  fields?: readonly { name: string; label: string; kind: 'email' | 'password' | 'dollars'; value?: string }[];
  /** The first one is the obvious one. What an action throws is shown to the customer. */
  actions: readonly { label: string; run(values: SheetValues): void | Promise<void> }[];
}

interface OpenSheet extends SheetPage {
  closed(): void;
}

/** At most one page is open; a page that opens from another takes its place. */
export class Sheets extends BehaviorSubject<OpenSheet | undefined> {
  constructor() {
    super(undefined);
  }

  /** Resolves when the customer has left the page and those that took its place. */
  open(page: SheetPage): Promise<void> {
    const replaced = this.value;
    return new Promise((resolve) => {
      const closed = () => {
        replaced?.closed();
        resolve();
      };
      this.next({ ...page, closed });
    });
  }

  close = () => {
    const { value } = this;
    this.next(undefined);
    value?.closed();
  };
}
