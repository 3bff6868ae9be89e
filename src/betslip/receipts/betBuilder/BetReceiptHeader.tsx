/*
 * Draws the coloured band at the top of a receipt and announces its title to assistive technology.
 * The title, with a logo for some kinds of bet, stands between a tick and an optional share
 * button, over a faint piece of artwork. The line with the bet's id and date depends on both
 * values being there.
 */
import LocalisedString from '#/config/copy/LocalisedString';
import { useAnnouncement } from '#/design-system/accessibility/useAnnouncement';
import { Icon as Artwork } from '#/design-system/sportsbook/icons/Icon';
import { BodyText, Box, Flex, HeaderText, Icon } from '#/design-system/talvora';
import { GeneralTickCircle } from '#/design-system/talvora/icon/iconSet';
import { SGPMultiBetIcon } from '../../kit/odds/SGPMultiBetIcon';
import { ShareBetslipHeaderButton } from './ShareBetslipHeaderButton';

interface BetReceiptHeaderProps {
  title: string;
  /** "SGP" and "sgmMultiples" have a logo. */
  content?: string;
  /** Absent for several bets: each has its own. */
  betId?: string;
  /**
   * An empty date hides the bet's id too, as the two share one line.
   */
  date: string;
  /** Without it there is no share button. */
  share?(): void;
  /**
   * Has no effect unless share is given.
   */
  shareURLLoading?: boolean;
}

const LOGO_WIDTH = 154;
/**
 * Serves as the least height of the band. The artwork behind is 145 high, so in a band of 48 about
 * two thirds of it are cut off by the hidden overflow; without that it would spill over the
 * content below.
 */
const LOGO_HEIGHT = 48;

/** Says that the bets are placed. */
export function BetReceiptHeader({
  title,
  content = '',
  betId,
  date,
  share,
  shareURLLoading = false,
}: BetReceiptHeaderProps) {
  useAnnouncement(title);
  // Joined even when there is no id, but shown only if betId and date are both non-empty.
  const line = [
    LocalisedString('betReceipt.header.betId', { betId }),
    LocalisedString('betReceipt.header.date', { date }),
  ].join(' | ');
  return (
    <Flex
      align="center"
      gap="space2"
      minHeight={LOGO_HEIGHT}
      px="space4"
      py="space1"
      bg="systemPositiveBackgroundDefault"
      overflow="hidden"
    >
      <Box position="absolute" top={0} right={0} opacity={0.15}>
        <Artwork name="myBetsFooterLogo" width={LOGO_WIDTH} height={145} fill="copyDarkBackground" />
      </Box>
      <Icon as={GeneralTickCircle} size="md" color="contentOnDark" testID="receipt-header-check-icon" />
      <Flex direction="column" flex={1} accessibilityRole="alert">
        <Flex align="center" gap="space1">
          <SGPMultiBetIcon betType={content} testIDPrefix="receipt" />
          <HeaderText
            size="md"
            color="contentOnDark"
            flexShrink={1}
            accessibilityRole="header"
            testID="receipt-header-title"
          >
            {title}
          </HeaderText>
        </Flex>
        {betId && date ? (
          <BodyText size="xs" color="contentOnDark" numberOfLines={2} testID="receipt-header-id-date">
            {line}
          </BodyText>
        ) : null}
      </Flex>
      {share && <ShareBetslipHeaderButton share={share} shareURLLoading={shareURLLoading} />}
    </Flex>
  );
}
