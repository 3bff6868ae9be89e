import '#/testing/largeTexts';
import { test } from 'vitest';
import { expectCardsAsReserved } from '#/testing/expectCardsAsReserved';

test('cards with large texts are as high as the room that their list reserves', expectCardsAsReserved);
