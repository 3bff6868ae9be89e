import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { Tab } from './Tab';
import { Tabs } from './Tabs';

test('tabs report their id, show which one is selected and share the row', async () => {
  const onTabSelect = vi.fn();
  const screen = await render(
    <Tabs selectedTab="0" onTabSelect={onTabSelect} equalTabs>
      Not a tab
      <Tab id="0">Box</Tab>
      <Tab id="1">Box</Tab>
      <Tab>Odd</Tab>
    </Tabs>,
  );
  const tabs = screen.getByRole('tab');
  expect(tabs.elements().map((tab) => tab.getAttribute('aria-selected'))).toEqual(['true', 'false', 'false']);
  const [first, second] = tabs.elements().map((tab) => Math.round(tab.getBoundingClientRect().width));
  expect(first).toBeGreaterThan(100);
  expect(second).toBe(first);
  await tabs.nth(1).click();
  await tabs.nth(2).click();
  expect(onTabSelect).toHaveBeenCalledExactlyOnceWith('1');
  expect(screen.getByText('Not a tab').query()).toBeNull();
});
