import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { configureStore } from '@reduxjs/toolkit';
import { type ReactNode, useContext } from 'react';
import { Provider } from 'react-redux';
import { DependencyContext, DependencyProvider } from '#/config/dependencies/DependencyContext';
import { handInParts } from '#/config/dependencies/appPart';
import type { Dependencies } from '#/app/dependencies';
import { ResponsibleGamingListFooter } from '#/navigation/responsibleGaming/ResponsibleGamingListFooter';
import { PulseHeader } from '#/content-components/pulse/PulseHeader';
import type { PulseItem } from '#/content-components/pulse/pulseTypes';
import type { SelectionCellProps } from '#/content-components/pulse/selectionCell';
import { QuicklinkCell } from '#/navigation/quickLinks/QuicklinkCell';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { rootReducer } from '#/app/store/rootReducer';
import type { GalleryKit } from './galleryTypes.ts';

/** The markets' odds cell lies above this kit; a plain button takes its place here. */
function PlainOdds({ americanOdds = -110, hasPadlock, oddsChange }: SelectionCellProps) {
  // An absent change counts as NONE and adds no arrow. Positive odds need their plus sign added,
  // while negative ones bring their own: an increase to 120 reads ↑+120, and the default reads
  // -110.
  const arrow = { INCREASE: '↑', DECREASE: '↓', NONE: '' }[oddsChange ?? 'NONE'];
  return (
    <Column
      fill
      alignChildren="center"
      contentPosition="center"
      borderWidth={1}
      borderColor="selections"
      borderRadius="default"
    >
      {hasPadlock ? (
        <Icon name="lock" size={16} fill="disabled" />
      ) : (
        <Text color="link" fontVariation="bold">{`${arrow}${americanOdds > 0 ? '+' : ''}${americanOdds}`}</Text>
      )}
    </Column>
  );
}
// Runs when the module loads, so the part is in place before any section renders. Importing this
// module therefore has an effect beyond its export.
handInParts({ SelectionCell: PlainOdds });

/**
 * Draws a plain rounded rectangle as an SVG data URL. The encoding is needed because the colours
 * start with a hash sign, which would otherwise begin the fragment of the URL and cut the picture
 * off. Width and height repeat the size drawn in the SVG.
 */
