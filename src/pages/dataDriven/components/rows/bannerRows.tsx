/*
 * Draws two kinds of editorial rows, an announcement and a picture banner, which open their route
 * on interaction, or pass on an empty one if the item has none. The banner works from its own
 * props alone, while the announcement also reads the screen state to see what stands above it and
 * sets its top padding by that.
 */
import { Announcements } from '#/content-components/banners/Announcements';
import { CTABanner } from '#/content-components/banners/CTABanner';
import { Box, Flex } from '#/design-system/talvora';
import { useDduiScreenContext } from '../../screenState/DduiScreenContext';
import { findSelectedItem } from '../../screenState/findSelectedItem';
import { ComponentNames } from '../../screenState/pageVocabulary';
import type { ListPlace } from '../componentEntry';
import { type ItemRoute, useOpenRoute } from '../openRoute';

const CUSTOM_PAGE_TAB = 'customPageTab';

/** Right under the tabs there is no gap, except under the tabs of editors' pages. */
function useStandsUnderTabs(index: number): boolean {
  const { listData, tabBarData } = useDduiScreenContext().state;
  // Looks at the row just above: index 3 checks item 2. For the first row the index is -1, which
  // finds nothing, so the gap stays.
  if (listData?.items[index - 1]?.component !== ComponentNames.TAB_BAR) return false;
  // Tab data can be absent although the list has a tab bar. With no selected tab the type is
  // undefined, which differs from the constant, so the row counts as standing under tabs.
  const { tabs = [], selectedTabId } = tabBarData ?? {};
  return findSelectedItem(tabs, selectedTabId).selectedItem?.cmsTabType !== CUSTOM_PAGE_TAB;
}

interface AnnouncementProps {
  displayTitle: string;
  body: string;
  button: boolean;
  buttonText?: string;
  buttonBackfillColor: string;
  route?: ItemRoute;
}

/** News on the page. */
export function AnnouncementComponent({
  displayTitle,
  body,
  button,
  buttonText,
  buttonBackfillColor,
  route = {},
  index,
}: AnnouncementProps & ListPlace) {
  const openRoute = useOpenRoute();
  const standsUnderTabs = useStandsUnderTabs(index);
  // Only the top padding depends on the tabs. For the button, "dark" gives the bold variant and
  // any other colour the subtle one.
  return (
    <Flex
      justify="center"
      bg="backgroundSurface"
      pt={standsUnderTabs ? 'space0' : 'space3'}
      pb="space3"
      testID={`${displayTitle}-announcement`}
    >
      <Announcements
        title={displayTitle}
        body={body}
        hasButton={button}
        buttonText={buttonText}
        buttonColorVariant={buttonBackfillColor === 'dark' ? 'bold' : 'subtle'}
        onInteraction={() => openRoute(route)}
      />
    </Flex>
  );
}

interface BannerProps {
  id: string;
  title?: string;
  imageUrl?: string;
  buttonText: string;
  buttonColor?: string;
  route?: ItemRoute;
}

const BANNER_HEIGHT = 96;

/** A picture that leads somewhere. */
export function BannerComponent({ id, title, imageUrl, buttonText, buttonColor, route = {} }: BannerProps) {
  const openRoute = useOpenRoute();
  // Without a picture the whole row goes, its fixed height and bottom margin included, so no blank
  // space is left in the list. The hook above has to run before this return.
  if (!imageUrl) return null;
  return (
    <Box height={BANNER_HEIGHT} mb="space3">
      <CTABanner
        imageUrl={imageUrl}
        title={title}
        button={buttonText !== ''}
        buttonText={buttonText}
        buttonColor={buttonColor}
        onInteraction={() => openRoute(route)}
        testID={`banner-${id}`}
      />
    </Box>
  );
}
