/*
 * Builds the callback that logs a line change or a refused entry, adding the card's type, its
 * title and the line's range to what the caller reports.
 */
import type { LineOption } from '#/services/betBuilder/experienceDocuments';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { logLineUpdatedThunk } from '../../analytics/cardEvents';

interface LineChange {
  method: 'slider' | 'input';
  newLine?: number;
  /** Why the line stays as it was. */
  error?: 'invalid_line';
}
export type LogLineChange = (change: LineChange) => void;

export function useLogLineChange(
  cardType = '',
  templateName = '',
  line: Partial<LineOption> | undefined,
): LogLineChange {
  const dispatch = useStoreDispatch();
  // Taken from the line of the current render, so previousLine is the value before the change.
  const { value: previousLine, min, max } = line ?? {};
  return (change) => void dispatch(logLineUpdatedThunk({ cardType, templateName, previousLine, min, max, ...change }));
}
