import { expect, test } from 'vitest';
import { createTestStorage } from '#/config/storage/testStorage';
import { addSeenReceipts, readSeenReceipts } from './seenReceipts';

test('of many receipts the latest are known', () => {
  const storage = createTestStorage();
  for (let receipt = 1; receipt <= 150; receipt++) addSeenReceipts(storage, [`R${receipt}`]);
  expect(readSeenReceipts(storage)).toContain('R150');
  expect(readSeenReceipts(storage)).not.toContain('R1');
});
