import { useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { useWhenShown } from '#/config/rendering/useWhenShown';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { CollapsibleHeader } from '#/content-components/headers/CollapsibleHeader';
import { Box } from '#/design-system/talvora';
import { useAPI } from '#/services/http/hooks/useAPI';
import type { BetAgainContent, BetAgainSection } from '#/services/customer/customerMethods';
import { useStateSelector } from '#/store/useStateSelector';
import type { ListPlace } from '../componentEntry';
import { MarketLayoutComponent, type MarketLayoutItem } from '../markets/MarketLayoutComponent';
import { useMarketsOfItems } from '../markets/useMarketsOfItems';
import { toIcons } from '../pageIcons';

interface BetItAgainItem {
  context?: { eventId?: number; competitionId?: number };
}

/** What the customer has often bet on, as far as this game has it; asked for once. */
function useBetItAgain({ eventId, competitionId }: NonNullable<BetItAgainItem['context']>) {
  const { methods } = useDependencies();
  const competition = useStateSelector(({ cache }) => cache.cmsContent.competitions[competitionId ?? '']?.name);
  const isCustomer = useStateSelector(isLoggedIn);
  const { data, isSuccess, makeRequest, cancelRequest, setData } = useAPI<BetAgainContent>();
  useWhenShown(isCustomer && `${eventId} ${competition}`, (isBack) => {
    // The next customer, or the next game, has others.
    if (!isBack) setData(undefined);
    if (!competition || !eventId || !isCustomer || (isBack && isSuccess)) return undefined;
    void makeRequest(() => methods[HostType.BIA].getSelections.fetch({ competition, eventId }));
    return cancelRequest;
  });
  const content = Array.isArray(data?.content) ? data.content : [];
  return content.filter(({ component, id }) => component === 'Collapsible' && typeof id === 'string');
}

function Section({ section, place }: { section: BetAgainSection; place: ListPlace }) {
  const { title = '', icons = [], isCollapsedByDefault = false, content = [] } = section;
  const [isCollapsed, setIsCollapsed] = useState(isCollapsedByDefault);
  return (
    <>
      <Box borderBottomWidth="borderWidthDefault" borderColor="borderSubtle">
        <CollapsibleHeader
          title={title}
          icons={toIcons(icons)}
          isOpen={!isCollapsed}
          onPress={() => setIsCollapsed(!isCollapsed)}
        />
      </Box>
      {!isCollapsed &&
        content.map((market, index) => (
          <MarketLayoutComponent key={index} {...place} showTitleBar={false} {...(market as MarketLayoutItem)} />
        ))}
    </>
  );
}

/** Bets like those that the customer has placed before. */
export function BetItAgainComponent({ context = {}, ...place }: BetItAgainItem & ListPlace) {
  const sections = useBetItAgain(context);
  useMarketsOfItems(
    `BET_IT_AGAIN-${place.dataDrivenUiKey}`,
    sections.flatMap(({ content = [] }) => content),
  );
  return sections.map((section) => <Section key={String(section.id)} section={section} place={place} />);
}
