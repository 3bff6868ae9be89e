/*
 * Picks the text component for a name by its variant. The bold and body variants follow the font
 * size and line count they are given; the label variant ignores both and keeps one line in its own
 * type. A ranking is drawn only before a body name, which can shrink to leave room for it.
 */
import { BodyText, Flex, HeaderText, LabelText } from '#/design-system/talvora';
import type { MarketLabelProps } from './runnerDetails';

interface MarketLabelMainTextProps extends Pick<MarketLabelProps, 'textVariant' | 'fontSize' | 'label' | 'ranking'> {
  numberOfLines?: number;
}

export function MarketLabelMainText({
  textVariant,
  fontSize = 14,
  label,
  ranking,
  numberOfLines,
}: MarketLabelMainTextProps) {
  // Three lines are set closer to save height: size 10.5 gives 11.5 a line and 34.5 in all, while
  // size 14 in two lines gives 16 a line and 32 in all.
  const lineHeight = fontSize + (numberOfLines === 3 ? 1 : 2);
  switch (textVariant) {
    case 'bold':
      return (
        <HeaderText
          size="sm"
          fontSize={fontSize}
          lineHeight={lineHeight}
          color="contentDefault"
          numberOfLines={numberOfLines}
          ellipsizeMode="tail"
          testID="market_label_bold_variant"
        >
          {label}
        </HeaderText>
      );
    case 'label':
      return (
        <LabelText color="contentDefault" numberOfLines={1} testID="market_label_label_text_variant">
          {label}
        </LabelText>
      );
    case 'body': {
      const name = (
        <BodyText
          // Above a second line a name has one line only: narrow letters keep it whole and as large as what follows.
          fontFamily={numberOfLines === 1 ? 'metadataMedium' : undefined}
          fontSize={fontSize}
          lineHeight={lineHeight}
          color="contentDefault"
          numberOfLines={numberOfLines}
          ellipsizeMode="tail"
          flexShrink={1}
          testID="market_label_body_text_variant"
        >
          {label}
        </BodyText>
      );
      // Compared with undefined, so that a rank of 0 is still shown.
      if (ranking === undefined) return name;
      return (
        <Flex gap="space1">
          <LabelText size="sm" color="contentSubtle" mt="space05">
            {ranking}
          </LabelText>
          {name}
        </Flex>
      );
    }
    // The variant is optional, and without one no name is drawn.
    default:
      return null;
  }
}
