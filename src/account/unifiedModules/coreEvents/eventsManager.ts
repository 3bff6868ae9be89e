import type { Dependencies } from '#/app/dependencies';
import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';
import { type CoreEvent, CoreEvents, getCoreEventsWallet } from '#/shell/coreModules/coreEvents';
import { requestWallet } from '#/store/session/sessionActions';
import { handleCoreEvents } from './handleCoreEvents';
import { handleVendorLogs, isValidVendor } from './handleVendorLogs';

const KEPT_EVENTS = 100;

/** For debugging: the channel's latest events, for as long as the process lives. */
function keepLatestEvents() {
  const events: (CoreEvent & { id: number })[] = [];
  let nextId = 0;
  CoreEvents.subscribe((event) => {
    if (events.length === KEPT_EVENTS) events.shift();
    events.push({ ...event, id: nextId });
    nextId += 1;
  });
  return events;
}

/** The script's one listener to the core modules: what they tell reaches analytics, and money that moved the wallet. */
export async function eventsManager(
  featureFlags: Dependencies['featureFlags'],
  analytics: Pick<Dependencies['analytics'], 'log'>,
  store: Pick<Dependencies['store'], 'dispatch'>,
) {
  await CoreEvents.initialize();
  const areRefusalsLogged = featureFlags.get(Flag.FERNOS_LOG_401_EVENTS);
  const rules = featureFlags.get(Multivariant.FERNOS_EMIT_CORE_EVENTS) || undefined;
  const walletEvents = getCoreEventsWallet();
  const latestEvents = featureFlags.get(Flag.FERNOS_ADDITIONAL_CORE_EVENTS_DEBUG_MESSAGES) ? keepLatestEvents() : [];
  let unsubscribe: (() => void) | undefined;

  function handle(event: CoreEvent) {
    try {
      if (isValidVendor(event.vendorTag)) handleVendorLogs(event, analytics);
      else if (Object.hasOwn(walletEvents, event.name)) store.dispatch(requestWallet(true));
      else handleCoreEvents(event, analytics, areRefusalsLogged, rules);
    } catch {
      // The next event is another one. This one may hold what no log should.
    }
  }

  function cancel() {
    unsubscribe?.();
    unsubscribe = undefined;
  }

  return {
    subscribe() {
      cancel();
      unsubscribe = CoreEvents.subscribe(handle);
    },
    cancel,
    getLatestEvents: () => [...latestEvents],
  };
}
