/** Whether the app can keep values on this device. The app's own store always can; the logger serves the web build. */
export function isLocalStorageAvailable(_logger: (message: string) => void): boolean {
  return true;
}
