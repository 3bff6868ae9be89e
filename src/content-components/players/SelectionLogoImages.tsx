/*
 * Shows the pictures beside a selection and keeps their column equally wide down a list. The
 * number of logo URLs picks the width, and without any width nothing is drawn. A primary picture
 * goes through `PlayerCardLink`, which makes it a button only where the app offers a card for that
 * player, with the club's logo laid over its edge. A secondary logo without a primary one is drawn
 * alone at full size and opens nothing.
 */
import { type ReactNode, useState } from 'react';
import { Flag } from '#/config/flags';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Circle } from '#/design-system/sportsbook/layout/Circle';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import type { Space } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import { PlayerCardAccessPoints, type PlayerCardRequest, usePlayerCard } from './playerCard';

interface SelectionLogoImagesProps extends Partial<Omit<PlayerCardRequest, 'accessPoint'>> {
  /** A player's head shot or a team's logo. */
  primaryLogoUrl?: string;
  /** The logo of the player's club. */
  secondaryLogoUrl?: string;
  playerNumber?: string | number;
  marginRight?: Space;
  /** Keeps room for as many as others in its list have: their names begin below each other. */
  mostLogosInList?: number;
}

const SIZE = 28;
/**
 * Indexed by the number of logos: 0, 28 or 40 wide. With two, the club's circle starts at 19 and
 * is 20 wide, so it ends at 39, inside the 40.
 */
const widthByLogos = [0, SIZE, 40];
const square = { width: SIZE, height: SIZE };
const clubLogo = { width: 14, height: 14 };

function HeadShot({ url, playerNumber }: { url: string; playerNumber?: string | number }) {
  const { screen } = useStyleTheme().backgroundColors;
  // The flag hook stands first so that it runs on each render, with or without a number. The
  // result can be the number itself, hence the ternary with null below: `&&` would render a falsy
  // number as bare text.
  const showsNumber = useFeatureFlag(Flag.ENABLE_JERSEY_NUMBERS_ON_HEAD_SHOTS) && playerNumber;
  return (
    <>
      <Image src={url} style={{ ...square, borderRadius: SIZE, backgroundColor: screen }} />
      {showsNumber ? (
        <Column absolute top={0} left={0} {...square} alignChildren="center" contentPosition="center">
          <Text fontSize="smallcopy" fontVariation="bold" color="copyLightBackground" maxFontSizeMultiplier={1}>
            {playerNumber}
          </Text>
        </Column>
      ) : null}
    </>
  );
}

function PlayerCardLink({ children, ...player }: { children: ReactNode } & Omit<SelectionLogoImagesProps, 'url'>) {
  const { playerName = '', competitionName = '', selectionId = 0, eventId, marketId, marketName } = player;
  const accessPoint = PlayerCardAccessPoints.HEADSHOT;
  const request = { playerName, competitionName, selectionId, eventId, marketId, marketName, accessPoint };
  const { enabled, openPlayerCard } = usePlayerCard(request);
  // Without a card the pictures come back bare, so no button is announced that would do nothing.
  if (!enabled) return children;
  return (
    <Touchable
      effect="opacity"
      accessibilityRole="button"
      accessibilityLabel={playerName}
      hitSlop={8}
      onInteraction={openPlayerCard}
    >
      {children}
    </Touchable>
  );
}

/** The pictures beside a selection: a head shot with the club's logo over its edge, or a team's logo alone. */
export function SelectionLogoImages({
  primaryLogoUrl,
  secondaryLogoUrl,
  playerNumber,
  marginRight = 'siblingSpace',
  mostLogosInList = 0,
  ...player
}: SelectionLogoImagesProps) {
  const [hasSecondaryFailed, setHasSecondaryFailed] = useState(false);
  // Counts the URLs given, not the pictures that loaded. When the club's logo fails the row stays
  // 40 wide, and the text beside it doesn't jump.
  const logos = [primaryLogoUrl, secondaryLogoUrl].filter(Boolean).length;
  // A row with one logo in a list where another has two takes max(1, 2) = 2, so 40 instead of 28.
  // The table ends at 2, so `mostLogosInList` must not exceed that.
  const width = widthByLogos[Math.max(logos, mostLogosInList)];
  if (!width) return null;
  // Taking the URL away after a failure removes the circle around the logo too, so no empty ring
  // is left on the head shot.
  const secondary = !hasSecondaryFailed && secondaryLogoUrl;
  const markFailed = () => setHasSecondaryFailed(true);
  // A row that only keeps room for others' logos has a width but no least height, so it doesn't
  // make its line taller.
  return (
    <Row minWidth={width} minHeight={logos > 0 ? SIZE : undefined} marginRight={marginRight}>
      {primaryLogoUrl ? (
        <PlayerCardLink {...player}>
          <HeadShot url={primaryLogoUrl} playerNumber={playerNumber} />
          {secondary && (
            <Circle size={20} absolute left={19} top={9} borderWidth={1} borderColor="default" backgroundColor="plain">
              <Image src={secondary} resizeMode="contain" style={clubLogo} onError={markFailed} />
            </Circle>
          )}
        </PlayerCardLink>
      ) : (
        secondary && (
          <Box>
            <Image src={secondary} resizeMode="contain" style={square} onError={markFailed} />
          </Box>
        )
      )}
    </Row>
  );
}
