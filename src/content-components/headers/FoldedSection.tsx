import { type ReactNode, useState } from 'react';
import { ArrowAction } from '#/design-system/sportsbook/buttons/ArrowAction';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';

/** One line that opens what stands below it: for what goes before the prices of a page without moving them away. */
export function FoldedSection({ title, children }: { title: string; children: ReactNode }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Column backgroundColor="content" borderBottomWidth={1} borderBottomColor="internal">
      <ArrowAction expanded={isOpen} toggleSection={setIsOpen} accessibilityLabel={title}>
        <Text fontVariation="bold">{title}</Text>
      </ArrowAction>
      {isOpen && children}
    </Column>
  );
}
