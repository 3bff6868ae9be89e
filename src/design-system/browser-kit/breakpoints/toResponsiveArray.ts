/** One value for all widths, or a `base` with other values from named widths on. */
export type Responsive<Value> = Value | ({ readonly base: Value } & { readonly [name: string]: Value });

/** A value for each range of widths, the narrowest first; the last one holds for all that follow. */
export function toResponsiveArray<Value, Converted = Value>(
  value: unknown,
  names: readonly string[],
  convert: (value: Value) => Converted = (entry) => entry as unknown as Converted,
): Converted[] {
  return valuesOf<Value>(value, names).map(convert);
}

function valuesOf<Value>(value: unknown, names: readonly string[]): Value[] {
  if (typeof value !== 'object' || value === null) return [value as Value];
  const record = value as Readonly<Record<string, Value>>;
  const { base } = record;
  if (Array.isArray(value) || base === undefined) return [];
  const values: Value[] = [base];
  for (const name of names) values.push(record[name] ?? (values.at(-1) as Value));
  while (values.length > 1 && values.at(-1) === values.at(-2)) values.pop();
  return values;
}
