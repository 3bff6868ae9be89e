import type { LinkDetails } from '#/store/static/linkTypes';
import { Counter } from '#/design-system/sportsbook/buttons/Counter';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { toIconName } from '#/design-system/sportsbook/icons/iconSets';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { SPORT_ICON_BUTTON_WIDTH } from '../headers/selectorHeaderSizes';
import { QuickLink } from './QuickLink';
import { useQuickLinkCreator } from './quickLinkCreator';

interface SportIconButtonProps {
  linkDetails: LinkDetails;
  isFirstItem?: boolean;
  isLastItem?: boolean;
  /** In a bubble over the icon. */
  count?: string;
  accessibilityLabel?: string;
}

/** A sport or page of the strip: its icon over its name. */
export function SportIconButton({
  linkDetails,
  isFirstItem = false,
  isLastItem = false,
  count,
  accessibilityLabel,
}: SportIconButtonProps) {
  const quickLink = useQuickLinkCreator(linkDetails);
  return (
    <QuickLink
      quickLink={quickLink}
      effect="opacity"
      width={SPORT_ICON_BUTTON_WIDTH}
      height="100%"
      paddingX="smallest"
      paddingTop="siblingSpace"
      marginLeft={isFirstItem ? 'siblingSpace' : 0}
      marginRight={isLastItem ? 'siblingSpace' : 0}
      accessibilityLabel={accessibilityLabel}
    >
      <Column width="100%" alignChildren="center" gap="smaller">
        <Box>
          <Icon isPopularIcon name={toIconName(linkDetails.iconId)} fallback="azIcon" size={28} fill="primary" />
          {count ? (
            <Box absolute top={-6} left={16}>
              <Counter counter={count} />
            </Box>
          ) : null}
        </Box>
        <Text fontSize="tinycopy" textAlign="center" numberOfLines={2} lineHeight="tinycopy">
          {linkDetails.linkIdentifier?.options?.title}
        </Text>
      </Column>
    </QuickLink>
  );
}
