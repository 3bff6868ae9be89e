import { Column } from '#/design-system/sportsbook/layout/Column';
import type { TextColor, TextStyleProps } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';

interface BreakdownValueProps {
  value: string;
  label: string;
  /** At the far side of its row. */
  floatRight?: boolean;
  valueTextColor?: TextColor;
  valueFontVariation?: TextStyleProps['fontVariation'];
  /** The two texts add to it what they are. */
  testID?: string;
}

/** An amount above what it is. */
export function BreakdownValue({
  value,
  label,
  floatRight = false,
  valueTextColor = 'copy',
  valueFontVariation = 'default',
  testID,
}: BreakdownValueProps) {
  const textAlign = floatRight ? 'right' : 'left';
  return (
    <Column
      accessible
      // The other side says less.
      shrink={!floatRight}
      marginLeft={floatRight ? 'auto' : 0}
      marginRight={floatRight ? 0 : 'base'}
      alignChildren={floatRight ? 'end' : 'start'}
      testID={testID}
    >
      <Text
        color={valueTextColor}
        fontVariation={valueFontVariation}
        textAlign={textAlign}
        testID={testID && `${testID}-value`}
      >
        {value}
      </Text>
      <Text
        color="subCopy"
        fontSize="smallcopy"
        fontVariation="condensed"
        textAlign={textAlign}
        testID={testID && `${testID}-label`}
      >
        {label}
      </Text>
    </Column>
  );
}
