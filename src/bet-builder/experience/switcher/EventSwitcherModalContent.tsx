import { SheetOption } from '#/design-system/sheets/bottomSheet/SheetOption';
import type { SwitcherCompetition } from './switcherGames';

interface EventSwitcherModalContentProps {
  availableCompetitions: readonly SwitcherCompetition[];
  selectedCompetitionId: string;
  onSelect(competition: SwitcherCompetition): void;
}

/** The competitions with games to build a bet on. */
export const EventSwitcherModalContent = ({
  availableCompetitions,
  selectedCompetitionId,
  onSelect,
}: EventSwitcherModalContentProps) =>
  availableCompetitions.map((competition, index) => {
    const { competitionId, competitionName } = competition;
    const isSelected = competitionId === selectedCompetitionId;
    return (
      <SheetOption
        key={competitionId}
        label={competitionName}
        accessibilityLabel={QVLocalisedString('obp.eventSwitcher.accessibility.competitionSelector', {
          competition: competitionName,
          index: index + 1,
          total: availableCompetitions.length,
          selectedLabel: isSelected ? 'Selected' : '',
        }).trim()}
        isSelected={isSelected}
        onSelect={() => onSelect(competition)}
      />
    );
  });
