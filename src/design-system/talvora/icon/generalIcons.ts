/*
 * Holds line drawings for general use, with a few filled ones. Each export is the component that
 * `drawing` returns for a shape, on a field of 24 by 24 unless `field` says otherwise. No colour
 * is set here, so the ink comes from the caller, the surrounding text or the theme. The export
 * names become the keys of `TokenIconName`, so renaming one changes that type.
 */
import { drawing } from './drawing';
import { circle } from './iconShapes';

export const GeneralTick = drawing({ lines: 'M5 12.5l4.5 4.5L19 7.5' });
export const GeneralRemove = drawing({ lines: 'M5 12h14' });
export const GeneralAdd = drawing({ lines: 'M12 5v14M5 12h14' });
export const GeneralCross = drawing({ lines: 'M6 6l12 12M18 6L6 18' });
/**
 * `circle` ends closed, and the tick after it begins with its own M, so no line joins the two.
 */
export const GeneralTickCircle = drawing({ lines: `${circle}M8 12.2l2.8 2.8L16 9.5` });
export const GeneralRemoveCircle = drawing({ lines: `${circle}M8 12h8` });
export const GeneralReplace = drawing({ lines: 'M5 8.5h14l-4-4M19 15.5H5l4 4' });
export const GeneralEdit = drawing({ lines: 'M4 20l1-4.5L16.5 4L20 7.5L8.5 19zM14 6.5l3.5 3.5' });
export const GeneralDelete = drawing({ lines: 'M4 7h16M9.5 7V4h5v3M6.5 7l1 13h9l1-13M10.5 11v5M13.5 11v5' });
export const GeneralStats = drawing({ lines: 'M5 20v-6M12 20V4M19 20v-9' });
export const GeneralShareIOS = drawing({ lines: 'M12 15V3M8 7l4-4l4 4M7.5 11H5v10h14V11h-2.5' });
export const GeneralLock = drawing({ lines: 'M5 11h14v9.5H5zM8 11V7.5a4 4 0 0 1 8 0V11M12 14.8v2' });
/**
 * On its own this is 8 by 10. Given only a height of 20, `drawnSize` makes it 20 * 8 / 10 = 16
 * wide.
 */
export const GeneralPossession = drawing({ field: [8, 10], areas: 'M4 0C7 2.5 7 7.5 4 10C1 7.5 1 2.5 4 0z' });
export const GeneralLocationPin = drawing({
  lines: 'M12 21c-4.6-4.8-7-8-7-11a7 7 0 0 1 14 0c0 3-2.4 6.2-7 11zM12 7.5a2.5 2.5 0 1 0 0 5a2.5 2.5 0 0 0 0-5z',
});

/**
 * The last stroke is just .01 long: its round ends turn it into a dot as wide as the pen.
 */
export const FeedbackErrorHexagon = drawing({ lines: 'M7.5 3.5h9l5 8.5l-5 8.5h-9L2.5 12zM12 8v4.5M12 16h.01' });
export const FeedbackInformationCircle = drawing({ lines: `${circle}M12 11v5M12 8h.01` });
export const FeedbackWarningDiamond = drawing({ lines: 'M12 2.5l9.5 9.5l-9.5 9.5L2.5 12zM12 8v4.5M12 16h.01' });

export const ArrowsChevronUp = drawing({ lines: 'M6 15l6-6l6 6' });
export const ArrowsChevronDown = drawing({ lines: 'M6 9l6 6l6-6' });
export const ArrowsChevronLeft = drawing({ lines: 'M15 6l-6 6l6 6' });
export const ArrowsChevronRight = drawing({ lines: 'M9 6l6 6l-6 6' });
/**
 * Base at y 5 and tip at y 0, so it points up; the next one is its mirror image and points down.
 */
export const ArrowsOddsIncrease = drawing({ field: [8, 5], areas: 'M0 5h8L4 0z' });
export const ArrowsOddsDecrease = drawing({ field: [8, 5], areas: 'M0 0h8L4 5z' });

export const TimeCalendar = drawing({ lines: 'M4 6h16v14H4zM4 10.5h16M8.5 3v5M15.5 3v5' });
/**
 * The arcs are stroked and the dot in the middle, of radius 2 around 12,12, is filled, both in the
 * same ink.
 */
export const TimeLive = drawing({
  lines: 'M8.5 15.5a5 5 0 0 1 0-7M15.5 8.5a5 5 0 0 1 0 7M5.3 18.7a9.5 9.5 0 0 1 0-13.4M18.7 5.3a9.5 9.5 0 0 1 0 13.4',
  areas: 'M12 10a2 2 0 1 0 0 4a2 2 0 0 0 0-4z',
});
export const MediaVideoStreaming = drawing({ lines: 'M3 5h18v12H3zM8.5 20.5h7', areas: 'M10 8l5 3l-5 3z' });
export const ColouredIconsFlame = drawing({
  areas:
    'M12.5 2c.6 4 6 6.3 6 12.2a6.5 6.5 0 0 1-13 0c0-2.6 1.3-4.4 2.7-5.8c.2 1.7 .9 2.7 1.8 3.3c-.2-3.7 .4-7.2 2.5-9.7z',
});

/**
 * Used as line and as area: the filled heart keeps the stroke, so its outer edge matches that of
 * the outlined one.
 */
const heart = 'M12 20c-5.5-3.4-8.5-6.7-8.5-10.5A4.5 4.5 0 0 1 12 7.3a4.5 4.5 0 0 1 8.5 2.2c0 3.8-3 7.1-8.5 10.5z';
export const CasinoFavourite = drawing({ lines: heart });
export const CasinoFavouriteFilled = drawing({ lines: heart, areas: heart });
/**
 * The four spokes run from the rim, of radius 9, to the inner ring, of radius 4: the top one from
 * y 3 to 8.
 */
export const CasinoPoker = drawing({
  lines: `${circle}M12 8a4 4 0 1 0 0 8a4 4 0 0 0 0-8zM12 3v5M12 16v5M3 12h5M16 12h5`,
});
