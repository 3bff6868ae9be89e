import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { HeaderShownContext } from '@react-navigation/elements';
import { Children, isValidElement, type ReactNode, useContext, useState } from 'react';
import { isAndroidDevice, isNative, isWeb } from '#/config/platform/platformChecks';
import type { SportsbookTheme } from '#/config/theme/sportsbook/sportsbookTheme';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { useSafeInsets } from '#/design-system/sheets/useSafeInsets';
import { useListColumnWidth } from '#/design-system/sportsbook/display/listColumn';
import { Column, type ColumnProps } from '#/design-system/sportsbook/layout/Column';
import { AlertBannerContainer } from '../banners/AlertBannerContainer';
import { useIsBetslipBeside } from '../webFrame/useIsBetslipBeside';
import { BodyInset } from './BodyInset';
import { CoveredEndContext } from './coveredEnd';
import { OptionallyShowGeoComplyPopup } from './OptionallyShowGeoComplyPopup';
import { StatusBarOn } from './StatusBarOn';

type Ground = keyof SportsbookTheme['backgroundColors'];

interface SlotProps {
  children?: ReactNode;
}

/** What stands above the body and doesn't scroll. */
export function QVScreenBaseHeader({ children }: SlotProps) {
  return children;
}

export function QVScreenBaseBody({ children }: SlotProps) {
  return children;
}

/** In a wide browser window, what a row begins with and what it ends with stay near each other. */
function BodyColumn({ backgroundColor, children }: SlotProps & { backgroundColor: Ground | undefined }) {
  const width = useListColumnWidth();
  return (
    <Column fill width={width} alignSelf={width ? 'center' : undefined} backgroundColor={backgroundColor}>
      {children}
    </Column>
  );
}

/** What the system's bars cover of a screen: a header above it, or the tab bar below, keeps clear of them itself. */
function useOpenEdges() {
  const { top, bottom } = useSafeInsets();
  const hasHeader = useContext(HeaderShownContext);
  const isAboveTabBar = useContext(BottomTabBarHeightContext) !== undefined;
  return {
    // What opens over the tabs is a card below the status bar elsewhere.
    top: isAndroidDevice && !hasHeader ? top : 0,
    bottom: isNative && !isAboveTabBar ? bottom : 0,
  };
}

interface QVScreenBaseProps {
  /** One `QVScreenBaseHeader` and one `QVScreenBaseBody`, in any order; nothing else is drawn. */
  children?: ReactNode;
  /** False where the screen's own header goes on behind the status bar. */
  safePaddingTop?: boolean;
  /** False where its own footer goes on behind the system's lower bar. */
  safePaddingBottom?: boolean;
  /** Leaves out all that the frame tells about the location check. */
  hideGeoComply?: boolean;
  /** The frame's own paddings and background win. */
  containerStyle?: Omit<ColumnProps, 'children'>;
  /** Otherwise the badge stands above what says that it covers the screen's end. */
  geocomplyPopupOffset?: number;
  isTransparent?: boolean;
  /** In a wide browser window, too, the body goes from edge to edge. */
  spansWindow?: boolean;
  backgroundColor?: Ground;
  testID?: string;
}

/** The frame of a screen. */
export function QVScreenBase({
  children,
  safePaddingTop = true,
  safePaddingBottom = true,
  hideGeoComply = false,
  containerStyle,
  geocomplyPopupOffset,
  isTransparent = false,
  spansWindow = false,
  backgroundColor = 'screen',
  testID,
}: QVScreenBaseProps) {
  const insets = useOpenEdges();
  // It says itself whether the customer may bet.
  const isBetslipBeside = useIsBetslipBeside();
  const [coveredHeight, setCoveredHeight] = useState(0);
  const paddingTop = safePaddingTop ? insets.top : 0;
  const paddingBottom = safePaddingBottom ? insets.bottom : 0;
  const grounds = useStyleTheme().backgroundColors;
  const parts = Children.toArray(children);
  const findPart = (slot: (props: SlotProps) => ReactNode) =>
    parts.find((part) => isValidElement(part) && part.type === slot);

  const body = findPart(QVScreenBaseBody);
  const isInColumn = isWeb && !spansWindow && !isTransparent;
  // The ground around a white column is that of any page.
  const ground = isInColumn && backgroundColor === 'content' ? 'screen' : backgroundColor;
  // The same ground twice would be darker where the app shines through it.
  const columnColor = backgroundColor === ground ? undefined : backgroundColor;

  return (
    <Column
      fill
      {...containerStyle}
      testID={testID}
      paddingTop={paddingTop}
      paddingBottom={paddingBottom}
      backgroundColor={isTransparent ? 'transparent' : ground}
    >
      {paddingTop > 0 && !isTransparent && <StatusBarOn ground={grounds[backgroundColor]} />}
      {findPart(QVScreenBaseHeader)}
      {/* The web site says in its header what is wrong with the customer's location, or with the app as a whole. */}
      {!hideGeoComply && isNative && <AlertBannerContainer />}
      <CoveredEndContext value={setCoveredHeight}>
        <BodyInset value={paddingBottom}>
          {isInColumn ? <BodyColumn backgroundColor={columnColor}>{body}</BodyColumn> : body}
        </BodyInset>
      </CoveredEndContext>
      {!hideGeoComply && !isBetslipBeside && (
        <OptionallyShowGeoComplyPopup bottomOffset={geocomplyPopupOffset ?? coveredHeight} />
      )}
    </Column>
  );
}
