import { getBoostedOdds, type OddsDisplayType } from '#/store/maths/displayOdds';
import type { ChoicePrice } from '../model/obpState';

/** The price of a choice or a bet as the customer reads prices. */
export const getOddsDisplay = (
  price: ChoicePrice | undefined,
  displayType: OddsDisplayType | undefined,
  isSuspended = false,
): string => (isSuspended || price?.error ? '--' : (getBoostedOdds(price?.winAvgOdds, displayType) ?? '--'));
