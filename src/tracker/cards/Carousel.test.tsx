/*
 * Presses through three slides in a real browser faster than the scrolling can settle, and checks
 * where the carousel ends up.
 */
import { Text, View } from 'react-native';
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { Carousel } from './Carousel';

test('each press turns one slide further, also while the last one is still on its way', async () => {
  const slides = ['Ann', 'Bea', 'Cleo'].map((name) => ({ id: name, content: <Text>{name}</Text> }));
  const screen = await render(
    <View style={{ width: 300, height: 90 }}>
      <Carousel slides={slides} />
    </View>,
  );
  const last = screen.getByText('Cleo');
  await expect.element(last).not.toBeInViewport();
  const next = screen.getByTestId('nextSlide');
  // Two presses, one frame apart, lead from index 0 to 2, and the button is gone on the last
  // slide.
  for (let press = 0; press < 2; press += 1) {
    (next.element() as HTMLElement).click();
    await new Promise(requestAnimationFrame);
  }
  await expect.element(last).toBeInViewport();
  await expect.element(next).not.toBeInTheDocument();
});
