/** The address at which a simulator or a browser finds servers of the machine that it runs on. */
export const DEVELOPMENT_MACHINE = '127.0.0.1';
