import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import type { BoxStyleProps } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import { DisplayFullScreenWebMarketBottomBorder } from '../../model/layout/displayOptions';
import { DEFAULT_ROW_HEIGHT } from '../../model/layout/layoutKinds';
import { possibleBottomBorder } from './borders';

interface ToggleMoreButtonProps {
  label: string;
  onPress(): void;
  showBorder?: boolean;
  isLastElement?: boolean;
  showArrow?: boolean;
  borderBottomRadius?: BoxStyleProps['borderBottomRadius'];
  isCentered?: boolean;
  height?: number;
}

/** Shows the rest of something that is cut. */
export function ToggleMoreButton({
  label,
  onPress,
  showBorder = false,
  isLastElement = false,
  showArrow = false,
  borderBottomRadius = 0,
  isCentered = true,
  height = DEFAULT_ROW_HEIGHT,
}: ToggleMoreButtonProps) {
  return (
    <Row height={height} {...(showBorder && possibleBottomBorder(!isLastElement))}>
      <Touchable
        direction="row"
        width="100%"
        backgroundColor="content"
        alignChildren="center"
        contentPosition={isCentered ? 'center' : undefined}
        borderBottomRadius={borderBottomRadius}
        accessibilityRole="button"
        accessibilityLabel={label}
        hitSlop={height < DEFAULT_ROW_HEIGHT ? (DEFAULT_ROW_HEIGHT - height) / 2 : undefined}
        onInteraction={onPress}
      >
        <Text color="link" numberOfLines={1}>
          {label}
        </Text>
        {showArrow && <Icon name="arrowDown" size={22} fill="primary" testID="ArrowActionIcon" />}
      </Touchable>
    </Row>
  );
}

export const ShowMoreButton = (props: Omit<ToggleMoreButtonProps, 'label'>) => (
  <ToggleMoreButton
    {...props}
    label={QVLocalisedString('markets.marketLayout.showAll')}
    showArrow={false}
    borderBottomRadius={2}
  />
);

/** The market ends in a button, not in a way to a page of its own. */
export const isShowingAButtonAndNotModal = (
  isShowingAll: boolean,
  isShowMore: boolean,
  displayBottomBorder: DisplayFullScreenWebMarketBottomBorder,
) => (isShowMore || isShowingAll) && displayBottomBorder !== DisplayFullScreenWebMarketBottomBorder.HideCompletely;
