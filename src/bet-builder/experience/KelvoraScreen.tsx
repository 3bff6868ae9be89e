import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { lazyPart } from '#/navigation/frame/lazyPart';
import { KelvoraScreenBody } from './KelvoraScreenBody';
import { useKelvoraAnalytics } from './useKelvoraAnalytics';

// Few customers still have the earlier kind.
const GraphScreenBody = lazyPart(async () => (await import('../earlier/GraphScreenBody')).GraphScreenBody);

/** The bet builder on a page of its own. */
export default function KelvoraScreen() {
  useKelvoraAnalytics();
  return useFeatureFlag(Flag.ZEP_USE_CHAPI) ? <KelvoraScreenBody /> : <GraphScreenBody />;
}
