/*
 * Prints debug messages to the browser console, with a larger welcome line when a logger is
 * created.
 */
import { DebugMessages } from './debugTexts';

const MESSAGE_STYLE = 'color: #1381e0; font-weight: bold';
const WELCOME_STYLE = `${MESSAGE_STYLE}; font-size: 20px`;

function print(prefix: string, message: string, style: string) {
  console.log(`%c${prefix} ${message} `, style);
}

/** Each step in the console. */
export class DoctorAppLogger {
  constructor() {
    print('', DebugMessages.Welcome, WELCOME_STYLE);
  }

  /**
   * Uses no "this", so it can be handed over as a bare subscriber.
   */
  log = (message: string) => print('[CorePx Debug]:', message, MESSAGE_STYLE);
}
