import type { LineOption } from '#/services/betBuilder/experienceDocuments';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { logLineUpdatedThunk } from '../../analytics/cardEvents';
import type { LineChangeMethod } from './LineSlider';

export function useLogLineChange(cardType = '', templateName = '', line: Partial<LineOption> | undefined) {
  const dispatch = useStoreDispatch();
  const { value: previousLine, min, max } = line ?? {};
  return (newLine: number, method: LineChangeMethod) =>
    void dispatch(logLineUpdatedThunk({ cardType, templateName, method, previousLine, newLine, min, max }));
}
