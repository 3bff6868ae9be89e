import { openExternalUrl } from '#/shell/openExternalUrl';
import { parseHtmlRuns, type TextRun } from './htmlRuns';
import { Text, type TextProps } from './Text';

interface HtmlTextProps extends Omit<TextProps, 'children'> {
  children: string;
  linkColor?: TextProps['color'];
}

function styleOf({ isBold, isItalic }: TextRun): TextProps {
  return { ...(isBold && { fontVariation: 'bold' }), ...(isItalic && { style: { fontStyle: 'italic' } }) };
}

/** Draws a service's text with its inline markup: bold, italic, line breaks and links. */
export function HtmlText({ children, linkColor = 'link', ...props }: HtmlTextProps) {
  return (
    <Text {...props}>
      {parseHtmlRuns(children).map((run, index) => {
        const { href, text } = run;
        const link: TextProps = href
          ? {
              accessibilityRole: 'link',
              color: linkColor,
              textDecorationLine: 'underline',
              onPress: () => void openExternalUrl(href),
            }
          : {};
        return (
          <Text key={index} {...styleOf(run)} {...link}>
            {text}
          </Text>
        );
      })}
    </Text>
  );
}
