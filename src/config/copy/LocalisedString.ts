import { createLookup } from './copyLookup';
import type { CopyParams, PluralRequest, TextKey } from './copyLookup';
import * as betslip from './kitTables/betslip';
import * as general from './kitTables/general';
import * as receipt from './kitTables/receipt';
import * as rewards from './kitTables/rewards';

/** The texts of the shared betslip and rewards components, apart from the app's own. */
export const kitCopyTree = { ...betslip, ...general, ...receipt, ...rewards };

export type KitCopyKey = TextKey<typeof kitCopyTree>;

/** For a key that may belong to the app's tree, or that is made from text. One that names nothing comes back as it is. */
export const asKitCopyKey = (key: string) => key as KitCopyKey;

const lookUp = createLookup(kitCopyTree);

export default function LocalisedString(key: KitCopyKey | PluralRequest<KitCopyKey>, params?: CopyParams) {
  return lookUp(key, params) as string;
}
