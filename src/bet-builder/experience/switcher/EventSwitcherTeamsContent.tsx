import { useState } from 'react';
import { formatAbsoluteDatesAbbreviated } from '#/config/dates/dateFormats';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { SwitcherEvent } from './switcherGames';

export const LOGO_STYLE = { width: 18, height: 18 } as const;

/** "SUN, SEP 8, 1:05 PM ET" */
export const enrichEventTime = (startTime: string | undefined, region: string | undefined): string =>
  formatAbsoluteDatesAbbreviated(startTime, region).toUpperCase();

interface EventSwitcherTeamsContentProps {
  event: SwitcherEvent;
  region: string | undefined;
  isHighlighted: boolean;
}

/** Who plays, and when. Only both logos together look right. */
export function EventSwitcherTeamsContent({ event, region, isHighlighted }: EventSwitcherTeamsContentProps) {
  const { eventNameAbbreviation, startTime, leftTeamLogo, rightTeamLogo } = event;
  const [hasLogos, setHasLogos] = useState(Boolean(leftTeamLogo && rightTeamLogo));
  const logo = (src: string | undefined) =>
    hasLogos && (
      <Image src={src} style={LOGO_STYLE} resizeMode="contain" aria-hidden onError={() => setHasLogos(false)} />
    );
  return (
    <>
      {logo(leftTeamLogo)}
      <Column alignChildren="center">
        <Text fontSize="smallcopy" fontVariation="bold" color={isHighlighted ? 'copyDarkBackground' : 'primary'}>
          {eventNameAbbreviation}
        </Text>
        <Text
          fontSize="subtitle"
          fontVariation="condensed"
          color={isHighlighted ? 'copyDarkBackground' : 'marketStatsContent'}
        >
          {enrichEventTime(startTime, region)}
        </Text>
      </Column>
      {logo(rightTeamLogo)}
    </>
  );
}
