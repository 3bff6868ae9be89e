import '#/testing/largeTexts';
import { View } from 'react-native';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { LiveTime } from './LiveTime';

test('a football clock stays on one line on the narrowest phone, however large the texts are', async () => {
  await page.viewport(320, 640);
  const screen = await render(
    <View style={{ width: 275 }}>
      <LiveTime
        tagText="Live"
        showVideoStream
        time="Q4 11:36"
        footballTime={{ redzone: true, downDescription: '2nd & 10 at WES 19' }}
      />
    </View>,
  );
  for (const text of ['Q4 11:36', '2nd & 10 at WES 19']) {
    expect(screen.getByText(text).element().getClientRects()).toHaveLength(1);
    expect(screen.getByText(text).element().getBoundingClientRect().height).toBeLessThan(25);
  }
});
