/*
 * Shows a runner's silk with a number tile over its right side, or the tile alone when there is no
 * picture or it failed to load. Both forms have the same cell width, so a list stays aligned.
 */
import { useState } from 'react';
import { colorRGB } from '#/design-system/styles/ColorRGB';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { UpcomingRaceRecord } from '#/services/documents/records/raceRecords';

type Runner = UpcomingRaceRecord['bettingInterests'][number];

const SILK_WIDTH = 34;
const SILK_HEIGHT = 27;
/**
 * Centred in 54, the silk of 34 runs from 10 to 44; the tile, at left 32, runs to 48 and so
 * overlaps it by 12.
 */
const CELL_WIDTH = 54;
const TILE_SIZE = 16;

const SaddleCloth = ({ biNumber, saddleColor, numberColor }: Runner) => (
  <Box
    width={TILE_SIZE}
    height={TILE_SIZE}
    borderRadius={1}
    contentPosition="center"
    backgroundColor={saddleColor ? colorRGB(saddleColor) : 'content'}
  >
    <Text fontSize="tinycopy" textAlign="center" color={numberColor ? colorRGB(numberColor) : 'copy'}>
      {biNumber}
    </Text>
  </Box>
);

/** The jockey's colours with the number of the horse, or the number alone. */
export function JockeySilk({ runner }: { runner: Runner }) {
  // Keeps the address that failed instead of a flag, so a runner with another `silkUrl` gets a
  // fresh try without a reset.
  const [failedUrl, setFailedUrl] = useState<string>();
  const { silkUrl } = runner;
  if (!silkUrl || silkUrl === failedUrl) {
    return (
      <Box width={CELL_WIDTH} contentPosition="center" alignChildren="center">
        <SaddleCloth {...runner} />
      </Box>
    );
  }
  return (
    <Box width={CELL_WIDTH} height="100%" contentPosition="center" alignChildren="center">
      <Image
        src={silkUrl}
        resizeMode="contain"
        style={{ width: SILK_WIDTH, height: SILK_HEIGHT }}
        onError={() => setFailedUrl(silkUrl)}
      />
      <Box absolute top={30} left={32}>
        <SaddleCloth {...runner} />
      </Box>
    </Box>
  );
}
