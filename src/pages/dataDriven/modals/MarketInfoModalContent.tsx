import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { BodyText, Box, Flex, HeaderText } from '#/design-system/talvora';
import { FeedbackInformationCircle } from '#/design-system/talvora/icon/generalIcons';

/** The rules of a market in full. */
export const MarketInfoModalContent = ({ modalContent }: { modalContent: { pillDescription?: string } }) => (
  <Box flex={1} bg="backgroundBase" pb="space5">
    <Flex bg="coreNavyD4" justify="center" align="center" minHeight={52}>
      <Icon name="hero" width={88} height={52} />
    </Flex>
    <ScrollView>
      <Box p="space4">
        <Flex gap="space1" pb="space2" align="center">
          <FeedbackInformationCircle width={20} height={20} color={useStyleTheme().textColors.primaryAccent} />
          <HeaderText>{QVLocalisedString('marketBlurbs.modal.fullDetails')}</HeaderText>
        </Flex>
        <BodyText color="contentDefault">{modalContent.pillDescription}</BodyText>
      </Box>
    </ScrollView>
  </Box>
);
