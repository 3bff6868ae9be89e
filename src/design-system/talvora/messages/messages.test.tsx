/*
 * Renders the message components in a real browser and checks what a user or a screen reader gets
 * from them: text, size, role, state and colour. Presses are counted with mock functions, often
 * one shared by several controls, so that a press that should be ignored would show up in the
 * count.
 */
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { THEMES } from '#/config/theme/tokens/themes';
import { ButtonText } from '../text/ButtonText';
import { GeneralTick } from '../icon/generalIcons';
import { Icon } from '../icon/Icon';
import { Badge } from './Badge';
import { FixedBanner } from './FixedBanner';
import { FloatingBanner } from './FloatingBanner';
import { Pill } from './Pill';
import { Tag } from './Tag';

// The cut comes after 999 and applies to numbers: the text `1200` is shown as it is.
test.each([
  [0, '0'],
  [999, '999'],
  [1000, '999+'],
  ['1200', '1200'],
])('a badge shows %j as %s', async (value, text) => {
  const screen = await render(<Badge value={value} />);
  await expect.element(screen.getByText(text, { exact: true })).toBeVisible();
});

test('a tag draws its texts and icons, and nothing else', async () => {
  // One child of each kind: an icon, a text, and an element that the tag drops.
  const screen = await render(
    <Tag testID="tag">
      <Icon as={GeneralTick} size="xl" />
      Live
      <ButtonText>Not a tag's content</ButtonText>
    </Tag>,
  );
  const tag = screen.getByTestId('tag').element();
  expect(tag.textContent).toBe('Live');
  // The icon asks for `xl`, so 12 by 12 shows that the tag's measure wins.
  expect(tag.querySelector('svg')?.getBoundingClientRect()).toMatchObject({ width: 12, height: 12 });
});

test('a pill tells that it is selected; a disabled one ignores presses', async () => {
  const onPress = vi.fn();
  const screen = await render(
    <>
      <Pill selected count={0} onPress={onPress}>
        All
      </Pill>
      <Pill disabled count={3} onPress={onPress}>
        Live
      </Pill>
    </>,
  );
  const all = screen.getByRole('button', { name: 'All' });
  await expect.element(all).toHaveAttribute('aria-pressed', 'true');
  // A count of 0 must leave neither a badge nor a stray 0 behind the label.
  expect(all.element().textContent).toBe('All');
  await all.click();
  // The count is part of the button's name. `force` skips the wait for the button to be enabled,
  // which would never end here.
  await screen.getByRole('button', { name: 'Live 3' }).click({ force: true });
  expect(onPress).toHaveBeenCalledOnce();
});

test('the whole of a fixed banner is pressable, of a floating one only its cross', async () => {
  const open = vi.fn();
  const dismiss = vi.fn();
  const screen = await render(
    <>
      <FixedBanner title="Heads up." action="Details" onPress={open}>
        New terms.
      </FixedBanner>
      <FloatingBanner dismissable onPress={dismiss}>
        Odds have changed.
      </FloatingBanner>
      <FloatingBanner onPress={dismiss}>It stays.</FloatingBanner>
    </>,
  );
  // The press lands on the text, not on the action, and still has to reach the handler of the
  // strip.
  await screen.getByText('New terms.').click();
  await screen.getByText('Odds have changed.').click();
  expect(dismiss).not.toHaveBeenCalled();
  // The lookup wants a single match, so it also shows that the banner without `dismissable` has no
  // cross.
  await screen.getByRole('button', { name: 'Dismiss' }).click();
  expect([open, dismiss].map((press) => press.mock.calls.length)).toEqual([1, 1]);
});

test('a message of an unknown kind is neutral and has no icon', async () => {
  const screen = await render(
    <FloatingBanner testID="banner" intent="odd">
      Odds have changed.
    </FloatingBanner>,
  );
  const banner = screen.getByTestId('banner').element();
  expect(banner.querySelector('svg')).toBeNull();
  // Browsers give a colour back in their own notation, so the token is written to a spare element
  // and read again before it is compared with the computed style.
  const swatch = document.createElement('i');
  swatch.style.backgroundColor = THEMES.quorvel.colors.systemNeutralBackgroundSubtle;
  expect(getComputedStyle(banner).backgroundColor).toBe(swatch.style.backgroundColor);
});
