import { useState } from 'react';

const LETTERS_AND_DIGITS = 'abcdefghijklmnopqrstuvwxyz0123456789';

function randomText(length: number) {
  const anyOne = () => LETTERS_AND_DIGITS.charAt(Math.floor(Math.random() * LETTERS_AND_DIGITS.length));
  return Array.from({ length }, anyOne).join('');
}

/** A control's id: the caller's, or one such as "checkbox-k3v9xa" for as long as it is mounted. */
export function useGeneratedId(kind: string, id: string | undefined) {
  const [generatedId] = useState(() => `${kind}-${randomText(6)}`);
  return id ?? generatedId;
}
