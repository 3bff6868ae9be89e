import type { EventParameters } from '../analyticsTypes';

export function formatSpacedStringValue(text: string, separator = '_'): string {
  return text.replaceAll(' ', separator);
}

/** What went wrong is read by people. */
const isReport = (name: string) => /error|message|reason/i.test(name);

/** Display texts become values without spaces; everything else stays as it is. */
export function formatDataValues(params: EventParameters): EventParameters {
  const format = (name: string, value: unknown) =>
    typeof value === 'string' && !isReport(name) ? formatSpacedStringValue(value) : value;
  return Object.fromEntries(Object.entries(params).map(([name, value]) => [name, format(name, value)]));
}

/** Only texts, numbers and booleans: what the messaging vendors can hold. */
export function keepPlainValues(params: EventParameters): EventParameters {
  const isPlain = (value: unknown) => ['string', 'number', 'boolean'].includes(typeof value);
  return Object.fromEntries(Object.entries(params).filter(([, value]) => isPlain(value)));
}

const capitalise = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

/** "betslip-page" reads "Betslip Page". */
export function toCapitalCase(text: string): string {
  return text
    .split(/[^a-zA-Z0-9]+/)
    .filter(Boolean)
    .map(capitalise)
    .join(' ');
}

/** "loginStatus" and "login_status" both read "Login Status". */
export function toTitleCase(name: string): string {
  return toCapitalCase(name.replace(/([a-z0-9])([A-Z])/g, '$1 $2'));
}
