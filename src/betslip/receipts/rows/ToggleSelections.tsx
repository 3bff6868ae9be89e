/*
 * Draws the row that folds and unfolds the list on a receipt. It keeps no state: the parent passes
 * expanded and has to change it in toggleAction, and the text, the arrow, the accessibility state
 * and the icon's test ID all follow from that flag.
 */
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { Content } from '../../model/receipts/receiptModel';

interface ToggleSelectionsProps {
  content: Content;
  expanded: boolean;
  toggleAction(): void;
}

/**
 * Contents that are worded as bets; one that isn't listed here gets the wording for selections.
 */
const severalBets: readonly Content[] = [Content.Straights, Content.Mixed, Content.RoundRobin];

/** Opens and closes the bets of a receipt, or the legs of its one bet. */
export function ToggleSelections({ content, expanded, toggleAction }: ToggleSelectionsProps) {
  const copy = QVLocalisedString('betReceipt.multiple.toggleSelections');
  // The order is hide, then show: Content.Mixed gives hideBets while expanded and viewBets while
  // collapsed.
  const [hide, show] = severalBets.includes(content)
    ? [copy.hideBets, copy.viewBets]
    : [copy.hideSelections, copy.openSelections];
  return (
    <Touchable
      direction="row"
      accessibilityRole="button"
      accessibilityState={{ expanded }}
      minHeight={44}
      paddingX="screenEdge"
      alignChildren="center"
      contentDistribution="space-between"
      backgroundColor="plain"
      testID="receipt-toggle-selections"
      onInteraction={toggleAction}
    >
      <Text color="primary" testID="receipt-toggle-selections-text">
        {expanded ? hide : show}
      </Text>
      <Icon
        name={expanded ? 'arrowUp' : 'arrowDown'}
        size={17}
        fill="primary"
        testID={`receipt-toggle-selections-${expanded ? 'expanded' : 'collapsed'}-icon`}
      />
    </Touchable>
  );
}
