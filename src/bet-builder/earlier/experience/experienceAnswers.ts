import type { GraphExperienceOnWire } from '#/services/betBuilder/graphExperience';

/** Any field may be null, at any depth. */
type Nullable<Value> = {
  [Field in keyof Value]: Value[Field] | null;
};

/** An experience as it comes: unchecked. */
export type ExperienceRecord = Nullable<Partial<GraphExperienceOnWire>>;

export interface ExperienceQueryData {
  getExperienceBySportexId?: ExperienceRecord | null;
}

export interface ExperienceUpdate {
  onUpdateExperienceSportexId?: ExperienceRecord | null;
}

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Lays an update over what is known: what is null in it hasn't changed. Before the first answer there is nothing to change. */
export function getExperienceSubscriptionData<Former extends ExperienceQueryData | null | undefined>(
  current: ExperienceQueryData | null | undefined,
  former: Former,
  { onUpdateExperienceSportexId: update }: ExperienceUpdate,
): Former | ExperienceQueryData {
  const known = current?.getExperienceBySportexId;
  if (!update || !known) return former;
  const changes = Object.entries(update).flatMap(([field, value]) => {
    if (value === null) return [];
    const before = known[field as keyof ExperienceRecord];
    // Of a record's own fields, those that come take the place of the former ones whole.
    return [[field, isRecord(before) && isRecord(value) ? { ...before, ...value } : value]];
  });
  return { ...current, getExperienceBySportexId: { ...known, ...Object.fromEntries(changes) } };
}
