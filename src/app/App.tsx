/*
 * Draws the whole app from a finished container. The context wrapper encloses everything, so the
 * router, background work and modals share the same dependencies.
 */
import { Profiler } from 'react';
import { RegionConfirmationModal } from '#/account/region/confirmation/RegionConfirmationModal';
import { PerBetTransactionFeeModalProvider } from '#/betslip/fees/PerBetTransactionFeeModalProvider';
import type { Dependencies } from './dependencies';
import { consoleProfiler } from './handlers/consoleProfiler';
import { MaintenanceModeWrapper } from './handlers/MaintenanceModeWrapper';
import { ContextWrapper } from './providers/ContextWrapper';
import { BackgroundWork } from './tasks/BackgroundWork';

interface AppProps {
  dependencies: Dependencies;
  onRouterReady(isReady: boolean): void;
}

/** The running sportsbook of one region. */
export function App({ dependencies, onRouterReady }: AppProps) {
  // The container must already hold its router at the first draw, or this line throws.
  const { RouterComponent } = dependencies.router;
  // Background work and the two modals stand outside the maintenance wrapper, so they stay mounted
  // whatever it does with the router. The profiler measures the router's tree alone.
  return (
    <ContextWrapper dependencies={dependencies}>
      <BackgroundWork />
      <MaintenanceModeWrapper>
        <Profiler id="Router" onRender={consoleProfiler(dependencies.featureFlags)}>
          <RouterComponent onRouterReady={onRouterReady} />
        </Profiler>
      </MaintenanceModeWrapper>
      <PerBetTransactionFeeModalProvider />
      <RegionConfirmationModal />
    </ContextWrapper>
  );
}
