import { KelvoraScreenBody } from './KelvoraScreenBody';
import { useKelvoraAnalytics } from './useKelvoraAnalytics';

/** The bet builder on a page of its own. */
export default function KelvoraScreen() {
  useKelvoraAnalytics();
  return <KelvoraScreenBody />;
}
