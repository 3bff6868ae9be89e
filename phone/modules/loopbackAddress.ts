const loopbackHosts = new Set(['127.0.0.1', 'localhost', '[::1]']);

/** The address to ask in place of `address`, or nothing when it would leave this machine. */
export function loopbackAddress(address: string, serverOrigin: string): string | undefined {
  // Pictures of the stand-in services have addresses without a host.
  const url = new URL(address, serverOrigin);
  // The emulator's name for the machine that it runs on.
  const isMockServer = url.port === '8080' && (url.hostname === '10.0.2.2' || loopbackHosts.has(url.hostname));
  if (isMockServer) {
    const server = new URL(serverOrigin);
    url.hostname = server.hostname;
    url.port = server.port;
  }
  return loopbackHosts.has(url.hostname) ? url.href : undefined;
}
