import { formatAbsoluteDatesAbbreviated } from '#/config/dates/dateFormats';
import type { SportDetails } from '#/services/documents/live/sportDetails';
import { getLiveTimeProps } from '#/content-components/scoreboards/homeAndLive/clockTexts';

interface TitleBarRequest {
  eventName: string;
  isLive: boolean;
  isPreLive: boolean;
  sportDetails?: SportDetails;
  hasVideo: boolean;
  startTime?: string;
  region: string;
  /** "2 - 1", where the market's rows don't say it. */
  scoreline?: string;
}

/** What stands above a market: its game, and the clock or the start of it. */
export function getMarketLayoutTitleBarProps(request: TitleBarRequest) {
  const { eventName, isLive, isPreLive, sportDetails, hasVideo, startTime, region, scoreline } = request;
  const live = getLiveTimeProps(sportDetails, hasVideo);
  const liveTimeData = scoreline ? { ...live, time: [scoreline, live.time].filter(Boolean).join(' · ') } : live;
  // The page lists a game a moment longer than it is on: nobody should take it for a live one.
  if (isLive && sportDetails?.status === 'FINISHED') {
    return {
      eventName,
      gameTimeInformation: { type: 'upcoming', startTime: liveTimeData.time ?? '', liveTimeData },
    } as const;
  }
  return {
    eventName,
    gameTimeInformation: {
      type: isLive ? 'live' : isPreLive ? 'prelive' : 'upcoming',
      startTime: !isLive && startTime ? formatAbsoluteDatesAbbreviated(startTime, region) : '',
      liveTimeData,
    },
  } as const;
}
