import { StyleSheet } from 'react-native';
import { BodyText, Box, Image } from '#/design-system/talvora';

interface GamePictureProps {
  /** Seen until the pictures are there, or if they never come. */
  name?: string;
  backgroundImageUrl?: string;
  logoUrl?: string;
  width: number;
  height: number;
}

/** What a game is known by: its logo over its background. */
export function GamePicture({ name, backgroundImageUrl, logoUrl, width, height }: GamePictureProps) {
  const logoSize = Math.min(width, height);
  return (
    <Box
      width={width}
      height={height}
      borderRadius="borderRadius030"
      bg="backgroundAccent"
      alignItems="center"
      justifyContent="center"
      overflow="hidden"
      pointerEvents="none"
      aria-hidden
    >
      {name && (
        <BodyText size="sm" px="space2" textAlign="center" numberOfLines={3}>
          {name}
        </BodyText>
      )}
      {backgroundImageUrl && <Image src={backgroundImageUrl} resizeMode="cover" style={StyleSheet.absoluteFill} />}
      {logoUrl && (
        <Box position="absolute" width={logoSize} height={logoSize}>
          <Image src={logoUrl} resizeMode="contain" style={StyleSheet.absoluteFill} />
        </Box>
      )}
    </Box>
  );
}
