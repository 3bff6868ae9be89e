import type * as iconSet from './iconSet';

/** A drawing of the token kit's set. */
export type TokenIconName = keyof typeof iconSet;
