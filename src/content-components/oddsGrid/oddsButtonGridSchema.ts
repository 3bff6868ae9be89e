import * as v from 'valibot';
import type { MarketRecordSource } from '../oddsButton/marketRecord';
import { type OddsButtonDescription, OddsButtonSchema } from '../oddsButton/oddsButtonSchema';

/** One selection of a grid: an odds button without its press handler. The shell's grid reports only its ids. */
const GridButtonSchema = v.omit(OddsButtonSchema, ['onPress']);
export type GridButton = v.InferOutput<typeof GridButtonSchema> &
  OddsButtonDescription &
  Pick<MarketRecordSource, 'handicapVariant'>;
export type GridPressHandler = (pressed: Partial<Pick<GridButton, 'marketId' | 'selectionId' | 'variant'>>) => void;

export const OddsButtonGridSchema = v.object({
  oddsButtonList: v.array(v.array(GridButtonSchema)),
  onOddsButtonPress: v.custom<GridPressHandler>((value) => typeof value === 'function'),
});

/** Rows of selections; a market that has no runner for a row may leave it out. */
export type GridRows<Button = GridButton> = readonly (readonly Button[] | undefined)[];
