import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import type { SharedBetLink } from '../sharedBetLink';
import { ShareSheet } from './ShareSheet';

type ShareBetParams = Omit<SharedBetLink, 'url'> & { shareUrl: string; betPreview?: string };

/** The ways to pass on a placed bet, below its picture. It has no address: only the app knows what to share. */
export default function ShareBetScreen() {
  const { shareUrl, ...bet } = useScreenRouteParams<ShareBetParams>();
  const { title, shareMessage } = QVLocalisedString('shareBet');
  return <ShareSheet {...bet} url={shareUrl} title={title} message={shareMessage} />;
}
