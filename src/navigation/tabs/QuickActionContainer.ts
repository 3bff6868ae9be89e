import { placeFor } from '#/config/dependencies/placeFor';

/** The betslip's quick-action panel: its fast-bet controls. */
export const QuickActionContainer = placeFor('QuickActionContainer');
