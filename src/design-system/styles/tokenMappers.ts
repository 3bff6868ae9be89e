/*
 * Pairs the token tables with the row that stands in when a caller's key is missing or unknown,
 * and offers the typography mappers from the same object. An `xl` checkbox thus gets the `md` row,
 * 18 wide.
 */
import { tokenMaps } from './tokenMaps';
import { typographyMappers } from './typographyMappers';

/** Looks a row up by its key; an unknown or missing key gives the fallback row. */
const rowOf =
  <Rows extends object>(rows: Rows, fallback: keyof Rows) =>
  (key?: keyof Rows | (string & {})): Rows[keyof Rows] =>
    key !== undefined && Object.hasOwn(rows, key) ? rows[key as keyof Rows] : rows[fallback];

export const tokenMappers = {
  checkbox: rowOf(tokenMaps.checkbox, 'md'),
  radioButton: rowOf(tokenMaps.radioButton, 'md'),
  // Takes no key: the caller receives all states and picks one itself.
  switch: () => tokenMaps.switch,
  input: rowOf(tokenMaps.input, 'base'),
  dataChunk: rowOf(tokenMaps.dataChunk, 'md'),
  fixedBanner: rowOf(tokenMaps.fixedBanner, 'neutral'),
  floatingBanner: rowOf(tokenMaps.floatingBanner, 'neutral'),
  inlineMessage: rowOf(tokenMaps.inlineMessage, 'neutral'),
  toast: rowOf(tokenMaps.toast, 'neutral'),
  progressBar: rowOf(tokenMaps.progressBar, 'positive'),
  ...typographyMappers,
};
