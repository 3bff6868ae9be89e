import { getBoostedOdds, type OddsDisplayType } from '#/store/maths/displayOdds';
import type { OddsRecord } from '#/services/documents/odds';
import type { ChoicePrice } from '../model/obpState';

/** As the customer reads prices. A record that lacks one of its formats is a broken one: nobody bets on half a price. */
export const getWholeOdds = (odds: OddsRecord | undefined, displayType: OddsDisplayType | undefined) =>
  odds?.americanDisplayOdds && odds.decimalDisplayOdds ? getBoostedOdds(odds, displayType) : undefined;

/** The price of a choice or a bet. */
export const getOddsDisplay = (
  price: ChoicePrice | undefined,
  displayType: OddsDisplayType | undefined,
  isSuspended = false,
): string => (isSuspended || price?.error ? '--' : (getWholeOdds(price?.winAvgOdds, displayType) ?? '--'));

/** For screen readers. */
export const getSpokenOdds = (price: ChoicePrice | undefined, displayType: OddsDisplayType | undefined): string =>
  (price?.error ? undefined : getWholeOdds(price?.winAvgOdds, displayType)) ??
  QVLocalisedString('obp.accessibility.oddsNotAvailable');
