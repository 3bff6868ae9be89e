import { StyleSheet } from 'react-native';
import { GeneralShareIOS } from '#/design-system/talvora/icon/generalIcons';
import { Box, Button, Flex, Icon, Image } from '#/design-system/talvora';
import { roomForText } from '#/config/theme/textScale';
import { HERO_CARD_IMAGE_URL } from './pictures';

interface PassTheLegHeroCardProps {
  onPressHowItWorks: () => void;
  onPressInviteFriends?: () => void;
  onPressCreateGroupBuild?: () => void;
  isCreatingNewGroupBuild?: boolean;
  /** As many as a customer may hold are there. */
  isCreationDisabled?: boolean;
}

const HEIGHT = 170;
const WIDEST = 480;
/** The card is dark in both themes. */
const onDarkGround = { contentColour: 'coreWhite', borderColor: 'coreWhiteTint060' } as const;
/** Two labels share the width of the narrowest phone. */
const narrow = { spacing: { x: 'space1', y: 'space2' } } as const;

/** What the feature is about, with its ways on. */
export function PassTheLegHeroCard({
  onPressHowItWorks,
  onPressInviteFriends,
  onPressCreateGroupBuild,
  isCreatingNewGroupBuild,
  isCreationDisabled,
}: PassTheLegHeroCardProps) {
  const labels = QVLocalisedString('passTheLeg.heroCard.buttons');
  const shared = { flex: 1, minHeight: roomForText(44) } as const;
  return (
    <Box
      width="100%"
      maxWidth={WIDEST}
      height={HEIGHT}
      alignSelf="center"
      borderRadius="borderRadius040"
      overflow="hidden"
      bg="coreBlueD3"
    >
      <Image src={HERO_CARD_IMAGE_URL} resizeMode="cover" style={StyleSheet.absoluteFill} aria-hidden />
      <Flex position="absolute" bottom={0} left={0} right={0} align="stretch" gap="space2" p="space3">
        <Button
          {...shared}
          variant="transparent"
          label={labels.howItWorks}
          overrides={{ ...narrow, ...onDarkGround }}
          testID="how-it-works-button"
          onPress={onPressHowItWorks}
        />
        {onPressCreateGroupBuild && (
          <Button
            {...shared}
            overrides={narrow}
            variant="secondary"
            label={labels.newGroupBuild}
            loading={isCreatingNewGroupBuild}
            disabled={isCreationDisabled}
            testID="new-group-draft-button"
            onPress={onPressCreateGroupBuild}
          />
        )}
        {onPressInviteFriends && (
          <Button
            {...shared}
            overrides={narrow}
            variant="secondary"
            label={labels.inviteFriends}
            iconLeft={<Icon as={GeneralShareIOS} size="sm" />}
            testID="invite-friends-button"
            onPress={onPressInviteFriends}
          />
        )}
      </Flex>
    </Box>
  );
}
