import LocalisedString from '#/config/copy/LocalisedString';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';

export const getToggleLabel = (isExpanded: boolean) =>
  LocalisedString(isExpanded ? 'betslip.fastbet.collapseFastBet' : 'betslip.fastbet.expandFastBet');

interface FastBetDetailsToggleProps {
  isExpanded: boolean;
  onInteraction(): void;
}

/** Shows or hides what stands below the header. */
export const FastBetDetailsToggle = ({ isExpanded, onInteraction }: FastBetDetailsToggleProps) => (
  <Touchable
    width={44}
    height={48}
    alignChildren="center"
    contentPosition="center"
    accessible
    accessibilityRole="button"
    accessibilityState={{ expanded: isExpanded }}
    accessibilityLabel={getToggleLabel(isExpanded)}
    testID="fast-bet-details-toggle"
    onInteraction={onInteraction}
  >
    <Icon
      name={isExpanded ? 'arrowDown' : 'arrowUp'}
      width={36}
      height={20}
      fill="link"
      testID="fast-bet-collapse-icon"
    />
  </Touchable>
);
