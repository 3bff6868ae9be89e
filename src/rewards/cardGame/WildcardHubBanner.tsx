import { StyleSheet } from 'react-native';
import { roomForText } from '#/config/theme/textScale';
import { useDisplayDimensions } from '#/design-system/sportsbook/display/displaySize';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { GameButtons } from './GameButtons';
import { GameTitle } from './GameTitle';
import { useHubGame } from './useHubGame';

/** On narrower screens the icon gives its room to the words. */
const LEAST_WIDTH_WITH_ICON = 360;

/** Invites to the game of cards; after it, says what became of it. */
export function WildcardHubBanner() {
  const game = useHubGame();
  const hasRoomForIcon = useDisplayDimensions().width >= LEAST_WIDTH_WITH_ICON;
  if (!game) return null;
  const { status, tile } = game;
  const { backgroundImage, icon, bodyTop = '', bodyBottom = '' } = tile;
  return (
    <Row
      minHeight={roomForText(88)}
      marginX="siblingSpace"
      padding="small"
      gap="small"
      alignChildren="center"
      overflow="hidden"
      backgroundColor="promotional"
      borderWidth={1}
      borderRadius="default"
      borderColor="rewardsIconBorder"
    >
      <Image src={backgroundImage?.url} resizeMode="cover" style={styles.background} aria-hidden />
      {icon?.url && hasRoomForIcon && (
        <Image src={icon.url} resizeMode="contain" style={{ width: icon.width, height: icon.height }} aria-hidden />
      )}
      <Column fill>
        <GameTitle {...tile} />
      </Column>
      {status === 'ELIGIBLE' ? (
        <GameButtons {...tile} />
      ) : (
        <Column shrink>
          <Text color="copyDarkBackground" fontVariation="bold">
            {bodyTop}
          </Text>
          <Text color="copyDarkBackground" fontSize="subtitle">
            {bodyBottom}
          </Text>
        </Column>
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  background: { position: 'absolute', top: 0, right: 0, bottom: 0, width: '50%', height: '100%' },
});
