import type { ReactNode } from 'react';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { LinkArrow } from '#/design-system/sportsbook/icons/LinkArrow';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';

interface RewardsRibbonProps {
  title: string;
  onPress: () => void;
  /** Between the title and the arrow. */
  children?: ReactNode;
}

export const RewardsRibbon = ({ title, onPress, children }: RewardsRibbonProps) => (
  <Touchable
    direction="row"
    minHeight={44}
    paddingX="screenEdge"
    paddingY="smaller"
    alignChildren="center"
    gap="siblingSpace"
    effect="opacity"
    accessibilityRole="button"
    onInteraction={onPress}
  >
    <Icon name="rewardsGift" size={20} fill="copyDarkBackground" />
    <Text shrink color="copyDarkBackground" fontVariation="bold">
      {title}
    </Text>
    {children}
    <LinkArrow color="copyDarkBackground" />
  </Touchable>
);
