import type { PortableTextBlock } from '@portabletext/react';
import { CMSAppText } from '#/content-components/text/CMSAppText';
import { Icon } from '#/content-components/theme/Icon';
import { withoutMargins } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Text } from '#/design-system/sportsbook/text/Text';
import { Box, Flex, HeaderText } from '#/design-system/talvora';
import type { LayoutIcon } from '#/markets/odds/layoutIcons';
import { useNavigation } from '#/navigation/router/useNavigation';
import { mapStringIconToComponent } from '../components/pageIcons';

interface GridModalContentProps {
  modalContent: {
    icon?: LayoutIcon;
    title?: string;
    modalBody?: PortableTextBlock[];
    /** Starts the game. */
    onClick?: () => void;
  };
}

const ICON_SIZE = 80;

/** What a game of a grid is about, and the button that starts it. */
export function GridModalContent({ modalContent }: GridModalContentProps) {
  const { icon, title = '', modalBody = [], onClick } = modalContent;
  const { goBackWithinSite } = useNavigation();
  const iconProps = mapStringIconToComponent(icon, ICON_SIZE);
  function play() {
    goBackWithinSite();
    onClick?.();
  }
  return (
    <Box flex={1} bg="backgroundSurface" pb="space5">
      {iconProps && (
        <Flex justify="center" mt="space6">
          <Icon width={ICON_SIZE} height={ICON_SIZE} {...iconProps} />
        </Flex>
      )}
      <HeaderText size="xxl" textAlign="center" my="space3">
        {title}
      </HeaderText>
      <Flex justify="center">
        <Box bg="brandPrimaryDefault">
          <Text fontSize="smallcopy" color="copyDarkBackground" margin="smallest">
            {QVLocalisedString('modal.availability.title')}
          </Text>
        </Box>
      </Flex>
      <ScrollView>
        <Box p="space4" pb="space12">
          <CMSAppText text={modalBody} backgroundColor="backgroundSurface" />
        </Box>
      </ScrollView>
      <Button
        text={`Play ${title}`}
        fill
        minHeight={44}
        {...withoutMargins}
        marginLeft={20}
        marginRight={20}
        onInteraction={play}
      />
    </Box>
  );
}
