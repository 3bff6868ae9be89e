import { EventNames } from '#/analytics/catalogue/eventNames';
import { staticImage } from '#/config/environment/staticImage';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { Page } from './onboardingSteps';
import type { Onboarding } from './useOnboarding';

const pictureStyle = { width: '100%', aspectRatio: 2.8, borderRadius: 8 } as const;

/** What the customer's answer has led to. */
export function ClosingPage({ step, log, onDone }: Pick<Onboarding, 'step' | 'log'> & { onDone(): void }) {
  const isWelcome = step.page === Page.WELCOME;
  const text = QVLocalisedString(
    isWelcome ? 'generosity.vip.welcomeInvitation.CTA' : 'generosity.vip.declineInvitation.CTA',
  );
  return (
    <Column gap="base" padding="screenEdge">
      {isWelcome ? (
        <>
          <Image src={staticImage('/images/vip/onboarding/confirmation_banner.png')} style={pictureStyle} aria-hidden />
          <Text>{QVLocalisedString('generosity.vip.welcomeInvitation.body_1')}</Text>
          <Text>{QVLocalisedString('generosity.vip.welcomeInvitation.body_2')}</Text>
        </>
      ) : (
        <>
          <Text fontVariation="bold">{QVLocalisedString('generosity.vip.declineInvitation.header')}</Text>
          <Text>{QVLocalisedString('generosity.vip.declineInvitation.body')}</Text>
        </>
      )}
      <Button
        type="secondary"
        testID={isWelcome ? 'acceptCTA' : 'declineCTA'}
        text={text}
        onInteraction={() => {
          log(EventNames.VIP_CONFIRMATION_MODAL_CLICKED, { 'Link Text': text });
          onDone();
        }}
      />
    </Column>
  );
}
