import type { Frame } from 'playwright';
import { afterAll, afterEach, beforeEach } from 'vitest';

interface Turns<Phone> {
  open(): Promise<Phone>;
  /** Gets it ready for the next walk, wherever the last one has ended. */
  passOn?(phone: Phone): Promise<void>;
}

/**
 * The walks of a file take turns with one phone: to start the app costs more than most of what they try. Where one fails
 * or has the app begin anew, the next gets another phone.
 */
export function takeTurns<Phone extends { screen: Frame; close(): Promise<void> }>(
  { open, passOn }: Turns<Phone>,
  take: (phone: Phone) => void,
) {
  let phone: Phone | undefined;
  async function close() {
    await phone?.close();
    phone = undefined;
  }
  beforeEach(async () => {
    if (phone) await passOn?.(phone);
    phone ??= await open();
    take(phone);
  });
  afterEach(async ({ task }) => {
    if (task.result?.state === 'fail' || phone?.screen.isDetached()) await close();
  });
  afterAll(close);
}
