import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { EmptyKelvoraState } from './EmptyKelvoraState';
import { KelvoraExperience } from './KelvoraExperience';

/** The bet builder on a page of its own. */
export default function KelvoraScreen() {
  const { eventId } = useScreenRouteParams<{ eventId?: string | number }>();
  return eventId ? <KelvoraExperience eventId={String(eventId)} /> : <EmptyKelvoraState />;
}
