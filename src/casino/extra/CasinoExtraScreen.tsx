import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { isNative } from '#/config/platform/platformChecks';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { NoSuchCasinoPage } from '../entrance/NoSuchCasinoPage';
import { CasinoExtraContent } from './CasinoExtraContent';

/** More of the casino's content, as the shell shows it. */
export default function CasinoExtraScreen() {
  const { featureFlags } = useDependencies();
  const isEnabled = isNative && featureFlags.get(Flag.DRUMO_ENABLE_CASINO_EXTRA);
  return (
    <QVScreenBase hideGeoComply>
      <QVScreenBaseBody>{isEnabled ? <CasinoExtraContent /> : <NoSuchCasinoPage />}</QVScreenBaseBody>
    </QVScreenBase>
  );
}
