/*
 * Stacks lines of text in a padded box, the first one large and strong, the others in medium size.
 */
import type { ColorToken } from '#/config/theme/tokens/themeTypes';
import type { RawColor } from '#/design-system/styles/ColorRGB';
import { BodyText, Box } from '#/design-system/talvora';

interface MultiLineTextProps {
  /**
   * Lines may repeat, since the position is the key. It also ends the test id: the second line is
   * `multiLine_line_1` by default. An empty list still draws the padded box.
   */
  lines: readonly string[];
  wrapperBackground?: ColorToken | RawColor;
  textColor?: ColorToken | RawColor;
  dataTestID?: string;
}

/** A title with lines of detail under it. */
export const MultiLineText = ({
  lines,
  wrapperBackground = 'backgroundLayer',
  textColor = 'contentDefault',
  dataTestID = 'multiLine',
}: MultiLineTextProps) => (
  <Box bg={wrapperBackground} p="space2" gap="space05" testID={dataTestID}>
    {lines.map((line, index) => (
      <BodyText
        key={index}
        size={index === 0 ? 'xl' : 'md'}
        strong={index === 0}
        color={textColor}
        testID={`${dataTestID}_line_${index}`}
      >
        {line}
      </BodyText>
    ))}
  </Box>
);
