import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import type { IconName } from '#/design-system/sportsbook/icons/iconSets';
import type { TextColor, TextStyleProps } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';

interface BreakdownValueProps {
  value: string;
  label: string;
  /** At the far side of its row. */
  floatRight?: boolean;
  valueTextColor?: TextColor;
  valueFontVariation?: TextStyleProps['fontVariation'];
  icon?: IconName;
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
  icon,
  testID,
}: BreakdownValueProps) {
  const textAlign = floatRight ? 'right' : 'left';
  return (
    <Column
      accessible
      marginLeft={floatRight ? 'auto' : 0}
      marginRight={floatRight ? 0 : 'base'}
      alignChildren={floatRight ? 'end' : 'start'}
      testID={testID}
    >
      <Row alignChildren="center" gap={3}>
        {icon && <Icon name={icon} size={15} />}
        <Text
          color={valueTextColor}
          fontVariation={valueFontVariation}
          textAlign={textAlign}
          testID={testID && `${testID}-value`}
        >
          {value}
        </Text>
      </Row>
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
