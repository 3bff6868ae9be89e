/** The address at which a simulator or a browser finds servers of the machine that it runs on. */
export const DEVELOPMENT_MACHINE = '127.0.0.1';

/** Names by which a browser reaches the machine that it runs on. */
export const LOCAL_HOSTS: readonly string[] = ['127.0.0.1', 'localhost', '[::1]'];
