import LocalisedString from '#/config/copy/LocalisedString';
import { Text } from '#/design-system/sportsbook/text/Text';
import { PillButton, type PillButtonProps } from './PillButton';

/** The way to a bet's rewards while none is applied. */
export const MultipleRewardsCTA = ({ numberOfRewards, ...button }: PillButtonProps & { numberOfRewards: number }) => (
  <PillButton {...button} action={LocalisedString('betslipRewards.seeAllLabel')}>
    <Text fontSize="smallcopy" color="contentStrong" testID="cta-label">
      <Text fontVariation="bold">{numberOfRewards}</Text>
      {LocalisedString(`betslipRewards.${numberOfRewards === 1 ? 'oneRewardAvailableLabel' : 'rewardsAvailableLabel'}`)}
    </Text>
  </PillButton>
);
