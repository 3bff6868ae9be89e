/*
 * Runs collapsibles and accordions in a browser and presses their triggers. The tests compare what
 * `onOpenChange` reports with what is on the page, both where the component keeps the state and
 * where the caller does. Folding takes time, so checks on content and height retry until they
 * hold.
 */
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { BodyText } from '../text/BodyText';
import { Accordion, type AccordionProps } from './Accordion';
import { AccordionItem } from './AccordionItem';
import { Collapsible, type CollapsibleProps } from './Collapsible';
import { CollapsiblePanel } from './CollapsiblePanel';
import { CollapsibleTrigger } from './CollapsibleTrigger';

/**
 * The word "Terms" names the button by its text and the region through `aria-labelledby`, so both
 * can be found by it.
 */
const Terms = (props: CollapsibleProps) => (
  <Collapsible {...props}>
    <CollapsibleTrigger>
      <BodyText>Terms</BodyText>
    </CollapsibleTrigger>
    <CollapsiblePanel>
      <BodyText>21 and over.</BodyText>
    </CollapsiblePanel>
  </Collapsible>
);

test('a collapsible keeps its own state and unfolds to the height of its content', async () => {
  const onOpenChange = vi.fn();
  const screen = await render(<Terms defaultOpen onOpenChange={onOpenChange} />);
  const trigger = screen.getByRole('button', { name: 'Terms' });
  const text = screen.getByText('21 and over.');
  await expect.element(text).toBeVisible();
  await trigger.click();
  // Absent, not merely hidden: `Collapse` unmounts the content when its timer ends.
  await expect.element(text).not.toBeInTheDocument();
  await expect.element(trigger).toHaveAttribute('aria-expanded', 'false');
  await trigger.click();
  const panel = screen.getByRole('region', { name: 'Terms' });
  // Polled because the height grows during the animation, until it reaches the 20 of the content.
  await expect.poll(() => panel.element().getBoundingClientRect().height).toBe(20);
  // Only the two presses are reported, not the initial open state.
  expect(onOpenChange.mock.calls).toEqual([[false], [true]]);
});

test('a caller can hold the state, or switch the trigger off', async () => {
  const onOpenChange = vi.fn();
  const screen = await render(<Terms open={false} onOpenChange={onOpenChange} />);
  const trigger = screen.getByRole('button', { name: 'Terms' });
  await trigger.click();
  expect(onOpenChange).toHaveBeenCalledExactlyOnceWith(true);
  // The press asked for true, but the caller still passes false, so the panel stays closed.
  await expect.element(trigger).toHaveAttribute('aria-expanded', 'false');
  await screen.rerender(<Terms disabled onOpenChange={onOpenChange} />);
  await expect.element(trigger).toBeDisabled();
  // `force` skips the wait for an enabled button, which would never end here. The count below
  // still includes just the earlier press.
  await trigger.click({ force: true });
  expect(onOpenChange).toHaveBeenCalledOnce();
});

/**
 * The third item has no id, so its texts read "Question undefined" and "Answer undefined".
 */
const Questions = (props: AccordionProps) => (
  <Accordion {...props}>
    {['A', 'B', undefined].map((id) => (
      <AccordionItem key={String(id)} id={id}>
        <CollapsibleTrigger>
          <BodyText>{`Question ${id}`}</BodyText>
        </CollapsibleTrigger>
        <CollapsiblePanel>
          <BodyText>{`Answer ${id}`}</BodyText>
        </CollapsiblePanel>
      </AccordionItem>
    ))}
  </Accordion>
);

// Both rows start with A open and press B twice. With one item, B replaces A and then closes,
// which reports B and null and leaves 0 open. With several, the reports are A and B, then A, which
// leaves 1.
test.each([
  ['one item', false, 'A', ['B', null], 0],
  ['several items', true, ['A'], [['A', 'B'], ['A']], 1],
])('an accordion holds %s open', async (_what, multiple, defaultOpen, reports, leftOpen) => {
  const onOpenChange = vi.fn();
  const props = { multiple, defaultOpen, onOpenChange } as AccordionProps;
  const screen = await render(<Questions {...props} />);
  // An item without an id is ignored by `onItemToggle`, so this press must add nothing to the
  // reports.
  await screen.getByRole('button', { name: 'Question undefined' }).click();
  await screen.getByRole('button', { name: 'Question B' }).click();
  await expect.element(screen.getByText('Answer B')).toBeVisible();
  await screen.getByRole('button', { name: 'Question B' }).click();
  await expect.element(screen.getByText('Answer B')).not.toBeInTheDocument();
  expect(onOpenChange.mock.calls).toEqual(reports.map((report) => [report]));
  expect(screen.getByText(/Answer/).elements()).toHaveLength(leftOpen);
});

test('an accordion whose state the caller holds can be wholly closed', async () => {
  function Held() {
    // Null counts as held by the caller, with no item open; undefined would leave the state to the
    // accordion.
    const [open, setOpen] = useState<string | null>('A');
    return <Questions open={open} onOpenChange={setOpen} />;
  }
  const screen = await render(<Held />);
  await screen.getByRole('button', { name: 'Question A' }).click();
  await expect.element(screen.getByText('Answer A')).not.toBeInTheDocument();
});
