/*
 * Draws one row that mirrors two teams around the middle: away results, away logo, an @ where
 * there is room, home logo, home results. The results are looked up by team id in selections, and
 * getIcon turns each letter into an icon and a spoken label. Both lists come with the latest game
 * first; the away list is turned around for drawing, so the latest games of both teams meet at the
 * logos. A team without an entry gets an empty list and shows just its arrow and a line.
 */
import { Fragment } from 'react';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { DisplaySize, useDisplaySize } from '#/design-system/sportsbook/display/displaySize';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { colorRGB } from '#/design-system/styles/ColorRGB';
import type { TeamIds } from '../model/statistics/couponStats';
import { generateTeamCode } from './spreadPies';

/**
 * The label is not drawn; it goes into the accessibility text of the row, as icons alone would say
 * nothing there.
 */
const resultIcons = {
  W: { name: 'win', fill: 'success', label: 'Won' },
  L: { name: 'loss', fill: 'error', label: 'Lost' },
  T: { name: 'tie', fill: 'alert', label: 'Tied' },
} as const;
const noResultIcon = { name: 'noResult', fill: 'disabled', label: 'No result' } as const;

/**
 * Comparing the letters narrows the type for the lookup and keeps other strings from reaching
 * inherited properties of the object. Missing results and unknown letters, such as a lower-case w,
 * get the neutral icon.
 */
export const getIcon = (result: string | undefined) =>
  result === 'W' || result === 'L' || result === 'T' ? resultIcons[result] : noResultIcon;

/** In the colour of the arrows. */
const ConnectingLine = () => (
  <Box fill height={1} minWidth={2} backgroundColor={colorRGB(useStyleTheme().textColors.subCopy)} />
);

interface ResultsProps {
  /** The latest first. */
  gameResults?: readonly string[];
  /**
   * Turns the whole half around: the order of the icons and the side on which the arrow and its
   * line stand.
   */
  isSecondTeam?: boolean;
}

/** The latest game stands next to the middle, where both teams' arrows point. */
function LastFiveGamesResults({ gameResults = [], isSecondTeam = false }: ResultsProps) {
  // Given W, L, T with the latest first, the away side draws T, L, W and then its arrow, the home
  // side its arrow and then W, L, T. A copy is reversed because the list belongs to the fetched
  // statistics. The accessibility text uses the unreversed list, so both teams are read from the
  // latest game back.
  const inOrder = isSecondTeam ? gameResults : gameResults.toReversed();
  const icons = inOrder.map(getIcon);
  return (
    <Row
      fill
      alignChildren="center"
      accessible
      accessibilityLabel={gameResults.map((result) => getIcon(result).label).join(', ')}
    >
      {isSecondTeam && <Icon name="arrowLeftStats" width={6} height={8} fill="subCopy" />}
      {isSecondTeam && <ConnectingLine />}
      {icons.map(({ name, fill }, index) => (
        <Fragment key={index}>
          {index > 0 && <ConnectingLine />}
          <Icon name={name} size={16} fill={fill} />
        </Fragment>
      ))}
      {!isSecondTeam && <ConnectingLine />}
      {!isSecondTeam && <Icon name="arrowRightStats" width={6} height={8} fill="subCopy" />}
    </Row>
  );
}

/**
 * What is drawn depends on what is there: the image if there is a logo, otherwise a short code
 * made from the abbreviation and the name, and nothing if all three are missing.
 */
export interface TeamLogo {
  logo?: string;
  nameAbbr?: string;
  /** For a team without an abbreviation. */
  name?: string;
}

const logoStyle = { width: 28, height: 28 };

function LastFiveTeamLogo({ logo, nameAbbr, name }: TeamLogo) {
  // An empty abbreviation counts as missing too, so the name takes over in the alt text.
  const team = nameAbbr || name;
  if (logo) return <Image src={logo} alt={team ? `${team} Logo` : 'Logo'} resizeMode="contain" style={logoStyle} />;
  return team ? (
    <Text fontSize="smallcopy" fontVariation="bold">
      {generateTeamCode(nameAbbr, name)}
    </Text>
  ) : null;
}

/**
 * The logos are matched by position and the results by id. A list of logos in home, away order
 * would therefore put each logo beside the other team's results.
 */
interface LastFiveGamesProps {
  teamIds: TeamIds;
  /**
   * Keyed by team id, each list with the latest game first. Lists are drawn at the length they
   * have; nothing here cuts them to five.
   */
  selections: Readonly<Record<string, string[]>>;
  /** Away, then home. */
  runnerLogos?: readonly TeamLogo[];
  /**
   * Drops the @ between the logos to leave more room for the results.
   */
  isLessThan375Width: boolean;
}

/** How both teams fared lately. */
export const LastFiveGames = ({ teamIds, selections, runnerLogos, isLessThan375Width }: LastFiveGamesProps) => (
  <Column height={56} paddingY="smallest" backgroundColor="cardHighlight" borderRadius={4}>
    <Text fontSize="tinycopy" fontVariation="condensed" textAlign="center">
      {QVLocalisedString('statsAndInsights.lastFiveGamesTitle')}
    </Text>
    <Row fill alignChildren="center" gap="smaller" paddingX={useDisplaySize() === DisplaySize.SMALL ? 0 : 'small'}>
      <LastFiveGamesResults gameResults={selections[teamIds.awayTeamId]} />
      {runnerLogos && <LastFiveTeamLogo {...runnerLogos[0]} />}
      {!isLessThan375Width && <Text fontSize="smallcopy">@</Text>}
      {runnerLogos && <LastFiveTeamLogo {...runnerLogos[1]} />}
      <LastFiveGamesResults gameResults={selections[teamIds.homeTeamId]} isSecondTeam />
    </Row>
  </Column>
);
