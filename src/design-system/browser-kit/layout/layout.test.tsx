/*
 * Renders the layout parts in a browser and checks what it computes for breakpoints, the
 * precedence of `css` and the fading mask. Tests that widen the window set it to 390 by 844 at
 * their end, so that the next one starts narrow.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { THEMES } from '#/config/theme/tokens/themes';
import { BodyText, Box, Scrollable, TalvoraProvider, useBreakpoint } from '../index';

const styleOf = (element: Element) => getComputedStyle(element);

test('style props name tokens, CSS values or pixels, one for each range of widths; css wins', async () => {
  const screen = await render(
    <TalvoraProvider theme={THEMES.quorvelDark}>
      <Box
        as="section"
        data-testid="box"
        px="space4"
        mt={5}
        bg="backgroundSurface"
        width={{ base: '50%', tabletPortrait: 300 }}
        opacity={[0.5, 1]}
        borderRadius="borderRadius030"
        css={({ space }) => ({ borderRadius: space.space1, '& > b': { fontStyle: 'italic' } })}
      >
        <b>Odds</b>
      </Box>
    </TalvoraProvider>,
  );
  const box = screen.getByTestId('box').element();
  expect(box.tagName).toBe('SECTION');
  // The radius is 4 pixels from `space1` in `css`, not the prop's token, and the list for opacity
  // already gives its second entry at this width.
  expect(styleOf(box)).toMatchObject({ paddingLeft: '16px', marginTop: '5px', borderRadius: '4px', opacity: '1' });
  expect(styleOf(screen.getByText('Odds').element()).fontStyle).toBe('italic');
  // The 300 pixels come only with the wider window below.
  expect(styleOf(box).width).not.toBe('300px');
  await page.viewport(700, 844);
  expect(styleOf(box).width).toBe('300px');
  await page.viewport(390, 844);
});

test('the range of the window decides what is shown', async () => {
  function Range() {
    return <BodyText>{useBreakpoint().current ?? 'none'}</BodyText>;
  }
  const screen = await render(
    <TalvoraProvider theme={THEMES.quorvel}>
      <Range />
      <Box hiddenFrom="tabletLandscape">Menu</Box>
    </TalvoraProvider>,
  );
  await expect.element(screen.getByText('tabletPortrait')).toBeVisible();
  await expect.element(screen.getByText('Menu')).toBeVisible();
  await page.viewport(700, 844);
  await expect.element(screen.getByText('tabletLandscape')).toBeVisible();
  await expect.element(screen.getByText('Menu')).not.toBeVisible();
  await page.viewport(390, 844);
});

test('a row fades out where it goes on', async () => {
  const screen = await render(
    <Scrollable data-testid="row" width={200}>
      <Scrollable.Item width={500}>Teams</Scrollable.Item>
    </Scrollable>,
  );
  const row = screen.getByTestId('row').element();
  const fades = () => styleOf(row).maskImage;
  // Needs no polling, as the edges are measured once on mount.
  expect(fades()).toMatch(/^linear-gradient\(to left/);
  // The row can scroll by 500 - 200 = 300 pixels, so 100 lies in the middle and fades both sides,
  // while 300 is the end.
  row.scrollLeft = 100;
  await expect.poll(fades).toContain('calc(100% - 32px)');
  row.scrollLeft = 300;
  // The pattern has no 0% after the clear colour, which tells the end's mask from the one for the
  // middle.
  await expect.poll(fades).toMatch(/^linear-gradient\(to right, rgba\(0, 0, 0, 0\), rgb\(0, 0, 0\) 32px\)/);
});
