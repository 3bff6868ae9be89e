/*
 * Turns copy written by operations, either one string or a list of paragraph objects, into a
 * column of HTML texts. The input is first brought down to a plain list of strings, and the
 * component then draws one text for each entry.
 */
import type { RemoteCopy } from '#/config/staticConfig/siteDataTypes';
import { Column } from '#/design-system/sportsbook/layout/Column';
import type { Space, TextColor } from '#/design-system/sportsbook/styles/styleProps';
import { HtmlText } from '#/design-system/sportsbook/text/HtmlText';

export interface RemoteCopyProps {
  data?: RemoteCopy;
  color?: TextColor;
  marginBottom?: Space;
  paddingBottom?: Space;
  centeredText?: boolean;
  testID?: string;
}

/**
 * Entries without a string in `copy` are dropped: `[{ copy: 'A' }, { text: 'B' }]` gives `['A']`,
 * and missing data gives an empty list.
 */
function paragraphsOf(data: RemoteCopy | undefined): string[] {
  if (typeof data === 'string') return [data];
  // It comes from outside: what has another form has nothing to say.
  return Array.isArray(data) ? data.map((paragraph) => paragraph?.copy).filter((copy) => typeof copy === 'string') : [];
}

/** Draws a text that operations have written. */
export function RemoteCopyRenderer({
  data,
  color = 'subCopy',
  marginBottom,
  paddingBottom,
  centeredText = false,
  testID,
}: RemoteCopyProps) {
  const paragraphs = paragraphsOf(data);
  // An empty column would still take up its margin and padding.
  if (paragraphs.length === 0) return null;
  return (
    <Column gap="siblingSpace" marginBottom={marginBottom} paddingBottom={paddingBottom} testID={testID}>
      {paragraphs.map((copy, index) => (
        <HtmlText
          key={index}
          fontSize="smallcopy"
          color={color}
          linkColor={color}
          textAlign={centeredText ? 'center' : undefined}
        >
          {copy}
        </HtmlText>
      ))}
    </Column>
  );
}
