/*
 * Asks for the bets a logged-in customer may want to repeat on one event and draws them as
 * collapsible sections. The hook takes the competition's name from the CMS cache and the login
 * from the session, sends the request, and filters the answer; the component fills in defaults and
 * maps what is left to sections. Until an answer is there the list is empty and nothing is drawn.
 */
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { useWhenShown } from '#/config/rendering/useWhenShown';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { useAPI } from '#/services/http/hooks/useAPI';
import type { BetAgainContent } from '#/services/customer/customerMethods';
import { useStateSelector } from '#/store/useStateSelector';
import type { ListPlace } from '../componentEntry';
import { SingleCollapsibleComponent } from './SingleCollapsible';

interface BetItAgainItem {
  context?: { eventId?: number; competitionId?: number };
}

/** What the customer has often bet on, as far as this game has it; asked for once. */
function useBetItAgain({ eventId, competitionId }: NonNullable<BetItAgainItem['context']>) {
  const { methods } = useDependencies();
  const competition = useStateSelector(({ cache }) => cache.cmsContent.competitions[competitionId ?? '']?.name);
  const isCustomer = useStateSelector(isLoggedIn);
  const { data, isSuccess, makeRequest, cancelRequest, setData } = useAPI<BetAgainContent>();
  // The key joins login, event and competition name: event 7 in League gives "7 League", and no
  // login gives false. It changes again when the name reaches the cache after the first render.
  useWhenShown(isCustomer && `${eventId} ${competition}`, (isBack) => {
    // The next customer, or the next game, has others.
    if (!isBack) setData(undefined);
    // With isBack set and the last request successful, its answer stays and nothing is sent; after
    // a failed or cancelled one the request is made again.
    if (!competition || !eventId || !isCustomer || (isBack && isSuccess)) return undefined;
    void makeRequest(() => methods[HostType.BIA].getSelections.fetch({ competition, eventId }));
    return cancelRequest;
  });
  // The shape is checked at run time: anything but an array counts as no content, and an entry
  // needs a string id because that id becomes the section's key.
  const content = Array.isArray(data?.content) ? data.content : [];
  return content.filter(({ component, id }) => component === 'Collapsible' && typeof id === 'string');
}

/** Bets like those that the customer has placed before. */
export function BetItAgainComponent({ context = {}, ...place }: BetItAgainItem & ListPlace) {
  const sections = useBetItAgain(context);
  // In the content, showTitleBar stands before the spread, so a market that brings its own value
  // keeps it.
  return sections.map(({ id, title = '', icons = [], isCollapsedByDefault = false, content = [] }) => (
    <SingleCollapsibleComponent
      key={String(id)}
      {...place}
      id={String(id)}
      title={title}
      icons={icons}
      isCollapsedByDefault={isCollapsedByDefault}
      // The page names the game.
      content={content.map((market) => ({ showTitleBar: false, ...market }))}
    />
  ));
}
