import { drawing } from './drawing';

export const GeneralTick = drawing({ lines: 'M5 12.5l4.5 4.5L19 7.5' });
export const GeneralRemove = drawing({ lines: 'M5 12h14' });
export const GeneralAdd = drawing({ lines: 'M12 5v14M5 12h14' });
export const GeneralCross = drawing({ lines: 'M6 6l12 12M18 6L6 18' });
export const GeneralTickCircle = drawing({ lines: 'M12 3a9 9 0 1 0 0 18a9 9 0 0 0 0-18zM8 12.2l2.8 2.8L16 9.5' });
export const GeneralRemoveCircle = drawing({ lines: 'M12 3a9 9 0 1 0 0 18a9 9 0 0 0 0-18zM8 12h8' });

export const FeedbackErrorHexagon = drawing({ lines: 'M8 3h8l5 9l-5 9H8l-5-9zM12 8v4.5M12 16h.01' });
export const FeedbackInformationCircle = drawing({
  lines: 'M12 3a9 9 0 1 0 0 18a9 9 0 0 0 0-18zM12 11v5M12 8h.01',
});
export const FeedbackWarningDiamond = drawing({ lines: 'M12 2.5l9.5 9.5l-9.5 9.5L2.5 12zM12 8v4.5M12 16h.01' });

export const ArrowsChevronUp = drawing({ lines: 'M6 15l6-6l6 6' });
export const ArrowsChevronDown = drawing({ lines: 'M6 9l6 6l6-6' });
export const ArrowsChevronLeft = drawing({ lines: 'M15 6l-6 6l6 6' });
export const ArrowsChevronRight = drawing({ lines: 'M9 6l6 6l-6 6' });
