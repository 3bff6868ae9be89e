import { getBoostedOdds, type OddsDisplayType } from '#/store/maths/displayOdds';
import type { ChoicePrice } from '../model/obpState';

/** The price of a choice or a bet as the customer reads prices. */
export const getOddsDisplay = (
  price: ChoicePrice | undefined,
  displayType: OddsDisplayType | undefined,
  isSuspended = false,
): string => (isSuspended || price?.error ? '--' : (getBoostedOdds(price?.winAvgOdds, displayType) ?? '--'));

/** For screen readers. */
export const getSpokenOdds = (price: ChoicePrice | undefined, displayType: OddsDisplayType | undefined): string =>
  (price?.error ? undefined : getBoostedOdds(price?.winAvgOdds, displayType)) ??
  QVLocalisedString('obp.accessibility.oddsNotAvailable');
