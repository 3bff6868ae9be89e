import { scoreBoxMargins } from '#/design-system/sportsbook/constants/scoreStyling';
import { Column } from '#/design-system/sportsbook/layout/Column';
import type { BoxStyleProps, TextStyleProps } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';

export interface ScoreCellStyles extends Pick<TextStyleProps, 'fontVariation' | 'fontSize'> {
  /** Ground, border colour and radius; without them there is no box. */
  boxBorder?: Pick<BoxStyleProps, 'backgroundColor' | 'borderColor' | 'borderRadius'>;
  minWidth: number;
  paddingX?: BoxStyleProps['paddingX'];
}

/** The look of a figure in a box. */
export const boxed: ScoreCellStyles = {
  boxBorder: { backgroundColor: 'cardHighlight', borderColor: 'internal', borderRadius: 3 },
  fontVariation: 'default',
  fontSize: 'smallcopy',
  minWidth: 20,
  paddingX: 'smaller',
};

interface SharedBoxProps {
  value?: string;
  /** Never seen, but the cell is as wide as the wider of the two. */
  otherValue?: string;
  styles: ScoreCellStyles;
  noMargins?: boolean;
  testID?: string;
}

/** The cell of a score or a statistic. */
export function SharedBox({ value, otherValue, styles, noMargins = false, testID }: SharedBoxProps) {
  const { boxBorder, minWidth, paddingX, fontSize, fontVariation } = styles;
  return (
    <Column
      alignChildren="center"
      contentPosition="center"
      height={20}
      marginLeft="siblingSpace"
      minWidth={minWidth}
      paddingX={paddingX}
      {...(boxBorder && { borderWidth: 1, ...boxBorder })}
      {...(value && { accessible: true, accessibilityLabel: `current score ${value}` })}
    >
      <Text
        textAlign="center"
        fontSize={fontSize}
        fontVariation={fontVariation}
        testID={testID}
        {...(!noMargins && scoreBoxMargins)}
      >
        {value}
      </Text>
      {otherValue ? (
        <Text aria-hidden height={0} opacity={0} fontSize={fontSize} fontVariation={fontVariation} style={hidden}>
          {otherValue}
        </Text>
      ) : null}
    </Column>
  );
}

const hidden = { overflow: 'hidden' } as const;
