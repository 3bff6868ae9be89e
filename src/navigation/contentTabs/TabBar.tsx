import { useRef, useState } from 'react';
import type { ScrollView as NativeScrollView } from 'react-native';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isWeb } from '#/config/platform/platformChecks';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { RouteNames } from '#/config/routes/routeNames';
import { formatStringToSafePathComponent } from '#/config/text/safePathComponent';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Counter } from '#/design-system/sportsbook/buttons/Counter';
import { tabCounter } from '#/design-system/sportsbook/buttons/tabCounter';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import type { BorderColor, Space } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import { colorRGB } from '#/design-system/styles/ColorRGB';
import { Tag } from '#/design-system/talvora';
import { EventContentDisplayTypes } from '#/services/documents/content';
import { mapTabTitleToLiveIfInPlay, type TabRecord } from '#/store/content/tabbedContent';
import { useRouterSelector } from '../router/useRouterSelector';
import { calculateOffsetPosition, type TabLayout } from './offsetPosition';

const TAB_HEIGHT = 44;

export interface TabBarLook {
  /** A bar with one tab still shows. */
  showOneTabEnabled?: boolean;
  /** The tabs share the width equally. */
  forceCompactLayout?: boolean;
  hasShadow?: boolean;
  borderBottomColor?: BorderColor;
  borderTopColor?: BorderColor;
  marginBottom?: Space;
}

interface TabBarProps extends TabBarLook {
  tabs: readonly TabRecord[];
  selectedTabId: string | undefined;
  selectTab(title: string, id: string): void;
  /** A link to the page can name its tab: on the web site they are such links. */
  areLinks?: boolean;
}

const counterCopies = { [RouteNames.EVENT]: 'event', [RouteNames.LIVE]: 'inplay' } as const;

/** "2 active bets", "1 game in play" */
function describeCounter(count: unknown, route: string | undefined) {
  const counter = tabCounter(count);
  if (!counter || (route !== RouteNames.EVENT && route !== RouteNames.LIVE)) return undefined;
  const copies = `${counterCopies[route]}.accessibility.counter` as const;
  return QVLocalisedString(
    { quantity: Number(count), one: `${copies}.single`, other: `${copies}.multiple` },
    { counter },
  );
}

function useTabLabel({ title, counter }: TabRecord, position: number, total: number, isSelected: boolean) {
  const route = useRouterSelector((state) => state?.route.name);
  const result = isSelected && route === RouteNames.SEARCH ? 'Results' : undefined;
  return [`Tab ${position} of ${total}:`, mapTabTitleToLiveIfInPlay(title), result, describeCounter(counter, route)]
    .filter(Boolean)
    .join(' ');
}

/** Where the page opens with this tab, on the web site. */
function useTabAddress({ title }: TabRecord) {
  const page = useRouterSelector((state) => (isWeb ? state?.route.path.split('?')[0] : undefined));
  return page && `${page}?tab=${formatStringToSafePathComponent(mapTabTitleToLiveIfInPlay(title))}`;
}

function NewTag() {
  const { backgroundColors, textColors } = useStyleTheme();
  const ground = colorRGB(backgroundColors.newTag);
  const colors = { colour: ground, borderColor: ground, contentColour: colorRGB(textColors.newTagText) };
  return (
    <Tag intent="alert" minWidth={31} justify="center" overrides={colors}>
      {QVLocalisedString('app.tags.new')}
    </Tag>
  );
}

interface TabProps {
  tab: TabRecord;
  position: number;
  total: number;
  isSelected: boolean;
  isCompact: boolean;
  isLink: boolean;
  onPress(): void;
  onLayout(layout: TabLayout): void;
}

