import type { ComponentType } from 'react';

let Panel: ComponentType | undefined;

/** The betslip hands its fast-bet controls in at start: navigation lies below it. */
export function provideQuickActionPanel(panel: ComponentType) {
  Panel = panel;
}

/** The betslip's quick-action panel. */
export function QuickActionContainer() {
  return Panel ? <Panel /> : null;
}
