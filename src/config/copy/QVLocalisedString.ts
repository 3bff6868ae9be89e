import { createLookup } from './copyLookup';
import type { CopyParams, GroupAt, GroupKey, PluralRequest, TextKey } from './copyLookup';
import * as account from './tables/account';
import * as betBuilder from './tables/betBuilder';
import * as betslip from './tables/betslip';
import * as casino from './tables/casino';
import * as emptyStates from './tables/emptyStates';
import * as events from './tables/events';
import * as footer from './tables/footer';
import * as frame from './tables/frame';
import * as generosity from './tables/generosity';
import * as groupBets from './tables/groupBets';
import * as inbox from './tables/inbox';
import * as live from './tables/live';
import * as location from './tables/location';
import * as myBets from './tables/myBets';
import * as parlays from './tables/parlays';
import * as placement from './tables/placement';
import * as racing from './tables/racing';
import * as receipts from './tables/receipts';
import * as search from './tables/search';
import * as statistics from './tables/statistics';

/** Every text of the app. Each export of a table is a namespace: the first segment of its keys. */
export const copyTree = {
  ...account,
  ...betBuilder,
  ...betslip,
  ...casino,
  ...emptyStates,
  ...events,
  ...footer,
  ...frame,
  ...generosity,
  ...groupBets,
  ...inbox,
  ...live,
  ...location,
  ...myBets,
  ...parlays,
  ...placement,
  ...racing,
  ...receipts,
  ...search,
  ...statistics,
};

type Tree = typeof copyTree;

export type CopyKey = TextKey<Tree>;

/** For a key made from text that only a service or the device knows. A key that names nothing shows itself to the customer. */
export const asCopyKey = (key: string) => key as CopyKey;

interface CopyLookup {
  /** A group of texts, as it stands. */
  <Key extends GroupKey<Tree>>(group: Key): GroupAt<Tree, Key>;
  /** A text with its `{name}` placeholders filled from `params`. */
  (key: CopyKey | PluralRequest<CopyKey>, params?: CopyParams): string;
}

declare global {
  /** The app's copy lookup, there for every module: the entry loads it before anything else. */
  var QVLocalisedString: CopyLookup;
}

globalThis.QVLocalisedString = createLookup(copyTree) as CopyLookup;
