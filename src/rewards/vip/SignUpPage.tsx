import { useState } from 'react';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { RouteNames } from '#/config/routes/routeNames';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { CloseButton } from '#/design-system/sportsbook/buttons/CloseButton';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Checkbox } from '#/design-system/sportsbook/inputs/Checkbox';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useNavigation } from '#/navigation/router/useNavigation';
import { Page } from './onboardingSteps';
import type { Onboarding } from './useOnboarding';

const texts = 'generosity.vip.attestation.attestations';
/** What a customer confirms; analytics know them by these names. */
const attestations = ['ownFunds', 'ownDecision'] as const;

const AttestationError = ({ onClose }: { onClose(): void }) => {
  const { navigate } = useNavigation();
  return (
    <Row gap="siblingSpace" padding="siblingSpace" backgroundColor="errorBanner" accessibilityRole="alert">
      <Icon name="feedbackErrorHexagon" size={16} fill="copyDarkBackground" />
      <Column fill>
        <Text color="copyDarkBackground" fontVariation="bold">
          {QVLocalisedString(`${texts}.attestationErrorHeader`)}
        </Text>
        <Text color="copyDarkBackground">{QVLocalisedString(`${texts}.attestationErrorBody`)}</Text>
        <Touchable accessibilityRole="link" minHeight={44} onInteraction={() => navigate(RouteNames.SUPPORT)}>
          <Text color="copyDarkBackground" textDecorationLine="underline">
            {QVLocalisedString(`${texts}.attestationErrorContact`)}
          </Text>
        </Touchable>
      </Column>
      <CloseButton
        margin={-8}
        color="copyDarkBackground"
        accessibilityLabel={QVLocalisedString(`${texts}.attestationErrorClose`)}
        onInteraction={onClose}
      />
    </Row>
  );
};

/** The customer's own word that the programme is for them. It counts once the service has it. */
export function SignUpPage({ log, goTo }: Pick<Onboarding, 'log' | 'goTo'>) {
  const { methods, analytics } = useDependencies();
  const [ticked, setTicked] = useState<readonly string[]>([]);
  const [isSending, setIsSending] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  function tick(name: string, isTicked: boolean) {
    const interaction = isTicked ? 'checked' : 'unchecked';
    analytics.log(EventNames.VIP_SIGNUP_CHECKBOX_CHECKED, { 'Field Name': name, 'Interaction Type': interaction });
    setTicked((names) => (isTicked ? [...names, name] : names.filter((one) => one !== name)));
  }

  async function answer(agreed: boolean) {
    log(EventNames.VIP_SIGNUP_CTA_CLICKED, { 'Link Text': agreed ? 'i_confirm' : 'i_dont_confirm' });
    setIsSending(true);
    setHasFailed(false);
    try {
      await methods[HostType.VIP].setVipAttestation.fetch(agreed).promise;
      log(EventNames.VIP_SIGNUP_FORM_SUBMITTED);
      goTo(agreed ? Page.WELCOME : Page.THANK_YOU);
    } catch {
      log(EventNames.VIP_ATTESTATION_FORM_ERROR);
      setHasFailed(true);
    } finally {
      setIsSending(false);
    }
  }

  return (
    <>
      {hasFailed && <AttestationError onClose={() => setHasFailed(false)} />}
      <Column gap="base" padding="screenEdge">
        <Column alignChildren="center" gap="smaller">
          <Icon name="quorvelVipLogo" />
          <Text fontVariation="bold">{QVLocalisedString('generosity.vip.badge.textPrimary')}</Text>
          <Text
            color="subCopy"
            fontSize="smallcopy"
            fontVariation="condensed"
            textTransform="uppercase"
            letterSpacing={1}
          >
            {QVLocalisedString('generosity.vip.badge.textSecondary')}
          </Text>
        </Column>
        {attestations.map((name) => {
          const text = QVLocalisedString(`${texts}.${name}`);
          return (
            <Row key={name} alignChildren="center">
              <Checkbox
                initialValue={false}
                accessibilityLabel={text}
                onValueChange={(isTicked) => tick(name, isTicked)}
              />
              <Text fill>{text}</Text>
            </Row>
          );
        })}
        <Button
          fill
          type="primary"
          text={QVLocalisedString(`${texts}.confirm`)}
          disabled={isSending || ticked.length < attestations.length}
          onInteraction={() => void answer(true)}
        />
        <Button
          fill
          type="naked"
          text={QVLocalisedString(`${texts}.decline`)}
          disabled={isSending}
          onInteraction={() => void answer(false)}
        />
      </Column>
    </>
  );
}
