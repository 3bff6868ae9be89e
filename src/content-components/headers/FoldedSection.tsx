import { type ReactNode, useState } from 'react';
import { KeptView } from '#/design-system/layers/KeptView';
import { ArrowAction } from '#/design-system/sportsbook/buttons/ArrowAction';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text, type TextProps } from '#/design-system/sportsbook/text/Text';

interface FoldedSectionProps {
  title: string;
  titleSize?: TextProps['fontSize'];
  /** For screen readers, where the title alone wouldn't tell. */
  label?: string;
  /** Before the title. */
  tag?: ReactNode;
  startsOpen?: boolean;
  /** A line above its title, and one below while it is open, set it off from what stands around it. */
  hasRuledTitle?: boolean;
  children: ReactNode;
}

/** One line that opens what stands below it: for what goes before the prices of a page without moving them away. */
export function FoldedSection({
  title,
  titleSize,
  label = title,
  tag,
  startsOpen = false,
  hasRuledTitle = false,
  children,
}: FoldedSectionProps) {
  const [isOpen, setIsOpen] = useState(startsOpen);
  const [wasOpened, setWasOpened] = useState(startsOpen);
  if (isOpen && !wasOpened) setWasOpened(true);
  return (
    <Column backgroundColor="content" borderBottomWidth={1} borderBottomColor="internal">
      <Column
        borderTopWidth={hasRuledTitle ? 1 : 0}
        borderBottomWidth={hasRuledTitle && isOpen ? 1 : 0}
        borderColor="internal"
      >
        <ArrowAction expanded={isOpen} toggleSection={setIsOpen} accessibilityLabel={label}>
          {tag}
          <Text shrink fontSize={titleSize} fontVariation="bold" numberOfLines={2}>
            {title}
          </Text>
        </ArrowAction>
      </Column>
      {wasOpened && <KeptView isShown={isOpen}>{children}</KeptView>}
    </Column>
  );
}
