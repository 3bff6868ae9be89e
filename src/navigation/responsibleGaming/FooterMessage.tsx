import { getFooterMessage } from '#/config/staticConfig/siteDataSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { RemoteCopyRenderer } from './RemoteCopyRenderer';

/** What the region's regulator has every page end with. The panels above the tabs keep clear of pages by themselves. */
export function FooterMessage({ centeredText = false }: { centeredText?: boolean }) {
  const message = useStateSelector(getFooterMessage);
  if (!message) return null;
  return <RemoteCopyRenderer data={message} centeredText={centeredText} testID="regulatory-footer" />;
}
