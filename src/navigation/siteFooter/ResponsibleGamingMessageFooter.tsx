import { getResponsibleGamingMessageFooter } from '#/config/staticConfig/siteDataSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { type RemoteCopyProps, RemoteCopyRenderer } from '../responsibleGaming/RemoteCopyRenderer';
import { ResponsibleGamingMessage } from '../responsibleGaming/ResponsibleGamingMessage';

/** The region's message for the end of a page, or the one that it has for everywhere. */
export function ResponsibleGamingMessageFooter(props: Pick<RemoteCopyProps, 'color' | 'marginBottom'>) {
  const message = useStateSelector(getResponsibleGamingMessageFooter);
  return message ? <RemoteCopyRenderer {...props} data={message} /> : <ResponsibleGamingMessage {...props} />;
}
