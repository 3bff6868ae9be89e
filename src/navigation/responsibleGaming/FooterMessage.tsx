import { getFooterMessage } from '#/config/staticConfig/siteDataSelectors';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { RemoteCopyRenderer } from './RemoteCopyRenderer';

let getFastBetPanelHeight: (state: RootState) => number = () => 0;

/** The bet builder hands it in at start: its panel covers the foot of the screen. */
export function provideFastBetPanelHeight(selector: (state: RootState) => number) {
  getFastBetPanelHeight = selector;
}

/** What the region's regulator has every page end with. */
export function FooterMessage({ centeredText = false }: { centeredText?: boolean }) {
  const message = useStateSelector(getFooterMessage);
  const panelHeight = useStateSelector((state) => getFastBetPanelHeight(state));
  if (!message) return null;
  return (
    <RemoteCopyRenderer
      data={message}
      centeredText={centeredText}
      paddingBottom={panelHeight}
      testID="regulatory-footer"
    />
  );
}
