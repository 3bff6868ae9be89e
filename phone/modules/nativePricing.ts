/*
 * Keeps the prices on the shell's own odds buttons fresh by asking the server again and again.
 * Each call from the app changes one part of `wanted` and starts a new round through `follow`;
 * `ask` posts, publishes the prices and sets the timer for its next turn. Prices already published
 * serve as the measure for whether odds rose or fell.
 */
import { BehaviorSubject } from 'rxjs';
import { HeaderName } from '#/services/http/headerNames';
import type { PricedMarket } from '#/services/prices/priceAnswers';
import { getBoostedOdds, OddsDisplayType } from '#/store/maths/displayOdds';
import type { StandInServer } from './standInServer.ts';

const PAUSE_IN_MS = 5_000;

interface ShownPrice {
  decimalOdds: number;
  /** Nothing while it can't be bet on. */
  price?: string;
  oddsChange: 'INCREASE' | 'DECREASE' | 'NONE';
  handicap?: number;
}

/** What the shell's own odds buttons show, by market and selection: asked for as long as the app has markets priced. */
export class NativePricing extends BehaviorSubject<Readonly<Partial<Record<string, ShownPrice>>>> {
  readonly nativeModule = {
    priceMarkets: (marketIds: readonly string[]) => this.follow({ marketIds }),
    updateOddsDisplayFormat: (format: string) => this.follow({ format }),
    updateSMPDetails: (address: string, headers: object | null) => this.follow({ address, headers }),
  };

  private wanted = { marketIds: [] as readonly string[], format: '', address: '', headers: null as object | null };
  private timer?: ReturnType<typeof setTimeout>;

  constructor(private readonly server: StandInServer) {
    super({});
  }

  private follow(change: Partial<typeof this.wanted>) {
    // A new object every time, even for equal values: `ask` tells by its identity whether its
    // round is still the current one.
    this.wanted = { ...this.wanted, ...change };
    clearTimeout(this.timer);
    // Without an address or markets nothing is asked, and as the timer is already cleared, the
    // asking ends here.
    if (this.wanted.address && this.wanted.marketIds.length > 0) void this.ask(this.wanted);
  }

  private async ask(wanted: typeof this.wanted) {
    const { marketIds, address, headers } = wanted;
    const { pathname } = new URL(address);
    const markets = await this.server
      .post<PricedMarket[]>(pathname, { marketIds }, { [HeaderName.APPLICATION_KEY]: 'shell', ...headers })
      .catch(() => undefined);
    // `clearTimeout` can't stop a request under way. Its late answer is dropped here and sets no
    // timer, or two rounds would run side by side.
    if (wanted !== this.wanted) return;
    // After a failed request the old prices stay, and the next try still follows in five seconds.
    if (markets) this.next(Object.fromEntries(markets.flatMap((market) => this.toPrices(market))));
    this.timer = setTimeout(() => void this.ask(wanted), PAUSE_IN_MS);
  }

  private toPrices({ marketId, runners = [] }: PricedMarket) {
    const displayType = this.wanted.format === 'Decimal' ? OddsDisplayType.DECIMAL : OddsDisplayType.AMERICAN;
    return runners.map(({ selectionId, handicap, runnerStatus, winRunnerOdds }): [string, ShownPrice] => {
      const key = `${marketId}-${selectionId}`;
      const decimalOdds = winRunnerOdds?.decimalDisplayOdds?.decimalOdds ?? 0;
      // A selection seen for the first time is compared with itself. Odds of 1.9, 2.0 and 2.0 in
      // turn give NONE, INCREASE and NONE.
      const last = this.value[key]?.decimalOdds ?? decimalOdds;
      const oddsChange = decimalOdds > last ? 'INCREASE' : decimalOdds < last ? 'DECREASE' : 'NONE';
      const price = runnerStatus === 'ACTIVE' ? getBoostedOdds(winRunnerOdds, displayType) : undefined;
      return [key, { decimalOdds, price, oddsChange, handicap }];
    });
  }
}
