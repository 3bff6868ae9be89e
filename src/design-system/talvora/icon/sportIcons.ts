/*
 * Line drawings of sports, pitches and courts, made with `drawing` on its default field of 24 by
 * 24. Shapes that recur are joined as strings: a shared outline comes first, and the details after
 * it start with their own M. Figures of people add a filled head through `areas`, while their
 * bodies are strokes. Changing a shared string changes all the drawings that contain it.
 */
import { drawing } from './drawing';
import { circle, head, waves } from './iconShapes';

/**
 * Two curves mirrored about x 12. They start and end 6.4 across and 6.4 up or down from the
 * centre, about 9.05 away, which puts their ends on the rim of `circle`, of radius 9.
 */
const seams = 'M5.6 5.6c3 3 3 9.8 0 12.8M18.4 5.6c-3 3-3 9.8 0 12.8';
/**
 * Two posts from y 3 to 21 with a crossbar at 13. The pitches below use it alone or with more
 * lines.
 */
const goalPosts = 'M7 3v18M17 3v18M7 13h10';
const horseshoe = 'M8 20H4.5C3 10 5 3.5 12 3.5S21 10 19.5 20H16c1.2-7.5 .5-12-4-12s-5.2 4.5-4 12z';

export const RacingHorse = drawing({ lines: horseshoe });
/**
 * The same shape as `RacingHorse`, under a second name that can also be looked up in the icon set.
 */
export const SportHorseRacing = drawing({ lines: horseshoe });

/**
 * A pentagon in the middle, with a seam from each of its five corners out to the rim or close to
 * it.
 */
export const SportSoccer = drawing({
  lines: `${circle}M12 8l3.7 2.7l-1.4 4.3H9.7L8.3 10.7zM12 8V3M15.7 10.7l4.8-1.6M14.3 15l3 4M9.7 15l-3 4M8.3 10.7L3.5 9.1`,
});
export const SportTennis = drawing({ lines: `${circle}${seams}` });
/**
 * Adds both diameters to the curved seams, from 3 to 21 each way.
 */
export const SportBasketball = drawing({ lines: `${circle}${seams}M3 12h18M12 3v18` });
export const SportBaseball = drawing({ lines: `${circle}${seams}M6 10h3M6 14h3M15 10h3M15 14h3` });
export const SportVolleyball = drawing({
  lines: `${circle}M12 12c0-4 2-7 6-7.7M12 12c-3.5 2-7 1.5-9-1M12 12c3.5 2 4.5 5.5 3 8.4`,
});
export const SportSnooker = drawing({ lines: `${circle}M12 6.5a3.5 3.5 0 1 0 0 7a3.5 3.5 0 0 0 0-7z` });
export const SportDarts = drawing({ lines: `${circle}M12 7.5a4.5 4.5 0 1 0 0 9a4.5 4.5 0 0 0 0-9zM12 12h.01` });
export const SportFootballUS = drawing({
  lines: 'M2.5 12c3.5-7.5 15.5-7.5 19 0c-3.5 7.5-15.5 7.5-19 0zM8 12h8M10 10.5v3M14 10.5v3',
});
export const SportRugby = drawing({ lines: 'M4 20C2 11 11 2 20 4c2 9-7 18-16 16zM9 15l6-6M10 11.5l2.5 2.5' });

export const SportGolf = drawing({ lines: 'M9.5 20V3.5l9 4l-9 4M5.5 20h9' });
export const SportCricket = drawing({
  lines: 'M15.5 3.5l5 5L11 18l-5-5zM8 15.5L3.5 20M18.5 16a2 2 0 1 0 0 4a2 2 0 0 0 0-4z',
});
export const SportIceHockey = drawing({ lines: 'M17 3l-5.5 14.5H4V21h9.5L20 4M17 20.5h4' });
export const SportFieldHockey = drawing({
  lines: 'M18 3l-7.5 14.5a3.8 3.8 0 0 1-6.5-3.5M17 17a2 2 0 1 0 0 4a2 2 0 0 0 0-4z',
});
export const SportLacrosse = drawing({
  lines: 'M3.5 20.5l8-8M11.5 12.5c-2-5 2-9.5 9-9.5c0 7-4.5 11.5-9 9.5zM14 7l3.5 3.5',
});
export const SportTableTennis = drawing({
  lines: 'M13.5 3a7 7 0 0 0-5.7 11L3.5 18.5L5.5 20.5L10 16.2A7 7 0 1 0 13.5 3zM19.5 19.5h.01',
});
export const SportJaiAlai = drawing({ lines: 'M4 20c9.5 0 16-6 16-16c-2.5 6-8 9.5-15 10zM18.5 18.5h.01' });
export const SportArchery = drawing({
  lines: 'M5 3.5c10.5 0 15.5 5 15.5 15.5M5 3.5l15.5 15.5M3.5 20.5l11-11M9.5 9.5h5v5',
});
export const SportFencing = drawing({ lines: 'M4 3.5l15.5 15.5M20 3.5L4.5 19M14.5 19.5l5-5M4.5 14.5l5 5' });

export const SportBoxing = drawing({
  lines:
    'M6.5 12.5V8a4.5 4.5 0 0 1 4.5-4.5h3.5A4.5 4.5 0 0 1 19 8v4.5L17 16H8.5L6 13.5A1.8 1.8 0 0 1 7.5 10.5H12M8.5 16v4.5H17V16',
});
/**
 * An octagon with nearly equal sides: the straight ones are 7.4 long, the slanted ones go 5.3 both
 * ways, which is about 7.5.
 */
