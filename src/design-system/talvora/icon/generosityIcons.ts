/*
 * Line drawings for promotions and rewards, built with `drawing` in the same way as the general
 * ones. They set neither field nor pen, so they stand on 24 by 24 with a pen of 2, and they take
 * their colour when drawn.
 */
import { drawing } from './drawing';
import { circle } from './iconShapes';

/**
 * Both short sides have a round notch of radius 2 that bites inwards, between y 10 and 14. The
 * path is closed, so what is appended needs its own M.
 */
const ticket = 'M3 6h18v4a2 2 0 0 0 0 4v4H3v-4a2 2 0 0 0 0-4z';

export const GenerosityPromotions = drawing({ lines: 'M4 4h8.5l8 8l-8.5 8.5l-8-8zM8.5 8.5h.01' });
export const GenerosityRewards = drawing({
  lines:
    'M4 9h16v4H4zM6 13v7h12v-7M12 9v11M12 9c-4.5 0-5.5-5.5-2.5-5.5c1.7 0 2.5 2.5 2.5 5.5c0-3 .8-5.5 2.5-5.5c3 0 2 5.5-2.5 5.5',
});
/**
 * The plus is centred on 12,12, level with the notches of the ticket.
 */
export const GenerosityBonusBet = drawing({ lines: `${ticket}M12 9v6M9 12h6` });
export const GenerosityProfitBoost = drawing({ lines: 'M4 17l5.5-5.5l3.5 3.5L20 8M14.5 7.5H20V13' });
export const GenerosityLiveProfitBoost = drawing({ lines: 'M13.5 3L5.5 13.5h6L10.5 21l8-10.5h-6z' });
export const GenerosityBonusFunds = drawing({
  lines: `${circle}M14.6 9.3c-.5-.9-1.4-1.3-2.6-1.3c-1.5 0-2.6 .7-2.6 1.9c0 2.9 5.3 1.3 5.3 4.2c0 1.2-1.2 1.9-2.7 1.9c-1.3 0-2.3-.5-2.8-1.4M12 6.5V8M12 16v1.5`,
});
export const GenerosityNoSweat = drawing({
  lines: 'M12 3l7.5 3v5c0 4.7-3 8-7.5 10c-4.5-2-7.5-5.3-7.5-10V6zM8.5 12l2.5 2.5l4.5-4.5',
});
export const GenerosityBetBackToken = drawing({ lines: 'M4.5 4v5h5M5 8.5a8.5 8.5 0 1 1-1.3 6M12 9v6M9 12h6' });
export const GenerosityBoostBuilder = drawing({
  lines: 'M4 16.5l8 4l8-4M4 12.5l8 4l8-4M12 12V3.5M8.5 7L12 3.5L15.5 7',
});
export const GenerosityEarlyWin = drawing({
  lines: 'M12 6a7.5 7.5 0 1 0 0 15a7.5 7.5 0 0 0 0-15zM12 10v4l2.5 1.5M9.5 2.5h5',
});
