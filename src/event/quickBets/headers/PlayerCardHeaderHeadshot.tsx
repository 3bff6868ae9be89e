import { Image } from '#/design-system/sportsbook/images/Image';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Circle } from '#/design-system/sportsbook/layout/Circle';
import { useMLBStatsEnabled } from './useMLBStatsEnabled';

/** In points. */
const variants = {
  full: { width: 96, picture: 88, radius: 0, logoTop: 64 },
  compact: { width: 67, picture: 54, radius: 0, logoTop: 34 },
  default: { width: 64, picture: 48, radius: 24, logoTop: 24 },
} as const;
export type HeadshotVariant = keyof typeof variants;

const LOGO_BOX_SIZE = 24;
const logoStyle = { width: 16, height: 16 };
const clipped = { overflow: 'hidden' } as const;

interface PlayerCardHeaderHeadshotProps {
  playerPicture?: string;
  teamLogo?: string;
  variant?: HeadshotVariant;
}

/** A player's picture with the team's logo over its lower right corner. */
export function PlayerCardHeaderHeadshot({
  playerPicture,
  teamLogo,
  variant = 'default',
}: PlayerCardHeaderHeadshotProps) {
  const hasStatsLayout = useMLBStatsEnabled();
  if (!playerPicture) return null;
  const { width, picture, radius, logoTop } = variants[variant];
  return (
    <Box width={width} height={Math.max(picture, logoTop + LOGO_BOX_SIZE)} testID={`headshot-${variant}`}>
      <Box width={picture} height={picture} borderRadius={radius} style={clipped}>
        <Image src={playerPicture} style={{ width: picture, height: picture }} />
      </Box>
      {teamLogo && (
        <Circle
          size={LOGO_BOX_SIZE}
          absolute
          top={logoTop}
          right={2}
          backgroundColor="plain"
          borderWidth={hasStatsLayout ? 0 : 1}
          borderColor="default"
          shadow={{ orientation: 'down', blur: 4 }}
        >
          <Image src={teamLogo} resizeMode="contain" style={logoStyle} />
        </Circle>
      )}
    </Box>
  );
}
