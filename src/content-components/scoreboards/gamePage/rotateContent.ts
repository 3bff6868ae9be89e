/** Has what points to one side point to the other. */
export const rotateContent = { transform: [{ rotate: '180deg' }] };
