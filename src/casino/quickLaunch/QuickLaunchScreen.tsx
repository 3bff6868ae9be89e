/*
 * Puts the quick-launched game behind the casino's entrance gate.
 */
import { CasinoGate } from '../entrance/CasinoGate';
import { CasinoQuickLaunchGame } from './CasinoQuickLaunchGame';

export default function QuickLaunchScreen() {
  return (
    <CasinoGate>
      <CasinoQuickLaunchGame />
    </CasinoGate>
  );
}
