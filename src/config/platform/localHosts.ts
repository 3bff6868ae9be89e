/** Names by which a browser reaches the machine that it runs on. */
export const LOCAL_HOSTS: readonly string[] = ['127.0.0.1', 'localhost', '[::1]'];
