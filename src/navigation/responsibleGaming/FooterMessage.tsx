import { getAppPart } from '#/config/dependencies/appPart';
import { getFooterMessage } from '#/config/staticConfig/siteDataSelectors';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { RemoteCopyRenderer } from './RemoteCopyRenderer';

/** The bet builder's panel covers the foot of the screen. */
const getPanelHeight = (state: RootState) => getAppPart('getFastBetPanelHeight')?.(state) ?? 0;

/** What the region's regulator has every page end with. */
export function FooterMessage({ centeredText = false }: { centeredText?: boolean }) {
  const message = useStateSelector(getFooterMessage);
  const panelHeight = useStateSelector(getPanelHeight);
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
