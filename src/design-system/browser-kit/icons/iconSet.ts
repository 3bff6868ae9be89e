/*
 * Builds the kit's icons once, when the module loads, by handing path data to browserIcon or
 * browserMark. The first argument becomes the title, unless a caller gives another. Paths lie in a
 * field of 16 by 16 units where no `field` is set, and icons made by browserIcon take the colour
 * of the text around them. Outlines that several icons share are joined to further paths as
 * strings.
 */
import { browserIcon, browserMark } from './browserIcon';

/**
 * Starts at the top and returns there in two half circles: radius 6.25 around 8,8 covers 1.75 to
 * 14.25. Being closed, it needs whatever is appended to begin with its own M.
 */
const circle = 'M8 1.75a6.25 6.25 0 1 0 0 12.5a6.25 6.25 0 0 0 0-12.5z';
/**
 * The dot is a line of length 0.01, which the round pen ends widen to the width of the pen.
 */
const exclamationMark = 'M8 5v3.5M8 11h.01';
/**
 * Reaches from 1.75,3.5 to 14.25,12.5. Half of the 1.5 pen falls outside, so the drawn left edge
 * is at 1.
 */
const field = 'M1.75 3.5h12.5v9H1.75z';

export const GeneralTick = browserIcon('Tick', { lines: 'M3.5 8.5l3 3L12.5 5' });
export const GeneralCross = browserIcon('Cross', { lines: 'M4 4l8 8M12 4l-8 8' });
export const GeneralAdd = browserIcon('Add', { lines: 'M8 3v10M3 8h10' });
export const GeneralRemove = browserIcon('Remove', { lines: 'M3 8h10' });
export const GeneralTickCircle = browserIcon('TickCircle', { lines: `${circle}M5.25 8.25l2 2l3.5-4` });
export const GeneralRemoveCircle = browserIcon('RemoveCircle', { lines: `${circle}M5.25 8h5.5` });
export const GeneralCard = browserIcon('Card', { lines: `${field}M1.75 6.5h12.5M4 10h3` });
/**
 * Each rail breaks off 1.75 units before and after its knob: in the upper row it stops at 7.75,
 * the knob is at 9.5, and it goes on at 11.25.
 */
export const GeneralFilterAlt = browserIcon('FilterAlt', {
  lines: 'M1.75 5h6M11.25 5h3M9.5 3.25v3.5M1.75 11h3M8.25 11h6M6.5 9.25v3.5',
});
export const GeneralScores = browserIcon('Scores', { areas: 'M2 3h12v4H2zM2 9h12v4H2z' });

export const FeedbackErrorHexagon = browserIcon('ErrorHexagon', {
  lines: `M5 2.25h6L14.25 8L11 13.75H5L1.75 8z${exclamationMark}`,
});
export const FeedbackInformationCircle = browserIcon('InformationCircle', { lines: `${circle}M8 7.5V11M8 5h.01` });
export const FeedbackWarningDiamond = browserIcon('WarningDiamond', {
  lines: `M8 1.5L14.5 8L8 14.5L1.5 8z${exclamationMark}`,
});
export const FeedbackWarning = browserIcon('Warning', { lines: 'M8 3v6.5M8 13h.01' });
export const FeedbackInformation = browserIcon('Information', { lines: 'M8 6.5V13M8 3h.01' });

export const ArrowsChevronDown = browserIcon('ChevronDown', { lines: 'M3.5 6L8 10.5L12.5 6' });
export const ArrowsChevronLeft = browserIcon('ChevronLeft', { lines: 'M10 3.5L5.5 8L10 12.5' });
export const ArrowsChevronRight = browserIcon('ChevronRight', { lines: 'M6 3.5L10.5 8L6 12.5' });
export const ArrowsChevronUp = browserIcon('ChevronUp', { lines: 'M3.5 10L8 5.5L12.5 10' });

export const TimeCalendar = browserIcon('Calendar', { lines: 'M2 3.5h12v10.5H2zM2 7h12M5 1.75v3M11 1.75v3' });

export const MediaPlay = browserIcon('Play', { areas: 'M4.5 2.5L13 8l-8.5 5.5z' });
export const MediaPause = browserIcon('Pause', { areas: 'M4 3h3v10H4zM9 3h3v10H9z' });
export const MediaVideoStreaming = browserIcon('VideoStreaming', {
  lines: 'M1.75 3h12.5v8.5H1.75zM5.5 14h5',
  areas: 'M6.75 5.25L10 7.25l-3.25 2z',
});
/**
 * Two open pieces, one on each side of the slash, so that it crosses neither.
 */
export const MediaNoVideo = browserIcon('NoVideo', { lines: 'M5 6v7.25L8.5 11M6.5 3.5L13 8l-1.75 1.25M2 2l12 12' });
export const SocialX = browserIcon('X', { lines: 'M2.75 2.5h2.5l8 11h-2.5zM12.75 2.5L9 6.75M7 9.25L3.25 13.5' });

export const SportAthletics = browserIcon('Athletics', {
  lines: 'M5.5 3.5h5a4.5 4.5 0 0 1 0 9h-5a4.5 4.5 0 0 1 0-9zM6 6.5h4a1.5 1.5 0 0 1 0 3H6a1.5 1.5 0 0 1 0-3z',
});
export const SportCricketField = browserIcon('CricketField', { lines: `${circle}M6.75 5h2.5v6h-2.5z` });
export const SportTennisCourt = browserIcon('TennisCourt', {
  lines: `${field}M1.75 5.5h12.5M1.75 10.5h12.5M8 3.5v9M4.75 5.5v5M11.25 5.5v5`,
});
export const SportVolleyballCourt = browserIcon('VolleyballCourt', {
  lines: `${field}M8 1.75v12.5M5.5 3.5v9M10.5 3.5v9`,
});

/**
 * Drawn on 125 units, which the viewBox scales to the icon's size. The bands are 20 wide and start
 * 28 apart, leaving gaps of 8.
 */
export const BrandNASCAR = browserMark('NASCAR', {
  field: 125,
  layers: [
    { areas: 'M38 35h20L36 90H16z', color: '#FFD65A' },
    { areas: 'M66 35h20L64 90H44z', color: '#EF3E42' },
    { areas: 'M94 35h20L92 90H72z', color: '#007AC2' },
  ],
});
export const Brand101 = browserMark('101', {
  layers: [
    {
      lines: 'M2 5.5L3.5 4v8M8 4a2 2.5 0 0 0-2 2.5v3a2 2.5 0 0 0 4 0v-3A2 2.5 0 0 0 8 4zM12.5 5.5L14 4v8',
      color: '#41E878',
    },
  ],
});
