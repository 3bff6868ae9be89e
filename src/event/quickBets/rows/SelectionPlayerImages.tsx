import { Image } from '#/design-system/sportsbook/images/Image';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { PlayerImage } from '#/live/widgets/PlayerImage';

interface SelectionPlayerImagesProps {
  firstPlayerImageUrl?: string;
  secondPlayerImageUrl?: string;
  teamLogoUrl?: string;
  /** What the button's own padding gives already. */
  paddingOverride?: number;
}

const WIDTH = 80;
const logoStyle = { width: 17, height: 17 };

/** The service's picture for a player without one is drawn smaller: it has no shoulders to cut. */
const isPlaceholder = (url: string | undefined) => url?.endsWith('avatar.png') ?? false;

const withinButton = { overflow: 'hidden' } as const;

/** The headshots at the start of a button: one player, or two of whom the second stands behind. */
export function SelectionPlayerImages({
  firstPlayerImageUrl,
  secondPlayerImageUrl,
  teamLogoUrl,
  paddingOverride = 0,
}: SelectionPlayerImagesProps) {
  const isFirstPlaceholder = isPlaceholder(firstPlayerImageUrl);
  const firstLeft = (isFirstPlaceholder ? 5 : 0) + (secondPlayerImageUrl ? 12 : 0);
  const hasLogo = Boolean(teamLogoUrl) && !secondPlayerImageUrl;
  return (
    <Box width={WIDTH - paddingOverride} alignSelf="stretch">
      <Box
        absolute
        left={-paddingOverride}
        top={-paddingOverride}
        bottom={-paddingOverride}
        width={WIDTH}
        style={withinButton}
      >
        {secondPlayerImageUrl && (
          <Box absolute bottom={0} left={isPlaceholder(secondPlayerImageUrl) ? -8 : -12}>
            <PlayerImage
              imageMask="none"
              imageSize={isFirstPlaceholder ? 45 : 52}
              playerImageUrl={secondPlayerImageUrl}
            />
          </Box>
        )}
        <Box absolute bottom={0} left={firstLeft}>
          <PlayerImage
            imageMask="none"
            imageSize={isFirstPlaceholder ? 52 : 60}
            playerImageUrl={firstPlayerImageUrl}
            smallImage={hasLogo && <Image src={teamLogoUrl} resizeMode="contain" style={logoStyle} />}
            smallImageOffsetRight={12}
            smallImageOffsetBottom={3}
          />
        </Box>
      </Box>
    </Box>
  );
}
