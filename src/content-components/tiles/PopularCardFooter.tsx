import type { ComponentType } from 'react';
import { touchSlop } from '#/design-system/accessibility/touchSlop';
import { Box, ButtonText, Flex, Icon, Touchable } from '#/design-system/talvora';
import type { DrawingProps } from '#/design-system/talvora/icon/drawing';
import { FeedbackInformationCircle, GeneralEdit } from '#/design-system/talvora/icon/generalIcons';
import { OddsButton } from '../oddsButton/OddsButton';
import { OddsButtonVariant } from '../oddsButton/oddsButtonSchema';

export interface PopularCardFooterProps {
  displayOdds: string;
  /** Under the odds: "$10 wins $65". */
  exampleWager: string;
  addToBetslipAccessibilityLabel: string;
  onPressToggleSelection: () => void;
  oddsButtonVariant?: OddsButtonVariant;
  viewAllLegsText?: string;
  onPressViewAllLegs?: () => void;
  editButtonText?: string;
  onPressEdit?: () => void;
}

/** What can be done with a card: see all of it, change it, bet on it. */
export const PopularCardFooter = ({
  displayOdds,
  exampleWager,
  addToBetslipAccessibilityLabel,
  onPressToggleSelection,
  oddsButtonVariant = OddsButtonVariant.DEFAULT,
  viewAllLegsText,
  onPressViewAllLegs,
  editButtonText,
  onPressEdit,
}: PopularCardFooterProps) => (
  <Flex flexShrink={0} align="center" gap="space3">
    {(onPressViewAllLegs || onPressEdit) && (
      <Flex gap="space3">
        {onPressViewAllLegs && (
          <FooterLink icon={FeedbackInformationCircle} text={viewAllLegsText} onPress={onPressViewAllLegs} />
        )}
        {onPressEdit && <FooterLink icon={GeneralEdit} text={editButtonText} onPress={onPressEdit} />}
      </Flex>
    )}
    <Box flex={1}>
      <OddsButton
        buttonWidth="full"
        odds={displayOdds}
        subText={exampleWager}
        subTextAccessibilityLabel={addToBetslipAccessibilityLabel}
        variant={oddsButtonVariant}
        excludeOddsChangeIndicator
        onPress={onPressToggleSelection}
      />
    </Box>
  </Flex>
);

interface FooterLinkProps {
  icon: ComponentType<DrawingProps>;
  text: string | undefined;
  onPress: () => void;
}

const ICON_SIZE = 20;

const FooterLink = ({ icon, text, onPress }: FooterLinkProps) => (
  <Touchable accessibilityRole="link" hitSlop={touchSlop(ICON_SIZE)} onPress={onPress}>
    <Flex align="center" gap="space1">
      <Icon as={icon} size="md" color="contentLink" />
      <ButtonText size="sm" color="contentLink" numberOfLines={1}>
        {text}
      </ButtonText>
    </Flex>
  </Touchable>
);
