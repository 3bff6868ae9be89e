import { entry } from '../componentEntry';
import { MarketLayoutComponent } from './MarketLayoutComponent';

export const marketLayoutEntry = entry(MarketLayoutComponent, {
  eventId: undefined,
  marketLayoutType: undefined,
  marketLayoutModalTitle: undefined,
  marketRows: [],
  marketGrid: [],
  headerLabels: undefined,
  matchup: undefined,
  runnersToDisplay: undefined,
  label: undefined,
  marketBlurb: undefined,
  showTitleBar: undefined,
  onRendered: undefined,
});
