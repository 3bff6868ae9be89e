/** Whether the value is one of those that the enumeration names. */
export const isEnumValue = <Value extends string>(
  enumeration: Readonly<Record<string, Value>>,
  value: string | undefined,
): value is Value => Object.values<string | undefined>(enumeration).includes(value);
