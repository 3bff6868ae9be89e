import { parseHtmlRuns } from './htmlRuns';
import { Text, type TextProps } from './Text';

/** The marks of Markdown that change how a sentence looks, as tags. Of a link the words remain. */
const markdownToHtml = (text: string) =>
  text
    .replace(/\[([^\]]*)\]\([^)]*\)/g, '$1')
    .replace(/(\*\*|__)(?=\S)(.+?)\1/g, '<strong>$2</strong>')
    .replace(/\*(?=\S)(.+?)\*/g, '<em>$1</em>')
    .replace(/\b_(?=\S)(.+?)_\b/g, '<em>$1</em>');

interface ParseStringToStyledElementsProps extends Omit<TextProps, 'children'> {
  children: string;
}

/** Draws a service's sentence with what it stresses, written in Markdown or with tags. Nothing in it can be pressed. */
export const ParseStringToStyledElements = ({ children, ...props }: ParseStringToStyledElementsProps) => (
  <Text {...props}>
    {parseHtmlRuns(markdownToHtml(children)).map(({ text, isBold, isItalic }, index) => (
      <Text key={index} {...(isBold ? { fontVariation: 'bold' } : isItalic && { fontVariation: 'condensed' })}>
        {text}
      </Text>
    ))}
  </Text>
);
