/** Above what a bet consists of. The line that joins its legs runs on beside it. */
export const legDivider = { borderTopWidth: 1, borderTopColor: 'internal' } as const;
