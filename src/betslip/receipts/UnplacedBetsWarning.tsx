import { WarningBox } from '../notices/WarningBox';

/** Some bets were refused while the others were taken. */
export function UnplacedBetsWarning({ count: quantity = 0 }: { count?: number }) {
  if (quantity === 0) return null;
  const keys = { one: 'betReceipt.header.notPlaced.one', other: 'betReceipt.header.notPlaced.other' } as const;
  return <WarningBox text={QVLocalisedString({ quantity, ...keys }, { quantity })} />;
}
