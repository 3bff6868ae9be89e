import { View } from 'react-native';
import { expect, test } from 'vitest';
import { renderInApp } from '#/testing/renderInApp';
import { GridModalContent } from './GridModalContent';

test('a game starts once its sheet has gone', async () => {
  const steps: string[] = [];
  const modalContent = {
    icon: { src: 'casino', srcType: 'component' as const },
    title: 'Lucky Wheel',
    modalBody: [
      {
        _type: 'block',
        _key: 'a',
        style: 'normal',
        markDefs: [],
        children: [{ _type: 'span', _key: 'b', text: 'Spin once a day.', marks: [] }],
      },
    ],
    onClick: () => steps.push('play'),
  };
  const router = { getState: () => undefined, subscribe: () => () => undefined };
  const { screen } = await renderInApp(
    <View style={{ flex: 1 }}>
      <GridModalContent modalContent={modalContent} />
    </View>,
    { dependencies: { router: { router, goBackWithinSite: () => steps.push('leave') } } },
  );
  await expect.element(screen.getByText('Spin once a day.')).toBeVisible();
  await screen.getByRole('button', { name: 'Play Lucky Wheel' }).click();
  expect(steps).toEqual(['leave', 'play']);
});
