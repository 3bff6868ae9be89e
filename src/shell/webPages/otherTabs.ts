type Forget = () => void;
type News = 'money moved' | 'logged in' | 'logged out';

export interface OtherTabs {
  /** Says to the site's other tabs that something has happened. */
  tell(news: News): void;
  hear(news: News, listener: () => void): Forget;
  /** Hears what they write to or remove from the browser's store, of which this one knows so much. */
  followStore(
    known: ReadonlyMap<string, string | null>,
    listener: (key: string, value: string | undefined) => void,
  ): void;
}

/** An app has no tabs beside it. */
export const otherTabs: OtherTabs | undefined = undefined;
