/** Screen readers say what comes into that part of the site's page; with an element of its own also the same words again. */
export function announce(text: string) {
  const line = globalThis.document?.createElement('p');
  if (!line) return;
  line.textContent = text;
  document.querySelector('#announcements')?.replaceChildren(line);
}
