import type { ReactNode } from 'react';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { View } from '#/design-system/sportsbook/layout/View';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import type { BoxStyleProps } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import { getSelectionTouchableStyles } from './selectionFrame';
import type { RenderedSelection } from './selectionTypes';

interface FrameProps extends BoxStyleProps {
  accessibilityLabel: string;
  children: ReactNode;
}

const Frame = ({ height = '100%', children, ...props }: FrameProps) => (
  <Touchable
    disabled
    accessibilityRole="button"
    accessibilityState={{ disabled: true }}
    width="100%"
    height={height}
    borderWidth={1}
    borderColor="internal"
    borderRadius={4}
    backgroundColor="plain"
    {...props}
  >
    {children}
  </Touchable>
);

const unavailable = () => QVLocalisedString('accessibility.selectionUnavailable');
const placeOf = ({ marginX, marginRight, marginBottom, height }: RenderedSelection) => ({
  marginX,
  marginRight,
  marginBottom,
  height,
});

/** A selection that the app knows nothing of. */
export const UnavailableSelection = (props: RenderedSelection) => (
  <Frame {...placeOf(props)} contentPosition="center" alignChildren="center" accessibilityLabel={unavailable()}>
    <Text color="disabled">--</Text>
  </Frame>
);

/** Rows stay as high as they are when a lock takes the place of a price. */
const PRICE_LINE_HEIGHT = 18;

/** A selection that can't be bet on for now: it keeps its place. */
export function LockedSelection(props: RenderedSelection) {
  const { selectionName, selectionNameFontSize = 'smallcopy', startComponent, runnerNameLabel = '' } = props;
  const { inlineBlock, inlineRow, centeredDisplay, compactDisplay } = props;
  const isInline = inlineBlock || inlineRow;
  const label = [selectionName || runnerNameLabel, unavailable()].filter(Boolean).join(', ');
  const direction = selectionName ? 'row' : 'column';
  return (
    <Frame
      {...placeOf(props)}
      {...getSelectionTouchableStyles({ ...props, isLocked: true, direction })}
      overflow="hidden"
      accessibilityLabel={label}
    >
      {startComponent}
      {selectionName ? (
        <>
          <Text
            shrink={!inlineBlock}
            color="disabledLinkButtonContent"
            fontSize={selectionNameFontSize}
            lineHeight={PRICE_LINE_HEIGHT}
            fontVariation={isInline ? undefined : 'bold'}
            numberOfLines={centeredDisplay ? 1 : 2}
            textAlign={centeredDisplay ? 'center' : undefined}
          >
            {selectionName}
          </Text>
          {(inlineRow || (inlineBlock && !compactDisplay)) && <View fill />}
          <View alignSelf={inlineBlock && !centeredDisplay ? 'end' : undefined}>
            <Icon name="lock" size={compactDisplay ? 14 : 22} fill="disabledLinkButtonContent" />
          </View>
        </>
      ) : (
        <Icon name="lock" size={22} fill="disabledLinkButtonContent" />
      )}
    </Frame>
  );
}