export const SportMMA = drawing({ lines: 'M8.3 3h7.4L21 8.3v7.4L15.7 21H8.3L3 15.7V8.3zM8.5 8.5l7 7M15.5 8.5l-7 7' });
export const SportJudo = drawing({ lines: 'M2.5 9h19v4h-19zM10 13l-3 7M14 13l3 7M10 9v4M14 9v4' });
/**
 * The head is centred on 8,4 with radius 2, so it ends at y 6. The trunk starts at y 8 and its
 * round end reaches up to 7, which leaves a gap of 1.
 */
export const SportTaekwando = drawing({
  lines: 'M8 8v6l-2.5 6.5M8 12.5l5.5-1.5L20 5.5M4.5 10L8 8l3.5 0',
  areas: head(8, 4),
});
export const SportAthletics = drawing({
  lines: 'M6 10.5L9.5 7l4.5 1l2.5 4H20M13 8l-2.5 6l3.5 2.5v4.5M10 15.5L8.5 18.5H4',
  areas: head(15.5, 4),
});
export const SportTrampoline = drawing({
  lines: 'M3 16.5h18M5.5 16.5V21M18.5 16.5V21M12 6.5v4M7.5 5l4.5 2l4.5-2M9 13l3-2.5l3 2.5',
  areas: head(12, 3),
});
/**
 * The frame starts and ends at the wheel centres, 5.5,16.5 and 18.5,16.5, so moving a wheel means
 * moving the frame too.
 */
export const SportCycling = drawing({
  lines:
    'M5.5 12.5a4 4 0 1 0 0 8a4 4 0 0 0 0-8zM18.5 12.5a4 4 0 1 0 0 8a4 4 0 0 0 0-8zM5.5 16.5L9 9h6l3.5 7.5M9 9l3 7.5L15 9L14 5.5h3M7.5 6.5h3',
});
export const SportMotorsport = drawing({ lines: 'M4.5 21V4h15v10h-15M4.5 9h15M9.5 4v10M14.5 4v10' });
export const SportESports = drawing({
  lines:
    'M7 7h10a4.2 4.2 0 0 1 4.2 4.5l-.5 4.5a2.2 2.2 0 0 1-4 1l-2-2.5H9.3l-2 2.5a2.2 2.2 0 0 1-4-1l-.5-4.5A4.2 4.2 0 0 1 7 7zM8 9.5v3M6.5 11h3M16 11h.01',
});
/**
 * Rings of radius 3, three centred at y 10 and two at y 14. Neighbours in a row are 6 apart and
 * touch; a ring and the nearest one in the other row are 5 apart, so they cross.
 */
export const SportOlympics = drawing({
  lines:
    'M6 7a3 3 0 1 0 0 6a3 3 0 0 0 0-6zM12 7a3 3 0 1 0 0 6a3 3 0 0 0 0-6zM18 7a3 3 0 1 0 0 6a3 3 0 0 0 0-6zM9 11a3 3 0 1 0 0 6a3 3 0 0 0 0-6zM15 11a3 3 0 1 0 0 6a3 3 0 0 0 0-6z',
});

/**
 * The water lies around y 18 to 19. This figure and the next three end at y 14 or above, which
 * keeps their strokes clear of it.
 */
export const SportSwimming = drawing({ lines: `${waves}M5 14l7-5.5l5 5.5`, areas: head(18, 7.5) });
export const SportWaterPolo = drawing({ lines: `${waves}M12 4a4.5 4.5 0 1 0 0 9a4.5 4.5 0 0 0 0-9z` });
export const SportSynchronizedSwimming = drawing({ lines: `${waves}M9 14V7l2-4M15 14V7l-2-4` });
export const SportSurfing = drawing({ lines: `${waves}M19.5 3c1 5.5-3.5 11-10.5 11c-1-5.5 3.5-11 10.5-11z` });
export const SportSailing = drawing({ lines: 'M3.5 16.5h17l-3 4h-11zM13 13.5V3l6.5 10.5zM10 13.5V7l-4.5 6.5z' });

export const SportHandball = drawing({ lines: 'M3.5 20V4.5h17V20M12 11.5a3.5 3.5 0 1 0 0 7a3.5 3.5 0 0 0 0-7z' });
export const SportRugbyPitch = drawing({ lines: goalPosts });
/**
 * Adds a lower bar at y 17 and a middle line from the crossbar down to the foot of the posts.
 */
export const SportGaelicGamesPitch = drawing({ lines: `${goalPosts}M7 17h10M12 13v8` });
export const SportAustralianRulesPitch = drawing({
  lines: 'M12 3c4.7 0 8 3.7 8 9s-3.3 9-8 9s-8-3.7-8-9s3.3-9 8-9zM9.5 3.5V8h5V3.5M9.5 20.5V16h5v4.5',
});
/**
 * The line at y 12 halves the court; those at 8 and 16 are joined by the upright in the middle.
 */
export const SportTennisCourt = drawing({ lines: 'M4 3.5h16v17H4zM4 12h16M12 8v8M4 8h16M4 16h16' });
export const SportVolleyballCourt = drawing({ lines: 'M4 20.5V5M20 20.5V5M4 6.5h16M4 13h16M9.3 6.5V13M14.7 6.5V13' });
