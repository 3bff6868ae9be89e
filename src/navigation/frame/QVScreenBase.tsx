import { Children, isValidElement, type ReactNode, useState } from 'react';
import { isWeb } from '#/config/platform/platformChecks';
import { useSafeInsets } from '#/design-system/sheets/useSafeInsets';
import { useListColumnWidth } from '#/design-system/sportsbook/display/listColumn';
import { Column, type ColumnProps } from '#/design-system/sportsbook/layout/Column';
import type { BackgroundColor } from '#/design-system/sportsbook/styles/styleProps';
import { BodyInset } from './BodyInset';
import { CoveredEndContext } from './coveredEnd';
import { LocationBanner } from './LocationBanner';
import { OptionallyShowGeoComplyPopup } from './OptionallyShowGeoComplyPopup';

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
function BodyColumn({ backgroundColor, children }: SlotProps & { backgroundColor: BackgroundColor | undefined }) {
  const width = useListColumnWidth();
  return (
    <Column fill width={width} alignSelf={width ? 'center' : undefined} backgroundColor={backgroundColor}>
      {children}
    </Column>
  );
}

interface QVScreenBaseProps {
  /** One `QVScreenBaseHeader` and one `QVScreenBaseBody`, in any order; nothing else is drawn. */
  children?: ReactNode;
  safePaddingTop?: boolean;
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
  backgroundColor?: BackgroundColor;
  testID?: string;
}

/** The frame of a screen. */
export function QVScreenBase({
  children,
  safePaddingTop = false,
  safePaddingBottom = false,
  hideGeoComply = false,
  containerStyle,
  geocomplyPopupOffset,
  isTransparent = false,
  spansWindow = false,
  backgroundColor = 'screen',
  testID,
}: QVScreenBaseProps) {
  const insets = useSafeInsets();
  const [coveredHeight, setCoveredHeight] = useState(0);
  const paddingBottom = safePaddingBottom ? insets.bottom : 0;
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
      paddingTop={safePaddingTop ? insets.top : 0}
      paddingBottom={paddingBottom}
      backgroundColor={isTransparent ? 'transparent' : ground}
    >
      {findPart(QVScreenBaseHeader)}
      {!hideGeoComply && <LocationBanner />}
      <CoveredEndContext value={setCoveredHeight}>
        <BodyInset value={paddingBottom}>
          {isInColumn ? <BodyColumn backgroundColor={columnColor}>{body}</BodyColumn> : body}
        </BodyInset>
      </CoveredEndContext>
      {!hideGeoComply && <OptionallyShowGeoComplyPopup bottomOffset={geocomplyPopupOffset ?? coveredHeight} />}
    </Column>
  );
}
