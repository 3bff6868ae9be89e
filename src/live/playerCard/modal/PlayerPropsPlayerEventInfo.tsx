import { EventInfo } from '#/content-components/eventInfo/EventInfo';
import { format12HourDateTime } from '#/config/dates/dateFormats';
import { RouteNames } from '#/config/routes/routeNames';
import { Image } from '#/design-system/talvora';
import { EventSeparatorType, getMarketLayoutSeparator } from '#/markets/model/layout/eventNames';
import { useNavigation } from '#/navigation/router/useNavigation';
import { NextScreenTitleKey } from '#/navigation/urls/routeLink';
import type { PlayerCardEvent, PlayerPropsDocument } from '#/services/documents/live/playerProps';
import { usePlayerPropsModalContext } from './PlayerPropsModalContext';
import { deconstructUrl } from './playerRecords';

interface PlayerPropsPlayerEventInfoProps {
  event: PlayerCardEvent;
  teamsMap: PlayerPropsDocument['teamsMap'];
}

const logoSize = { width: 20, height: 20 };

/** The event that the player takes part in, and the way to its page. */
export function PlayerPropsPlayerEventInfo({ event, teamsMap = {} }: PlayerPropsPlayerEventInfoProps) {
  const { eventName = '', eventDate, homeTeamId, awayTeamId, competitionName, url, teams } = event;
  const { isLive = false } = usePlayerPropsModalContext();
  const { navigate } = useNavigation();
  const logoOf = (teamId: number | undefined) => {
    const { logo, logoSvg } = teamsMap[teamId ?? ''] ?? {};
    const src = logo || logoSvg;
    return src ? <Image src={src} resizeMode="contain" style={logoSize} /> : undefined;
  };
  const logos = [logoOf(awayTeamId), logoOf(homeTeamId)];
  // "Home v Away": the logos stand as the names do.
  if (getMarketLayoutSeparator(eventName) === EventSeparatorType.VS) logos.reverse();
  const [leftLogo, rightLogo] = logos;
  function openEvent() {
    const params = { title: eventName, [NextScreenTitleKey]: competitionName, uri: url };
    navigate(RouteNames.EVENT, { ...params, ...deconstructUrl(url) });
  }
  return (
    <EventInfo
      matchup={eventName}
      teams={teams}
      awayIcon={leftLogo}
      homeIcon={rightLogo}
      time={eventDate ? format12HourDateTime(eventDate) : ''}
      inPlay={isLive}
      onPress={openEvent}
    />
  );
}
