/** Resolves once the script has run. For the web site: a phone's shell has no page to run it in. */
export function loadScript(address: string): Promise<void> {
  const script = document.createElement('script');
  script.src = address;
  script.async = true;
  return new Promise((resolve, reject) => {
    script.addEventListener('load', () => resolve());
    script.addEventListener('error', () => reject(new Error(`The script ${address} could not be loaded`)));
    document.head.append(script);
  });
}
