/** Imported first, it makes all that a test draws that of the web site in a phone's browser. */
Object.defineProperty(navigator, 'userAgent', {
  value: 'Mozilla/5.0 (Linux; Android 14; Pixel 8) Chrome/120 Mobile Safari/537.36',
});
