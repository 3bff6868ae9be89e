import '#/testing/largeTexts';
import { View } from 'react-native';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { renderInApp } from '#/testing/renderInApp';
import { SideName } from './SideName';

const names = ['Westerlund Gales', 'Quillhaven Quills'];
const fontSizeOf = (element: Element) => parseFloat(getComputedStyle(element).fontSize);

test.each([
  [7, 11],
  [107, 9],
])(
  'on the narrowest phone, names stand whole beside a score of %j, in no smaller type than that needs',
  async (score, least) => {
    await page.viewport(320, 640);
    const { screen } = await renderInApp(
      <View style={{ width: 105 }}>
        <SideName name="Westerlund Gales" scoredEventId={1} fittedNames={names} />
      </View>,
      {
        state: {
          cache: { cmsContent: { events: { 1: { eventId: 1, name: names.join(' @ ') } } } },
          liveStats: { records: { 1: { eventId: 1, sportDetails: { home: { score: 3 }, away: { score } } } } },
        } as never,
      },
    );
    await expect.element(screen.getByLabelText(`current score ${score}`)).toBeVisible();
    const name = screen.getByText('Westerlund Gales').element();
    expect(fontSizeOf(name)).toBeGreaterThanOrEqual(least);
    expect(name.scrollWidth).toBeLessThanOrEqual(name.clientWidth);
  },
);
