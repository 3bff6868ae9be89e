/*
 * Joins the period ids that a card carries with their descriptions from the meta, and hands the
 * result to PeriodLine to draw. A pick comes back as an id, goes to the owner of the card if it is
 * a new one, and is logged.
 */
import type { BuilderCard, ExperienceMeta } from '#/services/betBuilder/experienceDocuments';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { logFilterAppliedThunk } from '../../analytics/cardEvents';
import { PeriodLine } from './PeriodLine';

interface PeriodProps {
  card: BuilderCard;
  meta: ExperienceMeta | undefined;
  onSelect(periodId: string): void;
}

/** Of a card that the content service has laid out. */
export function Period({ card: { type, availableOptions, selectedOptions }, meta, onSelect }: PeriodProps) {
  const dispatch = useStoreDispatch();
  const described = meta?.options.periods ?? {};
  const selectedId = selectedOptions?.periods?.[0] ?? '';
  // Without a list of offered periods the selected ones stand in for it. Ids that the meta doesn't
  // describe drop out of the choice.
  return (
    <PeriodLine
      cardType={type}
      periods={(availableOptions?.periods ?? selectedOptions?.periods ?? []).flatMap((id) => described[id] ?? [])}
      selectedPeriod={described[selectedId]}
      onSelect={(periodId) => {
        // The line that was chosen for the current one stays.
        if (periodId !== selectedId) onSelect(periodId);
        const filter = { filterName: 'periods', filterType: 'list', filterValue: periodId, cardType: type } as const;
        dispatch(logFilterAppliedThunk(filter));
      }}
    />
  );
}
