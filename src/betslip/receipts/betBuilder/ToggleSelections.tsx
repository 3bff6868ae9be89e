/*
 * Draws the row that opens and closes the list of a receipt. It holds no state of its own: the
 * owner passes in whether the list is open and changes that when the row is pressed, and the
 * wording, the chevron and the accessibility state all follow from the same flag.
 */
import LocalisedString from '#/config/copy/LocalisedString';
import { BodyText, Icon, Touchable } from '#/design-system/talvora';
import { ArrowsChevronDown, ArrowsChevronUp } from '#/design-system/talvora/icon/iconSet';
import type { ReceiptContent } from './receiptRecords';

interface ToggleSelectionsProps {
  content: ReceiptContent;
  expanded: boolean;
  toggleAction(): void;
}

/** Opens and closes the bets of a receipt, or the legs of its one bet. */
export function ToggleSelections({ content, expanded, toggleAction }: ToggleSelectionsProps) {
  // The kind of content picks a pair of keys, and the expanded flag picks one of the two. Closed
  // "straights" give viewBets, open ones hideBets; contents other than "straights" and "mixed"
  // speak of selections instead.
  const [hide, show] =
    content === 'straights' || content === 'mixed'
      ? (['hideBets', 'viewBets'] as const)
      : (['hideSelections', 'openSelections'] as const);
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityState={{ expanded }}
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      minHeight={44}
      px="space4"
      bg="backgroundSurface"
      testID="receipt-toggle-selections"
      onPress={toggleAction}
    >
      <BodyText size="md" color="contentLink" testID="receipt-toggle-selections-text">
        {LocalisedString(`betReceipt.toggleSelections.${expanded ? hide : show}`)}
      </BodyText>
      <Icon
        as={expanded ? ArrowsChevronUp : ArrowsChevronDown}
        size="sm"
        color="contentLink"
        testID={`receipt-toggle-selections-${expanded ? 'expanded' : 'collapsed'}-icon`}
      />
    </Touchable>
  );
}
