import { DisplaySize, useDisplaySize } from '#/design-system/sportsbook/display/displaySize';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';

export function BackToTop({ onPress }: { onPress: () => void }) {
  const isSmall = useDisplaySize() === DisplaySize.SMALL;
  return (
    <Touchable
      direction="row"
      alignChildren="center"
      gap="smaller"
      minHeight={44}
      paddingX="base"
      marginTop={isSmall ? 'base' : 0}
      accessibilityRole="button"
      effect="opacity"
      onInteraction={onPress}
    >
      <Text color="link" fontSize="smallcopy">
        {QVLocalisedString('footer.backToTop')}
      </Text>
      <Icon name="arrowAscending" size={15} fill="link" />
    </Touchable>
  );
}
