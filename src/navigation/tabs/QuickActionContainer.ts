import { createFeatureSlot } from '../frame/createFeatureSlot';

/** The betslip's quick-action panel: its fast-bet controls. */
export const [QuickActionContainer, provideQuickActionPanel] = createFeatureSlot<object>();
