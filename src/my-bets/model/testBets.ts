import {
  type MyBetDetails,
  toMyBetDetails,
  type WireBet,
  type WireLeg,
  type WirePart,
} from '#/services/documents/myBetRecords';

/** A leg on team A; the change goes to its selection. */
export const legOn = (part: Partial<WirePart> = {}, leg: Partial<WireLeg> = {}): WireLeg => ({
  legNumber: 1,
  legType: 'SIMPLE_SELECTION',
  ...leg,
  parts: [
    {
      selectionName: 'Team A',
      eventMarketDescription: 'Moneyline',
      eventDescription: 'Team A @ Team B',
      eventId: 5,
      marketId: '1.1',
      externalMarketId: 'x1',
      selectionId: 7,
      price: 2,
      americanPrice: 100,
      competitionName: 'NFL',
      marketLevel: 'AVB_EVENT',
      startTime: '2026-09-13T17:05:00Z',
      ...part,
    },
  ],
});

/** An open single of ten dollars, as the service sends it and the app keeps it. */
export const betOf = (change: Partial<WireBet> = {}): MyBetDetails =>
  toMyBetDetails({
    betId: '1',
    betReceiptId: 'O/1',
    betType: 'SGL',
    numLines: 1,
    currentSize: 10,
    potentialWin: 20,
    isSettled: false,
    placedDate: '2026-09-13T12:00:00Z',
    legs: [legOn()],
    ...change,
  });