function Tab({ tab, position, total, isSelected, isCompact, isLink, onPress, onLayout }: TabProps) {
  const hasNewTag =
    useFeatureFlag(Flag.BRILTO_ENABLE_KELVORA_NEW_TAG_V1) && tab.id === EventContentDisplayTypes.Kelvora;
  const [isPressed, setIsPressed] = useState(false);
  const address = useTabAddress(tab);
  const side = (isAtEdge: boolean) => (isAtEdge ? 'screenEdge' : 'small');
  const underline = isPressed ? 'selections' : 'invisible';
  return (
    <Touchable
      direction="row"
      height={TAB_HEIGHT}
      alignChildren="center"
      contentPosition="center"
      fill={isCompact}
      paddingLeft={isCompact ? 0 : side(position === 1)}
      paddingRight={isCompact ? 0 : side(position === total)}
      marginRight={isWeb && !isCompact && position === total ? 'screenEdge' : 0}
      borderBottomWidth={2}
      borderBottomColor={isSelected ? 'primary' : underline}
      anchor={isLink && address ? { href: address } : undefined}
      accessibilityRole="tab"
      accessibilityLabel={useTabLabel(tab, position, total, isSelected)}
      accessibilityState={{ selected: isSelected }}
      testID={`tab-${tab.title}${isSelected ? '-selected' : ''}`}
      onInteraction={onPress}
      onInteractionIn={() => setIsPressed(true)}
      onInteractionOut={() => setIsPressed(false)}
      onLayout={({ nativeEvent: { layout } }) => onLayout(layout)}
    >
      {hasNewTag && <NewTag />}
      <Text
        shrink={isCompact}
        marginLeft={hasNewTag ? 'smaller' : 0}
        color="link"
        fontSize="subheading"
        fontVariation={isSelected ? 'bold' : undefined}
        numberOfLines={1}
      >
        {hasNewTag ? tab.id : mapTabTitleToLiveIfInPlay(tab.title)}
      </Text>
      <Counter counter={tabCounter(tab.counter)} />
    </Touchable>
  );
}

/** The tabs of a page's content. Its owner decides which one is selected. */
export function TabBar({
  tabs,
  selectedTabId,
  selectTab,
  areLinks = false,
  showOneTabEnabled = false,
  forceCompactLayout = false,
  hasShadow = true,
  borderBottomColor = 'internal',
  borderTopColor,
  marginBottom,
}: TabBarProps) {
  const bar = useRef<NativeScrollView>(null);
  const [layouts, setLayouts] = useState<Readonly<Record<string, TabLayout>>>({});
  const offset = calculateOffsetPosition(selectedTabId ?? '', layouts);
  // A counter that comes later makes the last tab wider than the bar had room for.
  const width = layouts[selectedTabId ?? '']?.width;
  useWhenOpened(`${offset} ${width}`, () => bar.current?.scrollTo({ x: offset }));
  if (tabs.length === 0 || (tabs.length === 1 && !showOneTabEnabled)) return null;

  const drawn = tabs.map((tab, index) => (
    <Tab
      key={tab.id}
      tab={tab}
      position={index + 1}
      total={tabs.length}
      isSelected={tab.id === selectedTabId}
      isCompact={forceCompactLayout}
      isLink={areLinks}
      onPress={() => selectTab(tab.title, tab.id)}
      onLayout={(layout) => setLayouts((known) => ({ ...known, [tab.id]: layout }))}
    />
  ));
  return (
    <Box
      backgroundColor="content"
      borderBottomWidth={1}
      borderBottomColor={borderBottomColor}
      borderTopWidth={borderTopColor ? 1 : 0}
      borderTopColor={borderTopColor}
      marginBottom={marginBottom}
      shadow={hasShadow ? { orientation: 'down', blur: 4 } : undefined}
      zIndex={1}
    >
      {forceCompactLayout ? (
        <Row accessibilityRole="tablist">{drawn}</Row>
      ) : (
        <ScrollView ref={bar} horizontal showsHorizontalScrollIndicator={false} accessibilityRole="tablist">
          {drawn}
        </ScrollView>
      )}
    </Box>
  );
}
