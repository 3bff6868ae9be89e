import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { TitleWithLine } from './subCardTitles';

const Line = ({ children }: { children: string }) => (
  <Text color="link" fontVariation="bold">
    {children}
  </Text>
);

interface SubCardTitleWithLineProps {
  /** With the line in its place. */
  title?: TitleWithLine;
  /** With the line below it. */
  plainTitle?: string;
  selectedLine?: number | string;
}

export function SubCardTitleWithLine({ title, plainTitle, selectedLine }: SubCardTitleWithLineProps) {
  if (title) {
    return (
      <Text shrink>
        {title.prefix}
        {title.parsedLine ? <Line>{title.parsedLine}</Line> : null}
        {title.suffix}
      </Text>
    );
  }
  return (
    <Column shrink>
      <Text>{plainTitle}</Text>
      <Text>
        <Line>{Number(selectedLine) ? String(selectedLine) : '--'}</Line>{' '}
        {QVLocalisedString('obp.cards.playerSubCard.orMore')}
      </Text>
    </Column>
  );
}
