/** The pricing service counts; the experience writes the count as text. */
export const toMark = (hwm: string | undefined) => (hwm ? Number(hwm) : undefined);
