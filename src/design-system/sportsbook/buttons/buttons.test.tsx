/*
 * Renders the buttons in a real page and checks what a user gets: callbacks, accessible names and
 * states, measured sizes and touch areas. Elements are found by role or text where possible, so a
 * lost label or state fails a test as well. Links and the disclosure row are covered along with
 * the plain button.
 */
import { expect, test, vi } from 'vitest';
import { renderInApp } from '#/testing/renderInApp';
import { QuickLinkKind } from '#/navigation/quickLinks/quickLinkRecord';
import { handInParts } from '#/config/dependencies/appPart';
import { HyperLinkAsButton } from '#/navigation/links/HyperLinkAsButton';
import { QuickLinkAsButton } from '#/navigation/quickLinks/QuickLinkAsButton';
import { Column } from '../layout/Column';
import { Row } from '../layout/Row';
import { ArrowAction } from './ArrowAction';
import { Button } from './Button';
import { Counter } from './Counter';

// The first button's name comes from `title`, which wins over its text; the second has its text
// alone.
test('a button runs its callback, unless it is disabled', async () => {
  const onInteraction = vi.fn();
  const { screen } = await renderInApp(
    <>
      <Button title="Place bet" text="Place" onInteraction={onInteraction} />
      <Button text="Cash out" disabled onInteraction={onInteraction} />
    </>,
  );
  await screen.getByRole('button', { name: 'Place bet' }).click();
  // Without `force` the click would wait for the button to become enabled.
  await screen.getByRole('button', { name: 'Cash out', disabled: true }).click({ force: true });
  // The empty argument list matters: the press event must not be handed on to the callback.
  expect(onInteraction).toHaveBeenCalledExactlyOnceWith();
});

test('a button keeps its distance on every side that has no margin of its own, and is high enough to hit', async () => {
  const { screen } = await renderInApp(
    <Column>
      <Row testID="bar">
        <Button text="Deposit" marginLeft={0} />
      </Row>
    </Column>,
  );
  const bar = screen.getByTestId('bar').element().getBoundingClientRect();
  const button = screen.getByRole('button').element().getBoundingClientRect();
  // The given 0 replaces the default margin on the left; the other sides keep theirs.
  expect(button.left - bar.left).toBe(0);
  // `siblingSpace` measures 8 above and below, and 44 is the least height of a button that has
  // none given.
  expect([button.top - bar.top, bar.bottom - button.bottom, button.height]).toEqual([8, 8, 44]);
});

// At a height of 28, 16 are missing to 44, so the touch area reaches 8 beyond the top and bottom.
test('a low button takes the touches around it', async () => {
  const { screen } = await renderInApp(<Button text="Deposit" height={28} />);
  const button = screen.getByRole('button').element();
  const { left, top } = button.getBoundingClientRect();
  // A point 6 above the edge lies within those 8, so the hit must land in the button.
  expect(button.contains(document.elementFromPoint(left + 10, top - 6))).toBe(true);
});

test('disabled links of all kinds say so, and nothing comes of them', async () => {
  const onInteraction = vi.fn();
  const { screen, navigate, log } = await renderInApp(
    <>
      <HyperLinkAsButton disabled href="https://x.example" text="Help" onInteraction={onInteraction} />
      <QuickLinkAsButton
        disabled
        quickLink={{ kind: QuickLinkKind.NAVLINK, details: { route: 'live' } }}
        text="Live"
        onInteraction={onInteraction}
      />
    </>,
  );
  // Both must still be exposed as links with the disabled state, or the lookup by role finds
  // nothing.
  for (const name of ['Help', 'Live']) {
    await screen.getByRole('link', { name, disabled: true }).click({ force: true });
  }
  for (const call of [onInteraction, navigate, log]) expect(call).not.toHaveBeenCalled();
});

test('a link to a selection adds it to the betslip, whatever its button was told to do', async () => {
  const added = vi.fn();
  handInParts({ makeCheckedSelection: (request) => async () => added(request) });
  const others = vi.fn();
  const { screen } = await renderInApp(
    <QuickLinkAsButton
      quickLink={{ kind: QuickLinkKind.ACTIONLINK, details: { marketId: '1.2', selectionId: 3 } }}
      source={{ kind: 'QUICKLINK', linkId: 7 }}
      text="Boston +150"
      onInteraction={others}
      analyticsHandler={others}
    />,
  );
  await screen.getByText('Boston +150').click();
  expect(added).toHaveBeenCalledExactlyOnceWith({
    runner: { marketId: '1.2', selectionId: 3 },
    source: { kind: 'QUICKLINK', linkId: 7 },
  });
  // Neither the callback nor the analytics handler runs for a selection link.
  expect(others).not.toHaveBeenCalled();
});

// The row shows `expanded` as its state, and a press passes the opposite, here false, to
// `toggleSection`.
test('a disclosure row asks for the other state and tells its own', async () => {
  const toggleSection = vi.fn();
  const { screen } = await renderInApp(
    <ArrowAction expanded toggleSection={toggleSection} accessibilityLabel="Props" />,
  );
  await screen.getByRole('button', { name: 'Props', expanded: true }).click();
  expect(toggleSection).toHaveBeenCalledExactlyOnceWith(false);
});

test('a count bubble is round until its text needs more room', async () => {
  const { screen } = await renderInApp(
    <Row>
      <Counter counter="7" />
      <Counter counter="99+" />
      <Counter counter="" />
    </Row>,
  );
  // The text's parent is the bubble itself, which carries the least width and padding.
  const widthOf = (text: string) => screen.getByText(text).element().parentElement?.getBoundingClientRect().width;
  // One digit is narrower than the least width of 18, so height and width are equal.
  expect(widthOf('7')).toBe(18);
  expect(widthOf('99+')).toBeGreaterThan(24);
});
