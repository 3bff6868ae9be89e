import { test } from 'vitest';
import { expectRowsAsReckoned } from '#/testing/expectRowsAsReckoned';

test('every row is as high as was reckoned', expectRowsAsReckoned);
