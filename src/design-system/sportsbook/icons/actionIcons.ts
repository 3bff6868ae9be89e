/*
 * Builds a table of one-colour drawings, keyed by the names that callers ask for. An entry is
 * either a kit drawing wrapped by `fromTokenKit` or paths written here and handed to `glyph`,
 * which ends in the same wrapper, so the colour is the caller's `fill` or else the theme's copy
 * colour. The components are made once, when the module loads, and read the theme at each render.
 * `legacyIcons` spreads this table first, so a key repeated in a later set would replace the one
 * here.
 */
import * as kit from '../../talvora/icon/generalIcons';
import { circle } from '../../talvora/icon/iconShapes';
import { fromTokenKit, glyph } from './iconDrawing';

/**
 * Mirrored about x = 12: the arms at 20.7 and 3.3, like the feet at 17.4 and 6.6, lie equally far
 * from it, so moving one point means moving its twin. `vipStar` passes the path as area and as
 * line, which gives a filled star with a drawn edge.
 */
const star = 'M12 3.5l2.7 5.5l6 .9l-4.3 4.2l1 6l-5.4-2.8l-5.4 2.8l1-6L3.3 9.9l6-.9z';
/**
 * Runs from 3.5 to 20.5 with a notch that rises 4 units to (12, 16.5). The bookmark entries and
 * `save` share it and differ only in `areas` and `pen`, so an edit here changes them together.
 */
const ribbon = 'M6.5 3.5h11V20.5L12 16.5L6.5 20.5z';
/**
 * The pupil is two half arcs because SVG drops an arc that ends where it starts. Its centre (12,
 * 12) is also the middle of the stroke from (4, 20) to (20, 4) that `hide` adds.
 */
const eye = 'M2.5 12C6 5.5 18 5.5 21.5 12C18 18.5 6 18.5 2.5 12zM12 9.5a2.5 2.5 0 1 0 0 5a2.5 2.5 0 0 0 0-5z';
/**
 * The lens has its centre at (10.5, 10.5) and radius 6.5. The handle begins at (15.5, 15.5), about
 * 7.07 from that centre, so it starts just outside the rim and doesn't cross into the lens.
 */
const magnifier = 'M10.5 4a6.5 6.5 0 1 0 0 13a6.5 6.5 0 0 0 0-13zM15.5 15.5L20 20';
/**
 * The shoulders are an open curve from (4.5, 20) over (12, 14.4) to (19.5, 20). The `s` command
 * mirrors the previous control point, which keeps the top smooth. It is meant for `lines`; as an
 * area it would be closed by a straight base.
 */
const person = 'M12 4a3.8 3.8 0 1 0 0 7.6a3.8 3.8 0 0 0 0-7.6zM4.5 20c.5-4 3.3-5.6 7.5-5.6s7 1.6 7.5 5.6';

