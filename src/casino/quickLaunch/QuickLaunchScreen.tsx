import { CasinoGate } from '../CasinoGate';
import { CasinoQuickLaunchGame } from './CasinoQuickLaunchGame';

export default function QuickLaunchScreen() {
  return (
    <CasinoGate>
      <CasinoQuickLaunchGame />
    </CasinoGate>
  );
}
