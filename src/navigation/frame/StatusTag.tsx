import { Icon } from '#/design-system/sportsbook/icons/Icon';
import type { IconName } from '#/design-system/sportsbook/icons/iconSets';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { BackgroundColor, TextColor } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';

export const STATUS_TAG_HEIGHT = 40;

interface StatusTagProps {
  backgroundColor: BackgroundColor;
  icon: IconName;
  textColor: TextColor;
  text: string;
}

/** A pill with an icon and one line of text. */
export function StatusTag({ backgroundColor, icon, textColor, text }: StatusTagProps) {
  return (
    <Row
      height={STATUS_TAG_HEIGHT}
      backgroundColor={backgroundColor}
      shadow={{ orientation: 'down', blur: 4 }}
      borderRadius={STATUS_TAG_HEIGHT / 2}
      paddingX={16}
      alignChildren="center"
      contentDistribution="space-evenly"
    >
      <Icon name={icon} size={17} fill={textColor} />
      <Text color={textColor} marginLeft="smaller" numberOfLines={1}>
        {text}
      </Text>
    </Row>
  );
}
