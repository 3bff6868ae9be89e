import { Fragment, type ReactNode } from 'react';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text, type TextProps } from '#/design-system/sportsbook/text/Text';
import { useOpenAddress } from '#/navigation/links/useOpenAddress';
import { type HtmlElement, type HtmlNode, type HtmlText, isElement, parseHtmlTree } from './htmlTree';

const blockTags = ['p', 'div', 'ul', 'ol', 'li'];

const isBlock = (node: HtmlNode): node is HtmlElement =>
  isElement(node) && (blockTags.includes(node.name) || node.children.some(isBlock));
const isBlank = (nodes: readonly HtmlNode[]) => nodes.every((node) => !isElement(node) && node.text.trim() === '');

const isWithin = (element: HtmlElement | undefined, tag: string): boolean =>
  element !== undefined && (element.name === tag || isWithin(element.parent, tag));

function readInlineStyle({ attributes: { style = '' } }: HtmlElement): Readonly<Record<string, string | undefined>> {
  const properties = style.split(';').map((property) => property.split(':').map((part) => part.trim().toLowerCase()));
  return Object.fromEntries(properties);
}

/** The inline style is that of the element around the text; `b` and `u` reach further down. */
function styleOf({ parent }: HtmlText): TextProps {
  const { 'font-weight': weight = '', 'text-decoration-line': line } = readInlineStyle(parent);
  const isBold = ['700', 'bold'].includes(weight) || isWithin(parent, 'b');
  const isUnderlined = line === 'underline' || parent.name === 'a' || isWithin(parent, 'u');
  return { ...(isBold && { fontVariation: 'bold' }), ...(isUnderlined && { textDecorationLine: 'underline' }) };
}

function isForSpanish({ children: [first] }: HtmlElement) {
  return first !== undefined && !isElement(first) && /^\s*aqu[ií]\s*$/i.test(first.text);
}

interface PromotionDetailsHTMLProps {
  html: string | undefined;
  fontSize?: TextProps['fontSize'];
  /** The customer would rather read it in Spanish. */
  onSpanishTranslateLinkClicked?: () => void;
}

/** Draws what the promotions service says about an offer: paragraphs, lists and links. */
export function PromotionDetailsHTML({ html, fontSize, onSpanishTranslateLinkClicked }: PromotionDetailsHTMLProps) {
  const openAddress = useOpenAddress();
  function drawInline(node: HtmlNode, key: number): ReactNode {
    if (!isElement(node)) {
      return (
        <Text key={key} {...styleOf(node)}>
          {node.text}
        </Text>
      );
    }
    if (node.name === 'br') return '\n';
    const content = node.children.map(drawInline);
    const { href } = node.attributes;
    if (node.name !== 'a' || !href) return <Fragment key={key}>{content}</Fragment>;
    function open(address: string) {
      if (isElement(node) && isForSpanish(node)) onSpanishTranslateLinkClicked?.();
      openAddress(address);
    }
    return (
      <Text key={key} color="link" accessibilityRole="link" onPress={() => open(href)}>
        {content}
      </Text>
    );
  }

  function drawBlock(element: HtmlElement, key: number): ReactNode {
    const { name, number, children } = element;
    if (name === 'li') {
      return (
        <Row key={key} width="100%">
          <Text fontSize={fontSize} aria-hidden>
            {number === undefined ? '•' : `${number}.`}
          </Text>
          <Column fill paddingLeft="base">
            {drawBlocks(children)}
          </Column>
        </Row>
      );
    }
    return (
      <Column
        key={key}
        width="100%"
        // The markup's own line breaks, which would keep paragraphs apart, aren't drawn.
        marginTop={name === 'p' ? (key > 0 ? 'smaller' : 0) : 'smallest'}
        accessibilityRole={/^[uo]l$/.test(name) ? 'list' : undefined}
      >
        {drawBlocks(children)}
      </Column>
    );
  }

  /** What follows each other within a paragraph makes one text. */
  function drawBlocks(nodes: readonly HtmlNode[]): ReactNode[] {
    const groups: HtmlNode[][] = [];
    for (const node of nodes) {
      const last = groups.at(-1);
      if (last?.[0] && !isBlock(node) && !isBlock(last[0])) last.push(node);
      else groups.push([node]);
    }
    // Between blocks the markup has line breaks of its own.
    return groups
      .filter((group) => !isBlank(group))
      .map((group, key) => {
        const [first] = group;
        if (first && isBlock(first)) return drawBlock(first, key);
        return (
          <Text key={key} fontSize={fontSize}>
            {group.map(drawInline)}
          </Text>
        );
      });
  }

  if (!html) return null;
  return <Column width="100%">{drawBlocks(parseHtmlTree(html))}</Column>;
}
