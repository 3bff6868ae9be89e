import { expect, test, vi } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { type DialogConfig, DialogContentStyle } from '#/navigation/model/alertSlice';
import { renderInApp } from '#/testing/renderInApp';
import { transferToCasinoDialog } from './transferDialogs';

test('a script in place of the casino’s address doesn’t run, and the dialog closes', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => undefined);
  const casinoSettings = { webLink: 'javascript:void(document.title = "misled")' };
  const dialog: DialogConfig = {
    id: 'casino',
    contentStyle: DialogContentStyle.Modal,
    dialogData: { casinoSettings },
    buttons: [],
  };
  const { alert } = rootReducer(undefined, { type: 'start' });
  const { store } = await renderInApp(transferToCasinoDialog(dialog), {
    state: { alert: { ...alert, dialogQueue: [dialog] } },
  });
  await expect.poll(() => store.getState().alert.dialogQueue).toEqual([]);
  expect(document.title).not.toBe('misled');
  warn.mockRestore();
});
