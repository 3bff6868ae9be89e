export type StyleValue = string | number | null | undefined;

/** CSS by property name; a list holds a value for each range of widths, a record the style of a nested selector. */
export interface StyleRecord {
  [nameOrSelector: string]: StyleValue | readonly StyleValue[] | StyleRecord;
}

const withoutUnit = new Set(['flex', 'flexGrow', 'flexShrink', 'fontWeight', 'opacity', 'order', 'zIndex']);

function declaration(name: string, value: StyleValue) {
  if (value === null || value === undefined) return '';
  const property = name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
  return `${property}:${typeof value === 'number' && !withoutUnit.has(name) ? `${value}px` : value};`;
}

const isNested = (value: StyleRecord[string]): value is StyleRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function rulesOf(selector: string, record: StyleRecord, breakpoints: readonly string[]): string {
  let own = '';
  let others = '';
  for (const [name, value] of Object.entries(record)) {
    if (isNested(value)) {
      const rules = rulesOf(name.startsWith('@') ? selector : name.replaceAll('&', selector), value, breakpoints);
      others += name.startsWith('@') ? `${name}{${rules}}` : rules;
    } else {
      const [first, ...wider] = Array.isArray(value) ? (value as readonly StyleValue[]) : [value as StyleValue];
      own += declaration(name, first);
      for (const [position, one] of wider.entries()) {
        const width = breakpoints[position];
        if (width) others += `@media (min-width:${width}){${selector}{${declaration(name, one)}}}`;
      }
    }
  }
  return `${own && `${selector}{${own}}`}${others}`;
}

interface StyleSheet {
  className: string;
  css: string;
}

const SELF = '.talvora-self';
const sheets = new Map<string, StyleSheet>();

/** The style sheet of one look and the class that wears it; the same look has the same class. Later records win. */
export function styleSheet(records: readonly (StyleRecord | undefined)[], breakpoints: readonly string[]): StyleSheet {
  const look = records.map((record) => (record ? rulesOf(SELF, record, breakpoints) : '')).join('');
  const known = sheets.get(look);
  if (known) return known;
  const className = `talvora-${sheets.size}`;
  const sheet = { className, css: look.replaceAll(SELF, `.${className}`) };
  sheets.set(look, sheet);
  return sheet;
}
