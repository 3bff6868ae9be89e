/** The first user of each screen, by its route's key: a browser's history brings screens back that have closed. */
export const firstUsers = new Map<string, string>();
