/** Which games the card compares with the line. */
export const L5_STAT_CARD_DISPLAY_TYPE_DEFAULT = 'default';
export const L5_STAT_CARD_DISPLAY_TYPE_PFF_COVERAGE = 'pff_coverage';
export const L5_STAT_CARD_DISPLAY_TYPE_PFF_DEFENSE = 'pff_defense';

export type StatCardDisplayType =
  | typeof L5_STAT_CARD_DISPLAY_TYPE_DEFAULT
  | typeof L5_STAT_CARD_DISPLAY_TYPE_PFF_COVERAGE
  | typeof L5_STAT_CARD_DISPLAY_TYPE_PFF_DEFENSE;

export const getDisplayTypeTitle = (type: StatCardDisplayType) =>
  QVLocalisedString(`playerCard.pff.dropdown_options.l5_stat_card_display_type_${type}`);

/** The split that goes with the kind of likeness between the coming opponent and others. */
export const getSplitType = (comparedDefenseType: string | undefined): StatCardDisplayType =>
  comparedDefenseType === 'defense' ? L5_STAT_CARD_DISPLAY_TYPE_PFF_DEFENSE : L5_STAT_CARD_DISPLAY_TYPE_PFF_COVERAGE;

const splitCopy = { coverage: 'pff_coverage', defense: 'pff_defense' } as const;

/** Without a known kind of likeness an option reads as the plain last five games. */
export function getOptionCopy(comparedDefenseType: string | undefined, comparedTeam = '') {
  const split =
    comparedDefenseType === 'coverage' || comparedDefenseType === 'defense' ? comparedDefenseType : undefined;
  const key = split ? splitCopy[split] : 'default';
  return {
    title: QVLocalisedString(`playerCard.lastFiveStatCard.${key}.title`),
    description: QVLocalisedString(`playerCard.lastFiveStatCard.${key}.desc`).replace(
      '{TEAM}',
      // Function: a name is no pattern.
      () => comparedTeam,
    ),
  };
}
