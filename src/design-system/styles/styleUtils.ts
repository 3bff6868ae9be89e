const iconSizes = { xs: 8, sm: 16, md: 20, lg: 24, xl: 32, xxl: 48 };
export type IconSize = keyof typeof iconSizes;

const flexValues: Readonly<Record<string, string>> = { start: 'flex-start', end: 'flex-end' };

function convertFlexValue(value: readonly unknown[]): string[];
function convertFlexValue(value: unknown): string;
/** Lets callers write "start" and "end" for the ends of a flex container; element by element for a list. */
function convertFlexValue(value: unknown): string | string[] {
  if (Array.isArray(value)) return value.map((element) => convertFlexValue(element));
  const text = String(value ?? '');
  return flexValues[text] ?? text;
}

/** The first value that is set at all; 0, false and the empty text are. */
function getFallbackValue<Value>(values: readonly (Value | null | undefined)[], fallback: Value) {
  return values.find((value) => value != null) ?? fallback;
}

/** In pixels. */
function getIconSize(size: string): number | undefined {
  return Object.hasOwn(iconSizes, size) ? iconSizes[size as IconSize] : undefined;
}

export const styleUtils = { convertFlexValue, getFallbackValue, getIconSize };