/** Arrows and the signs of what a press does. The narrow ones stand in a field of their own shape. */
export const actionIcons = {
  addCircle: glyph({ lines: `${circle}M12 8v8M8 12h8` }),
  arrowAscending: glyph({ lines: 'M12 20V4.5M5.5 11L12 4.5L18.5 11' }),
  arrowAscendingRight: glyph({ lines: 'M6 18L18 6M8.5 6H18v9.5' }),
  arrowDown: fromTokenKit(kit.ArrowsChevronDown),
  arrowLeft: glyph({ field: [10, 16], lines: 'M7.5 2.5L2.5 8l5 5.5' }),
  arrowLeftStats: glyph({ field: [6, 8], areas: 'M6 0v8L0 4z' }),
  arrowRight: glyph({ field: [10, 16], lines: 'M2.5 2.5L7.5 8l-5 5.5' }),
  arrowRightStats: glyph({ field: [6, 8], areas: 'M0 0v8l6-4z' }),
  arrowUp: fromTokenKit(kit.ArrowsChevronUp),
  bookmark: glyph({ lines: ribbon }),
  bookmarkFill: glyph({ areas: ribbon, lines: ribbon }),
  bookmarkWhiteOutline: glyph({ lines: ribbon, pen: 1.5 }),
  bookmarkWhiteOutlineFilled: glyph({ areas: ribbon, lines: ribbon, pen: 1.5 }),
  clock: glyph({ lines: `${circle}M12 7v5l3.5 2` }),
  contractArrow: glyph({ field: [9, 5], pen: 1.4, lines: 'M1 4.2L4.5 .8L8 4.2' }),
  cross: fromTokenKit(kit.GeneralCross),
  crossCircle: glyph({ lines: `${circle}M9 9l6 6M15 9l-6 6` }),
  Delete: fromTokenKit(kit.GeneralDelete),
  deposit: glyph({ lines: 'M12 3.5v11M7.5 10L12 14.5L16.5 10M4 15.5V20h16v-4.5' }),
  expandArrow: glyph({ field: [9, 5], pen: 1.4, lines: 'M1 .8L4.5 4.2L8 .8' }),
  feedbackErrorHexagon: fromTokenKit(kit.FeedbackErrorHexagon),
  filter: glyph({
    lines:
      'M3.5 7H13M19 7h1.5M3.5 17H5M11 17h9.5M16 4.5a2.5 2.5 0 1 0 0 5a2.5 2.5 0 0 0 0-5zM8 14.5a2.5 2.5 0 1 0 0 5a2.5 2.5 0 0 0 0-5z',
  }),
  hide: glyph({ lines: `${eye}M4 20L20 4` }),
  information: fromTokenKit(kit.FeedbackInformationCircle),
  link: glyph({
    lines:
      'M10 14a4 4 0 0 0 5.7 0l3.3-3.3a4 4 0 0 0-5.7-5.7L12 6.3M14 10a4 4 0 0 0-5.7 0L5 13.3a4 4 0 0 0 5.7 5.7L12 17.7',
  }),
  locationPin: fromTokenKit(kit.GeneralLocationPin),
  lock: fromTokenKit(kit.GeneralLock),
  logOut: glyph({ lines: 'M13.5 4H5v16h8.5M10 12h10.5M16.5 8l4 4l-4 4' }),
  more: glyph({ lines: 'M5.5 12h.01M12 12h.01M18.5 12h.01', pen: 3 }),
  newWindow: glyph({ lines: 'M10 5H4.5v14.5H19V14M14 4h6v6M20 4l-9 9' }),
  notifications: glyph({
    field: [17, 15],
    pen: 1.4,
    lines: 'M1.5 5v4h2.5l8.5 3.5v-11L4 5zM4.5 9.3l1 4.2h2.2l-.8-3.2M15 5.2v3.6',
  }),
  oddsDecrease: fromTokenKit(kit.ArrowsOddsDecrease),
  oddsIncrease: fromTokenKit(kit.ArrowsOddsIncrease),
  picture: glyph({ lines: 'M4 5h16v14H4zM4 16l4.5-4.5L13 16l2.5-2.5L20 18M15 8.5h.01' }),
  pinIcon: fromTokenKit(kit.GeneralLocationPin),
  player: glyph({ lines: person }),
  plusSymbol: fromTokenKit(kit.GeneralAdd),
  recent: glyph({ lines: 'M4 4.5V9h4.5M4.3 9a8.5 8.5 0 1 1-.8 4M12 7.5V12l3 2' }),
  refresh: glyph({ lines: 'M19.5 4.5V9H15M19.2 9a8 8 0 1 0 .8 3.5' }),
  removeCircle: fromTokenKit(kit.GeneralRemoveCircle),
  replace: glyph({ lines: 'M4 8.5h15M15 4.5l4 4l-4 4M20 15.5H5M9 11.5l-4 4l4 4' }),
  save: glyph({ lines: ribbon }),
  search: glyph({ lines: magnifier }),
  share: glyph({
    lines:
      'M17.5 3a2.5 2.5 0 1 0 0 5a2.5 2.5 0 0 0 0-5zM6 9.5a2.5 2.5 0 1 0 0 5a2.5 2.5 0 0 0 0-5zM17.5 16a2.5 2.5 0 1 0 0 5a2.5 2.5 0 0 0 0-5zM8.3 10.8l7-4M8.3 13.2l7 4',
  }),
  show: glyph({ lines: eye }),
  tick: fromTokenKit(kit.GeneralTick),
  tickCircle: fromTokenKit(kit.GeneralTickCircle),
  // Places to share to: what one does there, not the marks of their makers.
  androidMessagesLogo: glyph({ lines: 'M4 4.5h16v12H10.5L6 20.5v-4H4zM8 8.5h8M8 12.5h5' }),
  iosMessagesLogo: glyph({
    lines:
      'M12 4.5c-5 0-8.5 3-8.5 6.8c0 2.2 1.2 4.1 3 5.3l-1 3.4l4-2.2c.8 .2 1.6 .3 2.5 .3c5 0 8.5-3 8.5-6.8S17 4.5 12 4.5z',
  }),
  facebookLogo: glyph({
    lines:
      'M8.5 5a3 3 0 1 0 0 6a3 3 0 0 0 0-6zM2.5 19c.3-3.5 2.2-5 6-5s5.7 1.5 6 5M16 5.3a3 3 0 0 1 0 5.4M17.5 14.3c2.5 .5 3.7 2 4 4.7',
  }),
  whatsappLogo: glyph({ lines: 'M4 4.5h16v12H10.5L6 20.5v-4H4zM8.5 10.5h.01M12 10.5h.01M15.5 10.5h.01' }),
  xLogo: glyph({ lines: 'M4 10v5h4l9 4.5V5.5L8 10zM8 15v5h3v-3.5M20 10.5v4' }),
  triangleDown: glyph({ areas: 'M5 8.5h14L12 17z' }),
  vipStar: glyph({ areas: star, lines: star }),
  warning: glyph({ lines: 'M12 3.5L21.5 20h-19zM12 10v4.5M12 17.3h.01' }),
  warningDiamond: fromTokenKit(kit.FeedbackWarningDiamond),
  withdraw: glyph({ lines: 'M12 14.5v-11M7.5 8L12 3.5L16.5 8M4 15.5V20h16v-4.5' }),
};
