/*
 * Collects what the app reports to its vendors, in one list for looking at and another for
 * sending. The modules made here turn their calls into `record`, which appends to both lists and
 * starts a timer when nothing was waiting; `send` then posts the whole batch to the server.
 */
import { createReportingModules, type VendorReport } from '#/shell/vendors/reportingModules';
import type { RealUserMonitoring } from '#/shell/vendors/realUserMonitoring';
import type { NativeModuleTable } from './shellContext.ts';
import type { StandInServer } from './standInServer.ts';

const batchDelayInMs = 500;
const mostRemembered = 1000;

/** Plays the libraries of all vendors: keeps what the app hands them and passes it on in batches. */
export class EventRecorder {
  readonly events: VendorReport[] = [];
  private waiting: VendorReport[] = [];

  constructor(private readonly server: StandInServer) {}

  record(vendor: string, name: string, params: object = {}) {
    const event = { vendor, name, params };
    this.events.push(event);
    // One goes out for each that comes in, so the list stops at 1000 and loses its oldest. Those
    // still to be sent are in `waiting` and stay there.
    if (this.events.length > mostRemembered) this.events.shift();
    // Has to come before the push: an empty list means that no timer runs. Events at 0, 200 and
    // 450 ms leave together at 500 ms.
    if (this.waiting.length === 0) setTimeout(() => void this.send(), batchDelayInMs);
    this.waiting.push(event);
  }

  private async send() {
    const batch = this.waiting;
    // Emptied before the request starts, so an event recorded during it opens a new batch with its
    // own timer.
    this.waiting = [];
    // Offline or reset: a lost batch of figures harms nobody.
    await this.server.post('/stand-in/events', batch).catch(() => undefined);
  }

  createModules(): NativeModuleTable {
    const recorder = (vendor: string) => (name: string, params?: object) => this.record(vendor, name, params);
    const fraudSignals = recorder('FraudSignals');
    return {
      ...createReportingModules((...report) => this.record(...report)),
      SiftModule: {
        configure: (accountId: string) => fraudSignals('Configure', { accountId }),
        setUserId: (userId: string) => fraudSignals('User', { userId }),
        unsetUserId: () => fraudSignals('No user'),
      },
      DatadogRum: createMonitoring(recorder('Monitoring')),
      QVDatadogRumBridge: {
        isTracking: async () => true,
        logDeviceInfoToDatadog: () => this.record('Monitoring', 'Device'),
      },
    };
  }
}

function createMonitoring(record: (name: string, params?: object) => void): RealUserMonitoring {
  return {
    initialize: async () => record('Start'),
    setAttributes: (attributes) => record('Attributes', attributes),
    setUser: (user) => record('User', user),
    startView: (key, name) => record('View start', { key, name }),
    stopView: (key) => record('View stop', { key }),
    addAction: (kind, name, attributes) => record('Action', { kind, name, attributes }),
    startResource: (key, method, url) => record('Request start', { key, method, url }),
    stopResource: (key, status, kind, size) => record('Request stop', { key, status, kind, size }),
    addFeatureFlagEvaluation: (key, value) => record('Flag', { key, value }),
  };
}
