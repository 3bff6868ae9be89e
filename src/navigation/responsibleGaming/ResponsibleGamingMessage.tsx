/*
 * Passes the region's message from the store to the copy renderer, or draws nothing when there is
 * none; callers can set only colour, bottom margin and alignment.
 */
import { getResponsibleGamingMessageDetail } from '#/config/staticConfig/siteDataSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { type RemoteCopyProps, RemoteCopyRenderer } from './RemoteCopyRenderer';

/** The region's message on responsible gaming. */
export function ResponsibleGamingMessage(props: Pick<RemoteCopyProps, 'color' | 'marginBottom' | 'centeredText'>) {
  const message = useStateSelector(getResponsibleGamingMessageDetail);
  return message ? <RemoteCopyRenderer {...props} data={message} testID="responsible-gaming-message" /> : null;
}
