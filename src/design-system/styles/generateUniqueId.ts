/** An identifier such as "tab_1767225600000_48213". */
export function generateUniqueId(prefix = '') {
  const randomNumber = Math.floor(Math.random() * 1_000_000);
  return [prefix, Date.now(), randomNumber].filter(Boolean).join('_');
}
