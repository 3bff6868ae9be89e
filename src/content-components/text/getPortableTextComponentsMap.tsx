/*
 * Builds the table by which the portable text renderer turns blocks, lists, marks and unknown
 * parts into the app's own text components. The text colour is fixed when the table is built, and
 * the heading, paragraph and list item functions close over it. List items need extra work,
 * because the renderer hands over their text and nested lists as one row of children.
 */
import type { PortableTextReactComponents } from '@portabletext/react';
import { Children, type ReactNode } from 'react';
import type { RawColor } from '#/design-system/styles/ColorRGB';
import { BodyText, Box, Flex, HeaderText, Icon, MetaDataText, Text } from '#/design-system/talvora';
import { GeneralAdd } from '#/design-system/talvora/icon/generalIcons';
import { useExtendedTheme } from '../theme/useExtendedTheme';

interface WithChildren {
  children?: ReactNode;
}

const Plain = ({ children }: WithChildren) => <BodyText>{children}</BodyText>;

const List = ({ children }: WithChildren) => (
  <Box py="space3" gap="space3">
    {children}
  </Box>
);

interface ListItemProps extends WithChildren {
  item: { children: readonly { _type: string }[] };
  marker: ReactNode;
  color: RawColor;
}

function ListItem({ item, marker, color, children }: ListItemProps) {
  // The marker's box is as high as one line of body text, so the marker stays centred on the first
  // line when the text wraps.
  const lineHeight = useExtendedTheme().lineHeights.bodyMediumRegular;
  // The lists of the next level are an item's last children. They stand under its text, not in the line.
  const parts = Children.toArray(children);
  // Counts back from the end, as `toArray` drops empty children and may leave fewer parts than the
  // item has. Two spans and one nested list make three parts, so `textEnd` is 2: parts 0 and 1 are
  // text, part 2 goes below.
  const textEnd = parts.length - item.children.filter(({ _type }) => _type === '@list').length;
  return (
    <Flex gap="space1">
      <Box height={lineHeight} justifyContent="center">
        {marker}
      </Box>
      <Box flex={1}>
        <BodyText textAlign="left" color={color}>
          {parts.slice(0, textEnd)}
        </BodyText>
        {parts.slice(textEnd)}
      </Box>
    </Flex>
  );
}

/** How each part of an editor's text is drawn. A mark changes only what it stands for: the line goes on around it. */
export function getPortableTextComponentsMap(color: RawColor): PortableTextReactComponents {
  // Six heading levels share four sizes: `h4` to `h6` look the same. The role makes each of them a
  // heading for screen readers too.
  const heading =
    (size: 'sm' | 'md' | 'lg' | 'xl') =>
    ({ children }: WithChildren) => (
      <HeaderText size={size} textAlign="left" color={color} accessibilityRole="header">
        {children}
      </HeaderText>
    );
  const paragraph = ({ children }: WithChildren) => (
    <BodyText textAlign="left" color={color}>
      {children}
    </BodyText>
  );
  // With `hardBreak` off, the renderer leaves a newline in the string, and the native text breaks
  // the line there.
  return {
    types: {},
    block: {
      h1: heading('xl'),
      h2: heading('lg'),
      h3: heading('md'),
      h4: heading('sm'),
      h5: heading('sm'),
      h6: heading('sm'),
      normal: paragraph,
      blockquote: paragraph,
    },
    list: { bullet: List, number: List },
    listItem: {
      bullet: ({ value, children }) => (
        <ListItem item={value} marker={<Icon as={GeneralAdd} color={color} />} color={color}>
          {children}
        </ListItem>
      ),
      // `index` counts from 0 within its list, so the third item is marked `3:`.
      number: ({ value, index, children }) => (
        <ListItem item={value} marker={<BodyText strong color={color}>{`${index + 1}:`}</BodyText>} color={color}>
          {children}
        </ListItem>
      ),
    },
    marks: {
      strong: ({ children }) => (
        <Text fontFamily="bodyMediumStrong" fontWeight="bodyMediumStrong" color={color}>
          {children}
        </Text>
      ),
      em: ({ children }) => <Text fontStyle="italic">{children}</Text>,
      code: ({ children }) => <MetaDataText>{children}</MetaDataText>,
      underline: ({ children }) => <Text decoration="underline">{children}</Text>,
      'strike-through': ({ children }) => <Text decoration="line-through">{children}</Text>,
      // Keeps the words of a link only: its address isn't used, and nothing here can be pressed.
      link: ({ children }) => children,
    },
    hardBreak: false,
    // `types` is empty, so each custom block comes here and leaves nothing behind, whereas unknown
    // marks, lists and styles keep their words.
    unknownType: () => null,
    unknownMark: ({ children }) => children,
    // A component of its own, or the renderer would take every list for an unknown one.
    unknownList: (list) => <List {...list} />,
    unknownListItem: Plain,
    unknownBlockStyle: Plain,
  };
}
