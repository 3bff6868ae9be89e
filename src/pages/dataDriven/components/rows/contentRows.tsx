/*
 * Holds the simple rows of a page: section heading, link, market headings, empty state and
 * progress. They turn the fields of an item into props for shared components and keep no state of
 * their own. The section heading reads the screen state and dispatches to it, the link logs before
 * it opens its route, and the market header can open a modal with more text.
 */
import { EventCategories, EventNames } from '#/analytics';
import { CollapsibleHeader } from '#/content-components/headers/CollapsibleHeader';
import { LinkRow, type LinkRowVariant } from '#/content-components/linkRows/LinkRow';
import { MarketHeader } from '#/content-components/marketLayout/MarketHeader';
import { MarketMatchupHeader } from '#/content-components/marketLayout/MarketMatchupHeader';
import type { MatchupSide } from '#/content-components/marketLayout/MarketMatchupHeaderLabel';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { PageFailed } from '#/navigation/emptyStates/PageFailed';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Box } from '#/design-system/talvora';
import type { FlexProps } from '#/design-system/talvora/layout/Flex';
import type { LayoutIcon } from '#/markets/odds/layoutIcons';
import { ScreenEmptyState, type ScreenEmptyStateProps } from '#/navigation/emptyStates/ScreenEmptyState';
import { getLinkHrefDetails } from '#/navigation/links/linkHrefDetails';
import { useDduiScreenContext } from '../../screenState/DduiScreenContext';
import { collapsibleKeyOf } from '../../screenState/listData';
import { DataDrivenUiModalType } from '../../screenState/pageVocabulary';
import type { ListPlace } from '../componentEntry';
import { useOpenDduiModal } from '../../modals/useOpenDduiModal';
import { hrefOf, type ItemRoute, useOpenRoute } from '../openRoute';
import { toIcons } from '../pageIcons';

interface CollapsibleProps {
  id: string;
  title: string;
  icons: readonly LayoutIcon[];
}

/** The heading of a section, whose content follows it in the list while it is open. */
export function CollapsibleComponent({ id, title, icons, index }: CollapsibleProps & ListPlace) {
  const { state, dispatch } = useDduiScreenContext();
  // The state stores sections under this derived key, not under the bare id, so the lookup and the
  // dispatched action must both use it.
  const key = collapsibleKeyOf(id);
  const section = state.collapsibleData?.[key];
  // A section that the state does not hold gets no heading, so a press can't be sent for a key
  // that is not there.
  if (!section) return null;
  // A press changes nothing in this component. It dispatches the key and the row's index, and the
  // heading turns when the new state comes back through the context.
  return (
    <Box borderBottomWidth="borderWidthDefault" borderColor="borderSubtle">
      <CollapsibleHeader
        title={title}
        icons={toIcons(icons)}
        isOpen={!section.isCollapsed}
        onPress={() =>
          dispatch({ type: 'collapsibleClickAction', payload: { collapsibleId: key, collapsibleIndex: index } })
        }
      />
    </Box>
  );
}

interface LinkRowItem {
  label: string;
  route: ItemRoute;
  variant?: LinkRowVariant;
  showHorizontalSeparator?: boolean;
}

export function LinkRowComponent({ label, route, variant, showHorizontalSeparator }: LinkRowItem) {
  const { analytics } = useDependencies();
  const openRoute = useOpenRoute();
  // Handles a press in a fixed order: check the name, work out the href, log it as the
  // destination, then open the route.
  function follow() {
    // Without a name there is no destination to report, so the press neither logs nor opens
    // anything.
    if (!route.name) return;
    // Spreading makes a new object and turns missing routeParams into {}, so the call gets an
    // object either way.
    const { href } = getLinkHrefDetails(route.name, { ...route.routeParams }, label);
    analytics.log(EventNames.NAVIGATED_TO, () => ({
      eventLabel: label,
      eventCategory: EventCategories.NAVIGATION,
      destinationScreenName: href,
    }));
    openRoute(route);
  }
  return (
    <LinkRow
      label={label}
      variant={variant}
      showHorizontalSeparator={showHorizontalSeparator}
      accessibilityRole="link"
      onClick={follow}
      href={hrefOf(route)}
    />
  );
}

interface MarketHeaderItem {
  labels: readonly string[];
  justifyContent?: FlexProps['justify'];
  pillDescription?: string;
  marketInfoModalTitle?: string;
}

export function MarketHeaderComponent(props: MarketHeaderItem) {
  const { labels, justifyContent, pillDescription, marketInfoModalTitle } = props;
  const openModal = useOpenDduiModal();
  // The blurb exists only if there is a description. The header shows one line of it, and a press
  // opens the modal with the full text under marketInfoModalTitle; otherwise undefined is passed
  // and there is nothing to press.
  const marketBlurb = pillDescription
    ? {
        text: pillDescription,
        numberOfLines: 1,
        onClick: () =>
          openModal({
            type: DataDrivenUiModalType.MARKET_INFO,
            modalContent: { pillDescription },
            title: marketInfoModalTitle,
          }),
      }
    : undefined;
  return <MarketHeader labels={labels} justifyContent={justifyContent} marketBlurb={marketBlurb} />;
}

/**
 * Either side may be missing or come without a label; formatMarketMatchupHeaderProps fills the
 * gap.
 */
interface MatchupItem {
  home?: Partial<MatchupSide>;
  away?: Partial<MatchupSide>;
  hasTie: boolean;
}

/**
 * The label is set after the spread, so the fallback wins over a missing one while the side's
 * other fields stay. With home { label: 'Lions' }, no away and hasTie true, the result is Lions,
 * the localised word for away and the localised tie label; with hasTie false, tieLabel is
 * undefined.
 */
export const formatMarketMatchupHeaderProps = ({ home, away, hasTie }: MatchupItem) => ({
  home: { ...home, label: home?.label || QVLocalisedString('markets.marketLayout.home') },
  away: { ...away, label: away?.label || QVLocalisedString('markets.marketLayout.away') },
  tieLabel: hasTie ? QVLocalisedString('markets.marketLayout.tie') : undefined,
});

export const MarketMatchupHeaderComponent = (item: MatchupItem) => (
  <MarketMatchupHeader {...formatMarketMatchupHeaderProps(item)} />
);

interface EmptyStateItem {
  emptyStateConfig?: {
    title: ScreenEmptyStateProps['titleCopy'];
    subtitle: ScreenEmptyStateProps['subtitleCopy'];
  };
  /** Of what could not be had. */
  onRetry?(): void;
}

/**
 * The presence of onRetry decides: with it the failure view is shown and emptyStateConfig is
 * ignored. Without it, title and subtitle fall back separately, so a config that lacks one of them
 * keeps the other.
 */
export const EmptyStateComponent = ({ emptyStateConfig, onRetry }: EmptyStateItem) => (
  <Column paddingTop="large">
    {onRetry ? (
      <PageFailed onRetry={onRetry} />
    ) : (
      <ScreenEmptyState
        titleCopy={emptyStateConfig?.title ?? 'emptyState.emptyTabState.title'}
        subtitleCopy={emptyStateConfig?.subtitle ?? 'emptyState.emptyTabState.subtitle'}
        icon="emptyStateCoupons"
      />
    )}
  </Column>
);

/**
 * The full width gives contentPosition the room to centre the indicator.
 */
export const ProgressComponent = () => (
  <Row width="100%" padding={20} contentPosition="center" testID="progress-stack">
    <ProgressView />
  </Row>
);
