/** The emulator's own name for the machine that it runs on. */
export const DEVELOPMENT_MACHINE = '10.0.2.2';
