/*
 * Draws one choice of the sheet as a radio button, with a title, a description and a tick when it
 * is selected. It holds no state: a press reports the value to the parent and then logs it, and
 * the new selection comes back as a prop.
 */
import { EventNames, FilterNames, ModuleNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Column, Icon, Row, Text, Touchable } from '#/design-system/sportsbook';
import { getOptionCopy, type StatCardDisplayType } from './displayTypes';

interface PffSplitsDropdownOptionProps {
  value: StatCardDisplayType;
  isSelectedOption: boolean;
  /**
   * Both comparison fields are optional, because the default choice is drawn without them. They
   * affect the copy, not the value reported.
   */
  pffComparedDefenseType?: string;
  pffComparedTeam?: string;
  /** The figures are the provider's. */
  hasPffMark?: boolean;
  toggleAction(value: StatCardDisplayType): void;
}

export function PffSplitsDropdownOption({
  value,
  isSelectedOption,
  pffComparedDefenseType,
  pffComparedTeam,
  hasPffMark = false,
  toggleAction,
}: PffSplitsDropdownOptionProps) {
  const { analytics } = useDependencies();
  const { title, description } = getOptionCopy(pffComparedDefenseType, pffComparedTeam);
  // Runs on any press, so pressing the choice that is already selected reports and logs it again.
  // The parent is told first, so the change does not depend on the logging.
  function choose() {
    toggleAction(value);
    analytics.log(EventNames.PLAYER_CARD_FILTER_APPLIED, () => ({
      filterName: FilterNames.PLAYER_CARD_RECENT_PERFORMANCE,
      filterValue: value,
      module: ModuleNames.PLAYER_CARD,
    }));
  }
  return (
    <Touchable
      effect="opacity"
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelectedOption }}
      onInteraction={choose}
    >
      <Row alignChildren="center" paddingY="siblingSpace">
        <Column fill>
          <Row alignChildren="center" gap="siblingSpace">
            <Text fontVariation={isSelectedOption ? 'bold' : 'default'} color={isSelectedOption ? 'link' : 'copy'}>
              {title}
            </Text>
            {hasPffMark && <Icon name="pffPoweredBy" width={80} height={10} fill="contentSubtle" />}
          </Row>
          <Text fontSize="subtitle" color="subCopy">
            {description}
          </Text>
        </Column>
        {isSelectedOption && <Icon name="tick" size={20} fill="link" />}
      </Row>
    </Touchable>
  );
}