const logo = (color: string) => ({
  'url@1x': `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" width="80" height="40"><rect width="80" height="40" rx="8" fill="${color}"/></svg>`)}`,
  width: 80,
  height: 40,
});

/**
 * Calling the reducer with undefined state yields the defaults of every slice, on which the sample
 * data is laid.
 */
const initialState = rootReducer(undefined, { type: 'gallery' });
/**
 * Preloaded state replaces a slice as a whole, so each level spreads its defaults before changing
 * a few fields. The session's created time is 4,000,000 ms before the module loads, or 66 minutes
 * and 40 seconds, so there is a duration to show. The cast to never switches off type checking of
 * this object: a change in the state's shape will not be reported here.
 */
const store = configureStore({
  reducer: rootReducer,
  // The account session holds a Date, which the serializability check would warn about.
  middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
  preloadedState: {
    ...initialState,
    session: { ...initialState.session, sportsbookRegion: 'NJ', serverTime: Date.now() },
    account: {
      ...initialState.account,
      session: {
        ...initialState.account.session,
        created: new Date(Date.now() - 4_000_000),
        priorSessionTime: '2026-09-01T08:00:00Z',
      },
    },
    static: {
      ...initialState.static,
      eventTypes: { 1: { eventTypeId: 1, name: 'Soccer', mappedName: 'Soccer', slug: 'soccer' } },
      states: {
        NJ: {
          code: 'NJ',
          name: 'New Jersey',
          version: '2',
          responsibleGamingLogo: { imageEntity: { light: logo('#ffffff'), dark: logo('#24323a') } },
          licenceAndRegulatoryInfo: { href: 'https://regulator.example', logo: logo('#0f7b8c') },
          responsibleGamingMessage: {
            detail: [
              { copy: 'Gambling problem? Call <b>1-800-GAMBLER</b>.' },
              { copy: 'Set your limits at <a href="https://limits.example">limits.example</a>.' },
            ],
          },
          footerMessage: 'Must be 21 or over and present in New Jersey.',
        },
      },
    },
    cache: {
      ...initialState.cache,
      cmsContent: {
        ...initialState.cache.cmsContent,
        markets: { 'm.1': { marketId: 'm.1', marketName: 'Points 25+' }, 'm.2': { marketId: 'm.2' } },
        competitions: { 7: { competitionId: 7, name: 'Champions League', eventTypeId: 1 } },
      },
    },
  } as never,
});

/**
 * The few navigation methods provided here. The screen always counts as focused, and addListener
 * returns a function because callers use its result to unsubscribe. A component that calls another
 * navigation method needs it added here.
 */
const screen = { isFocused: () => true, addListener: () => () => undefined, getState: () => undefined };

/** What a page of the app has around it: a screen and contents. */
function Page({ children }: { children: ReactNode }) {
  // Keeps what the surrounding context offers, but replaces the store and empties the methods. The
  // same store goes to the Redux Provider, so both ways of reaching it see the same state.
  const dependencies = { ...useContext(DependencyContext), store, methods: {} } as unknown as Dependencies;
  return (
    <Provider store={store}>
      <DependencyProvider value={dependencies}>
        <NavigationContext value={screen as never}>
          <NavigationRouteContext value={{ key: 'gallery', name: 'gallery' } as never}>
            {children}
          </NavigationRouteContext>
        </NavigationContext>
      </DependencyProvider>
    </Provider>
  );
}

/**
 * A single selection with two options to choose from. Both option markets exist in the store's
 * cache, and the one leg repeats the item's own market and selection.
 */
const single: PulseItem = {
  id: 'single',
  position: 0,
  pageType: 'HOME',
  title: 'Jordan Reyes has scored 25 or more in each of his last six home games',
  imageURL: logo('#b3261e')['url@1x'],
  legs: [{ marketId: 'm.1', selectionId: 11 }],
  marketId: 'm.1',
  selectionId: 11,
  options: [
    { marketId: 'm.1', selectionId: 11, label: '25+', selectionDescription: 'Jordan Reyes to score 25 or more points' },
    { marketId: 'm.2', selectionId: 11, label: '30+', selectionDescription: 'Jordan Reyes to score 30 or more points' },
  ],
};
/**
 * Three legs with their own odds for the whole: 425 in American form is 425 / 100 + 1 = 5.25 in
 * decimal form, so the two must change together. The leg descriptions are turned into legs, with
 * their index as selection id, and the last one is long enough to wrap.
 */
const parlay: PulseItem = {
  id: 'parlay',
  position: 1,
  pageType: 'HOME',
  title: 'Home favourites',
  cardType: 'PARLAY',
  americanOdds: 425,
  decimalOdds: 5.25,
  marketId: '',
  selectionId: 0,
  legs: ['Kansas City to win', 'Seattle to win', 'Boston -3.5 and a description that needs more than one line'].map(
    (description, selectionId) => ({ marketId: 'm.3', selectionId, description }),
  ),
};
/**
 * Inherits the legs, title and odds of the parlay, and adds a story, a short title and a lock. The
 * id has to be overridden to stay distinct within the list.
 */
const told: PulseItem = {
  ...parlay,
  id: 'told',
  shortTitle: 'Goals at both ends',
  narrative: 'Both sides have scored in nine of the last ten meetings, and neither has kept a clean sheet this month.',
  isLocked: true,
  cardType: 'SGP',
};
/**
 * The same three items feed both layouts, so the small and large headers can be compared directly.
 */
const items = [single, parlay, told];

/**
 * The const assertion keeps the literal types that the layout settings call for.
 */
const small = { header: 'SMALL', isCardListVertical: false, origin: 'HOME' } as const;
const large = { header: 'LARGE', isCardListVertical: true, origin: 'LIVE_EVENTS' } as const;

/**
 * Each PulseHeader has its own listKey, so no two lists on the page share one. The quick link asks
 * for competition 7, which must be present among the cached competitions of the store above.
 */
export default {
  title: 'Pulse, page ends',
  sections: {
    // Every section brings its own Page, since nothing outside it supplies the store or the
    // navigation.
    Carousel: () => (
      <Page>
        <PulseHeader items={items} listKey="1" layoutConfig={small} />
      </Page>
    ),
    'Live page': () => (
      <Page>
        <PulseHeader items={items} listKey="2" layoutConfig={large} />
      </Page>
    ),
    'Loading, nothing there': () => (
      <Page>
        <PulseHeader isLoading listKey="3" layoutConfig={small} />
        <PulseHeader listKey="4" layoutConfig={small} />
      </Page>
    ),
    'End of a list': () => (
      <Page>
        <ResponsibleGamingListFooter showSession />
      </Page>
    ),
    'Link in a list': () => (
      <Page>
        <QuicklinkCell layoutProps={{ competitionId: 7 }} showTopBorder showBottomBorder />
      </Page>
    ),
  },
} satisfies GalleryKit;
