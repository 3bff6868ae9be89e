/** The kinds of button at either end of a presented modal's header. */
export const ActionItemTypes = {
  CLOSE: 'close',
  ASSET: 'asset',
  TEXT: 'text',
  NONE: 'none',
  CUSTOM: 'custom',
} as const;
export type ActionItemType = (typeof ActionItemTypes)[keyof typeof ActionItemTypes];

export interface ActionItem {
  type: ActionItemType;
  /** What its kind needs. */
  [field: string]: unknown;
}
