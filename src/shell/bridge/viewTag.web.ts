/** Without a platform that numbers its views, a view names its own number. */
export const viewTagOf = (view: unknown): number | undefined => (view as { viewTag?: number } | null)?.viewTag;
