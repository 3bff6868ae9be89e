import { type DialogButton, type DialogConfig, DialogContentStyle } from '#/navigation/model/alertSlice';
import type { TrackingBannerContent } from './BetTrackingBanner';

const getCopy = () => QVLocalisedString('myBets.betDetails.betTracking');

const pictures = {
  welcomeBanner: { illustration: { name: 'SvgLiveActivity' }, isList: true },
  firstBetTracked: { illustration: { name: 'SvgLiveActivityWidget' } },
  betLimitReached: { illustration: { name: 'SvgBetLimitReached' } },
  betLimitPerEventReached: { illustration: { name: 'SvgBetLimitReached', fill: '#005FC8' } },
  swapBetBanner: { illustration: { name: 'SvgLiveActivityWidgetWithOdd' } },
} as const satisfies Record<string, Omit<TrackingBannerContent, 'subtitles'>>;

type Banner = keyof typeof pictures;

const idOf = (banner: string) => `BET_TRACKING_${banner}`;
export const trackingBannerIds = Object.keys(pictures).map(idOf);

function createBanner(banner: Banner, buttons: Omit<DialogButton, 'style'>[]): DialogConfig {
  const { title, ...texts } = getCopy()[banner];
  const subtitles = Object.entries(texts).flatMap(([name, text]) => (name === 'buttonConfirmation' ? [] : [text]));
  return {
    id: idOf(banner),
    contentStyle: DialogContentStyle.Modal,
    modalProps: { fullWidth: false },
    title,
    buttons: buttons.map((button) => ({ ...button, style: 'secondary' })),
    dialogData: { ...pictures[banner], subtitles } satisfies TrackingBannerContent,
  };
}

/** Something that the customer is told of tracking. */
export const createTrackingNotice = (notice: Exclude<Banner, 'swapBetBanner'>) =>
  createBanner(notice, [{ id: 'neutral', text: getCopy().welcomeBanner.buttonConfirmation }]);

/** Only one bet can be followed: which one is it to be? */
export const createSwapDialog = () =>
  createBanner('swapBetBanner', [
    { id: 'positive', text: getCopy().iconInformation },
    { id: 'neutral', text: QVLocalisedString('betTracking.permissionPrompt.buttons.neutral') },
  ]);

export function createPermissionDialog(): DialogConfig {
  const { title, message, buttons } = QVLocalisedString('betTracking.permissionPrompt');
  return {
    id: 'BET_TRACKING_PERMISSION',
    contentStyle: DialogContentStyle.Alert,
    title,
    message,
    buttons: [
      { id: 'neutral', text: buttons.neutral },
      { id: 'positive', text: buttons.positive },
    ],
  };
}
