import type { UnknownAction } from '@reduxjs/toolkit';
import { expect, test } from 'vitest';
import { cmsContentReducer, type CmsContentState } from './cmsContentSlice';
import { receiveEventRecords, receiveMarkets, ReceiveMarketSource } from './contentActions';
import { type BroughtRecords, linkedRecords, opportunityRecords, pageRecords } from './broughtRecords';

function createContent(...actions: UnknownAction[]) {
  const content = [{ type: 'start' }, ...actions].reduce<CmsContentState | undefined>(cmsContentReducer, undefined);
  return {
    tell: (records: BroughtRecords) => content && records(content).reduce(cmsContentReducer, content),
  };
}

const runner = (selectionId: number) => ({ selectionId, runnerName: `Runner ${selectionId}` });

test('ready-made bets take nothing away from what a page has told', () => {
  const market = { marketId: 'M', marketStatus: 'SUSPENDED', hasSGM: true, marketLevels: ['AVB_EVENT'] } as const;
  const page = { ...market, marketLevels: [...market.marketLevels], runners: [runner(1)] };
  const event = { eventId: 1, name: 'A @ B', videoAvailable: true };
  const content = createContent(
    receiveMarkets({ markets: { M: page }, marketsIdsToRemove: [] }),
    receiveEventRecords({ events: { 1: event } }),
  );
  const lean = { marketId: 'M', marketStatus: 'OPEN', runners: [runner(1), runner(2)] } as const;
  const attachments = {
    sportsBookMarkets: { M: { ...lean, runners: [...lean.runners] } },
    events: { 1: { eventId: 1 } },
  };
  const after = content.tell(linkedRecords(attachments, ReceiveMarketSource.Pulse));
  expect(after?.markets.M).toEqual({ ...page, runners: [runner(1), runner(2)] });
  expect(after?.events[1]).toEqual(event);
});

test('a page brings and renews its markets, but opens none that prices have suspended since', () => {
  const market = { marketId: 'M', marketStatus: 'SUSPENDED', marketName: 'Winner', runners: [runner(1)] } as const;
  const known = { ...market, runners: [...market.runners] };
  const content = createContent(receiveMarkets({ markets: { M: known }, marketsIdsToRemove: [] }));
  const told = { ...known, marketStatus: 'OPEN', marketName: 'Moneyline', runners: [runner(1), runner(2)] } as const;
  const renewed = { ...told, runners: [...told.runners] };
  const after = content.tell(pageRecords({ sportsBookMarkets: { M: renewed, N: { ...renewed, marketId: 'N' } } }));
  expect(after?.markets).toMatchObject({
    M: { ...told, marketStatus: 'SUSPENDED' },
    N: { ...told, marketId: 'N' },
  });
});

test('what no page has told is kept with its competition and sport, so that links lead there', () => {
  const content = createContent();
  const after = content.tell(
    linkedRecords(
      {
        sportsBookMarkets: { M: { marketId: 'M', eventId: 1, eventTypeId: 7, topLevelEventId: 90 } },
        competitions: { 9: { competitionId: 9, name: 'Cup', eventId: 90 } },
        events: { 1: { eventId: 1, name: 'A @ B' } },
      },
      ReceiveMarketSource.Pulse,
    ),
  );
  expect(after?.events[1]).toMatchObject({ competitionId: 9, eventTypeId: 7 });
  expect(after?.competitions[9]).toMatchObject({ eventTypeId: 7 });
});

test('a baseball game of a ready-made bet is named without its pitchers', () => {
  const event = { eventId: 1, eventTypeId: 7511, name: 'Isotopes (A. Smith) @ Bears (B. Jones)' };
  const after = createContent().tell(opportunityRecords({ events: { 1: event } }));
  expect(after?.events[1]).toMatchObject({ name: 'Isotopes @ Bears', awayPitcherName: 'A. Smith' });
});
