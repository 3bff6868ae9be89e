import { ActivityIndicator } from 'react-native';
import { Icon as SportsbookIcon } from '#/design-system/sportsbook';
import { BodyText, Box, Flex, Icon, Pressable, Text, useTheme } from '#/design-system/talvora';
import { ArrowsChevronRight } from '#/design-system/talvora/icon/iconSet';
import { openExternalUrl } from '#/shell/openExternalUrl';
import { ClientProduct } from '../regionModule';
import { RS_ANALYTICS_EVENT, useRSAnalytics } from './RSAnalyticsProvider';
import { type LinkElement, type RegionElement, RegionScreenElement, type ScreenElement } from './screenElements';

const READABLE_WIDTH = 440;

interface RowActions {
  onRegionSelected(region: string): void;
  displayAppUpdateAlert(): void;
}

interface RowRendererProps extends RowActions {
  element: ScreenElement;
  product: ClientProduct;
  /** The device's own space above the heading. */
  topPadding: number;
}

export function RowRenderer({ element, product, topPadding, ...actions }: RowRendererProps) {
  const { colors } = useTheme();
  switch (element.type) {
    case RegionScreenElement.LOADING:
      return <ActivityIndicator size="large" color={colors.contentStrong} accessibilityLabel="Loading" />;
    case RegionScreenElement.HEADING:
      return <Heading product={product} topPadding={topPadding} />;
    case RegionScreenElement.TEXT:
      return <Introduction>{element.text}</Introduction>;
    case RegionScreenElement.REGION_LIST_ITEM:
      return <RegionRow element={element} {...actions} />;
    case RegionScreenElement.NO_STATE_BUTTON:
    case RegionScreenElement.JOIN_BUTTON:
      return <LinkRow element={element} />;
    default:
      return <Box height={16} />;
  }
}

function Heading({ product, topPadding }: Pick<RowRendererProps, 'product' | 'topPadding'>) {
  const productName = product.charAt(0) + product.slice(1).toLowerCase();
  return (
    <Box bg="productColorsSecondaryD3" style={{ paddingTop: topPadding }}>
      <Flex align="center" justify="center" py="space2">
        {product === ClientProduct.SPORTSBOOK ? (
          <SportsbookIcon
            name="sbLogo"
            width={115}
            height={46}
            fill="copyDarkBackground"
            accessibilityLabel="Quorvel Sportsbook Logo"
          />
        ) : (
          <BodyText strong color="coreWhite" fontSize={24} lineHeight={46}>
            {`Quorvel ${productName}`}
          </BodyText>
        )}
      </Flex>
    </Box>
  );
}

function Introduction({ children }: { children: string }) {
  return (
    <Box alignSelf="center" maxWidth={READABLE_WIDTH} px="space4" py="space6">
      <Text
        color="contentDefault"
        fontFamily="fontFamily010"
        fontSize="fontSize050"
        fontWeight="fontWeight050"
        lineHeight={24}
        textAlign="center"
      >
        {children}
      </Text>
    </Box>
  );
}

function RegionRow({ element, onRegionSelected, displayAppUpdateAlert }: RowActions & { element: RegionElement }) {
  const { text, region, isAppUpdateRequired } = element;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Select region ${text}`}
      onPress={() => (isAppUpdateRequired ? displayAppUpdateAlert() : onRegionSelected(region))}
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      minHeight={56}
      px="space4"
      borderBottomWidth={1}
      borderColor="borderSubtle"
      _pressed={{ bg: 'backgroundLayer' }}
    >
      <BodyText color="linkDefaultBase" fontSize="fontSize050" flexShrink={1}>
        {text}
      </BodyText>
      <Icon as={ArrowsChevronRight} color="linkDefaultBase" />
    </Pressable>
  );
}

const events = {
  [RegionScreenElement.NO_STATE_BUTTON]: RS_ANALYTICS_EVENT.REGION_SELECTOR_FOOTER_CLICKED,
  [RegionScreenElement.JOIN_BUTTON]: RS_ANALYTICS_EVENT.REGION_SELECTOR_JOIN_BUTTON_CLICKED,
};

function LinkRow({ element: { type, text, url } }: { element: LinkElement }) {
  const { logCallback } = useRSAnalytics();
  const isJoin = type === RegionScreenElement.JOIN_BUTTON;
  return (
    <Box width="100%" maxWidth={READABLE_WIDTH} alignSelf="center" px="space4">
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${text} button`}
        onPress={() => {
          logCallback(events[type]);
          void openExternalUrl(url);
        }}
        alignItems="center"
        justifyContent="center"
        minHeight={44}
        borderRadius="borderRadius020"
        bg={isJoin ? 'componentButtonPrimaryBackgroundBase' : undefined}
        _pressed={{ opacity: 0.7 }}
      >
        <BodyText strong color={isJoin ? 'coreWhite' : 'componentButtonButtonLinkContentBase'}>
          {text}
        </BodyText>
      </Pressable>
    </Box>
  );
}
