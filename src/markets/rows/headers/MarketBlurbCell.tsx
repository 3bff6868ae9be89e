import { useWindowDimensions } from 'react-native';
import { RouteNames } from '#/config/routes/routeNames';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column, type ColumnProps } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import type { BoxStyleProps } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useNavigation } from '#/navigation/router/useNavigation';
import { DEFAULT_ROW_HEIGHT, MARKET_BLURB_HEIGHT } from '../../model/layout/layoutKinds';
import { getBlurbLimit, getFormattedBlurb, getShouldShowMore } from './blurb';

interface MarketBlurbCellBaseProps {
  blurb: readonly string[];
  openModal(): void;
  characterLimit: number;
  numberOfLines?: number;
  hideBottomBorder?: boolean;
  rowStyles?: Pick<BoxStyleProps, 'backgroundColor' | 'height' | 'paddingTop' | 'paddingBottom'>;
  iconStyles?: Pick<ColumnProps, 'contentDistribution'>;
}

export function MarketBlurbCellBase({
  blurb,
  openModal,
  characterLimit,
  numberOfLines,
  hideBottomBorder = false,
  rowStyles = {},
  iconStyles,
}: MarketBlurbCellBaseProps) {
  const cut = { hasMoreBlurbs: blurb.length > 1, characterLimit, text: blurb[0] };
  const text = getFormattedBlurb(cut);
  if (!text) return null;
  const icon = <Icon name="information" fill="copy" />;
  const copy = (
    <Text fontSize="smallcopy" numberOfLines={numberOfLines} paddingLeft="smaller" paddingRight="base">
      {text}
      {getShouldShowMore(cut) && (
        <>
          {' '}
          <Text fontSize="smallcopy" color="link">
            {QVLocalisedString('marketBlurbs.readMore')}
          </Text>
        </>
      )}
    </Text>
  );
  return (
    <Row
      borderBottomWidth={hideBottomBorder ? 0 : 1}
      borderBottomColor="internal"
      paddingX="base"
      alignChildren="center"
      {...rowStyles}
    >
      {iconStyles ? <Column {...iconStyles}>{icon}</Column> : icon}
      <Column shrink contentDistribution="space-around">
        {getShouldShowMore(cut) ? (
          <Touchable
            accessibilityRole="button"
            hitSlop={(DEFAULT_ROW_HEIGHT - MARKET_BLURB_HEIGHT) / 2}
            onInteraction={openModal}
          >
            {copy}
          </Touchable>
        ) : (
          copy
        )}
      </Column>
    </Row>
  );
}

interface MarketBlurbCellProps {
  blurb: readonly string[];
  marketName: string;
  backgroundColor: BoxStyleProps['backgroundColor'];
}

/** What a market is about, in two lines; "Read more" opens all of it. */
export function MarketBlurbCell({ blurb, marketName, backgroundColor }: MarketBlurbCellProps) {
  const { navigate } = useNavigation();
  const { width } = useWindowDimensions();
  const modalLayoutProps = { blurb, marketName, rowStyles: { alignChildren: 'center' } };
  return (
    <MarketBlurbCellBase
      blurb={blurb}
      characterLimit={getBlurbLimit(width)}
      numberOfLines={2}
      iconStyles={{ contentDistribution: 'space-around' }}
      rowStyles={{
        height: MARKET_BLURB_HEIGHT,
        backgroundColor,
      }}
      openModal={() => navigate(RouteNames.MARKET_BLURB_MODAL, { modalLayoutProps })}
    />
  );
}
