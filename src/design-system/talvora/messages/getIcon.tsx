/*
 * Picks a drawing by intent and renders it in the given colour; with `dismiss` the intent is
 * ignored.
 */
import type { Intent } from '../../styles/tokenMaps';
import {
  FeedbackErrorHexagon,
  FeedbackInformationCircle,
  FeedbackWarningDiamond,
  GeneralCross,
  GeneralTickCircle,
} from '../icon/generalIcons';

/**
 * `satisfies` makes the compiler demand a drawing for each `Intent`, while the map accepts any
 * string and gives undefined for an unknown one.
 */
const drawings = new Map<string, typeof GeneralCross>(
  Object.entries({
    positive: GeneralTickCircle,
    important: FeedbackErrorHexagon,
    info: FeedbackInformationCircle,
    neutral: FeedbackInformationCircle,
    verification: FeedbackInformationCircle,
    alert: FeedbackWarningDiamond,
    insight: FeedbackWarningDiamond,
  } satisfies Record<Intent, typeof GeneralCross>),
);

/** The icon that a message shows by default, or the cross that dismisses it. */
export function getIcon(intent: string, color: string, dismiss = false) {
  const Drawing = dismiss ? GeneralCross : drawings.get(intent);
  return Drawing && <Drawing color={color} />;
}
