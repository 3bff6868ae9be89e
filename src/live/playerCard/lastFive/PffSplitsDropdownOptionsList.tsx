/*
 * Lists the two choices of games, the default one and the one for opponents like the coming one,
 * above a note on the provider. Selection is worked out by comparing values, so at most one is
 * ticked as long as the two values differ.
 */
import { Column, Icon, Text } from '#/design-system/sportsbook';
import { getSplitType, L5_STAT_CARD_DISPLAY_TYPE_DEFAULT, type StatCardDisplayType } from './displayTypes';
import { PffSplitsDropdownOption } from './PffSplitsDropdownOption';

export interface PffSplitsProps {
  /** In what the coming opponent is like others: "coverage" or "defense". */
  pffComparedDefenseType: string | undefined;
  pffComparedTeam: string | undefined;
  selectedOption: StatCardDisplayType;
  toggleAction(option: StatCardDisplayType): void;
}

export function PffSplitsDropdownOptionsList({
  pffComparedDefenseType,
  pffComparedTeam,
  selectedOption,
  toggleAction,
}: PffSplitsProps) {
  // Derived once and used both as the value reported and for the tick. Were they derived apart, a
  // choice could be stored that no option recognises.
  const splitType = getSplitType(pffComparedDefenseType);
  return (
    <Column paddingX="screenEdge" gap="siblingSpace">
      <PffSplitsDropdownOption
        value={L5_STAT_CARD_DISPLAY_TYPE_DEFAULT}
        isSelectedOption={selectedOption === L5_STAT_CARD_DISPLAY_TYPE_DEFAULT}
        toggleAction={toggleAction}
      />
      <PffSplitsDropdownOption
        value={splitType}
        isSelectedOption={selectedOption === splitType}
        pffComparedDefenseType={pffComparedDefenseType}
        pffComparedTeam={pffComparedTeam}
        hasPffMark
        toggleAction={toggleAction}
      />
      <Column backgroundColor="cardHighlight" borderRadius={4} padding="base" gap="siblingSpace">
        <Icon name="pffPoweredBy" width={80} height={10} />
        <Text fontSize="subtitle">{QVLocalisedString('playerCard.pff.desc')}</Text>
      </Column>
    </Column>
  );
}
