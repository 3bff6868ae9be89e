import { BodyText, Flex } from '#/design-system/talvora';
import { TalvoraIcon } from '#/design-system/shared/icons/TalvoraIcon';

/** Says that some legs are left out of the bet, and why. */
export const LegWarningMessage = ({ message }: { message: string }) => (
  <Flex align="center" gap="space3" p="space2" borderRadius={4} bg="systemWarningBackgroundSubtle">
    <TalvoraIcon iconName="FeedbackWarningDiamond" size="sm" color="systemWarningContentOnSubtle" />
    <BodyText flex={1} color="systemWarningContentOnSubtle">
      {message}
    </BodyText>
  </Flex>
);
