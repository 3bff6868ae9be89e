/*
 * Draws a tab with an optional icon before its label and an optional count after it. The colours
 * and the height of the underline come from getTabTokens, and shownCount decides whether there is
 * a badge and what it says. The tab keeps no state: the page passes selected and changes it in
 * response to onTabClick.
 */
import { Badge, BodyText, Box, Flex, Touchable } from '#/design-system/talvora';
import { Icon, type IconProps } from '../theme/Icon';
import { getTabTokens } from './getTabTokens';

interface TabProps {
  id: string;
  label: string;
  icon?: IconProps;
  onTabClick?: () => void;
  selected?: boolean;
  /** Such an icon is narrower than a team's or a competition's logo. */
  isSportOrSystemIcon?: boolean;
  /** Of what the tab holds. */
  count?: number | string;
}

const HIGHEST_COUNT = 99;

/** The count as the tab shows it; nothing when there is none. */
function shownCount(count: TabProps['count'] = '') {
  // Number('') is 0, so the empty string is set apart first; otherwise a tab without a count would
  // show 0.
  const value = count === '' ? NaN : Number(count);
  // Comparisons with NaN are false, so the negated form rejects text such as 'many' along with
  // negative numbers; value < 0 would let NaN through.
  if (!(value >= 0)) return undefined;
  // 99 stays 99, and 150 becomes 99+.
  return value > HIGHEST_COUNT ? `${HIGHEST_COUNT}+` : value;
}

/** One tab of a page. */
export function Tab({ id, label, icon, onTabClick, selected = false, isSportOrSystemIcon = false, count }: TabProps) {
  const tokens = getTabTokens();
  // Compared with undefined below, not tested for truth, because a count of 0 has its badge too.
  const countText = shownCount(count);
  // The underline is positioned absolutely, so selecting a tab does not move its label, and it
  // lets touches through to the tab.
  return (
    <Box height={48} flexShrink={0} bg={tokens.background}>
      <Touchable
        id={id}
        accessibilityRole="tab"
        accessibilityLabel={`tab-${label}`}
        accessibilityState={{ selected }}
        flexGrow={1}
        justifyContent="center"
        onPress={onTabClick}
      >
        <Flex align="center" justify="center" gap="spaceBase" px="spaceBase">
          {icon && (
            <Box
              testID="icon-container"
              height={24}
              alignItems="center"
              justifyContent="center"
              {...(isSportOrSystemIcon ? { width: 20, p: 'space05' } : { minWidth: 24, maxWidth: 34 })}
            >
              <Icon {...icon} />
            </Box>
          )}
          <BodyText size="lg" strong color={selected ? tokens.activeLabel : tokens.label}>
            {label}
          </BodyText>
          {countText !== undefined && <Badge value={countText} testID="badge-container" />}
        </Flex>
      </Touchable>
      {selected && (
        <Box
          position="absolute"
          bottom={0}
          width="100%"
          height={tokens.borderHeight}
          bg={tokens.activeBorder}
          aria-hidden
          pointerEvents="none"
        />
      )}
    </Box>
  );
}
