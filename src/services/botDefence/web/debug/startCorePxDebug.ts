/*
 * Connects the debug tools: core config yields the application id, the spy waits for the client
 * script's init function of that id, and its call brings the button and the start message.
 * Messages travel from the doctor through the messenger to the logger.
 */
import { getAppId } from '../application';
import type { PageBotDefence } from '../corePxHandler';
import { type Container, resolveCoreConfig } from '../startup';
import { DebugErrors, DebugMessages } from './debugTexts';
import { DoctorApp } from './DoctorApp';
import { DoctorAppLogger } from './DoctorAppLogger';
import { DoctorAppMessenger } from './DoctorAppMessenger';
import { DoctorAppSpy } from './DoctorAppSpy';

async function getDebugCoreConfig(container: Container) {
  try {
    return await resolveCoreConfig(container);
  } catch {
    // Covers a missing config as well as one that fails to load.
    throw new Error(DebugErrors.CoreConfigError);
  }
}

/** For developers: a challenge at the press of a button, each step of it in the console. */
export async function startCorePxDebug(module: PageBotDefence, container: Container) {
  const { product, environmentType } = await getDebugCoreConfig(container);
  const appId = getAppId(product, environmentType);
  const messenger = new DoctorAppMessenger();
  const logger = new DoctorAppLogger();
  const doctor = new DoctorApp(module, messenger, new DoctorAppSpy());
  doctor.spy.addSpyListen(globalThis, `PX${appId}_asyncInit`, () => {
    doctor.addDebugButtons(appId);
    messenger.emit(DebugMessages.PXStartSucecss);
  });
  // Subscribing last loses no message, since the spy's callback can't run before its first timer
  // tick.
  messenger.subscribe(logger.log);
}
