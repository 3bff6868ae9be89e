import Animated, { type EntryOrExitLayoutType } from 'react-native-reanimated';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { staticImage } from '#/config/environment/staticImage';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { Slide, VIP_SLIDES } from './onboardingSteps';
import type { Onboarding } from './useOnboarding';

const pictureStyle = { width: '100%', aspectRatio: 2.8, borderRadius: 8 } as const;
const benefits = ['exclusiveOffers', 'accountManager', 'fasterWithdrawals'] as const;

const benefitOf = {
  [Slide.EXCLUSIVE_OFFER]: 'exclusiveOffers',
  [Slide.ACCOUNT_MANAGER]: 'accountManager',
  [Slide.FASTER_WITHDRAWALS]: 'fasterWithdrawals',
} as const;

const Invitation = () => (
  <Column gap="base">
    <Image
      src={staticImage('/images/vip/onboarding/invitation.png')}
      style={pictureStyle}
      testID="bannerImageInvitationPage"
      accessibilityLabel={QVLocalisedString('generosity.vip.welcomeInvitation.bannerImageAccessibilityLabel')}
    />
    <Text>{QVLocalisedString('generosity.vip.landing.message')}</Text>
    <Text fontVariation="bold">{QVLocalisedString('generosity.vip.landing.bulletPoints.title')}</Text>
    {benefits.map((benefit) => (
      <Row key={benefit} gap="siblingSpace">
        <Icon name="vipStar" size={24} fill="link" />
        <Column fill>
          <Text fontVariation="bold">{QVLocalisedString(`generosity.vip.landing.bulletPoints.${benefit}.title`)}</Text>
          <Text>{QVLocalisedString(`generosity.vip.landing.bulletPoints.${benefit}.message`)}</Text>
        </Column>
      </Row>
    ))}
    <Text>{QVLocalisedString('generosity.vip.landing.finalWords')}</Text>
  </Column>
);

const Benefit = ({ benefit }: { benefit: (typeof benefits)[number] }) => (
  <Column gap="base" paddingY="larger" alignChildren="center" testID="pageBannerBasicPage">
    <Icon name="vipStar" size={64} fill="link" />
    <Column gap="base" testID="pageCopy">
      <Text fontSize="prominentCopy" fontVariation="bold" color="heading" textAlign="center">
        {QVLocalisedString(`generosity.vip.${benefit}.title`)}
      </Text>
      <Text textAlign="center">{QVLocalisedString(`generosity.vip.${benefit}.message`)}</Text>
    </Column>
  </Column>
);

const Dots = ({ current }: { current: number }) => (
  <Row
    gap="siblingSpace"
    contentPosition="center"
    accessible
    accessibilityLabel={QVLocalisedString('generosity.vip.landing.dotsAccessibility', {
      current,
      total: VIP_SLIDES.length,
    })}
  >
    {VIP_SLIDES.map((slide, index) => (
      <Box
        key={slide}
        testID={`dotPosition_${index}`}
        width={8}
        height={8}
        borderRadius={4}
        backgroundColor="primary"
        opacity={index + 1 === current ? 1 : 0.5}
      />
    ))}
  </Row>
);

interface SummaryPageProps extends Pick<Onboarding, 'step' | 'log' | 'goNext'> {
  appearance: EntryOrExitLayoutType | undefined;
}

/** The invitation, then what comes with it, one by one. The button stays where it is. */
export function SummaryPage({ step: { slide }, log, goNext, appearance }: SummaryPageProps) {
  const position = VIP_SLIDES.indexOf(slide) + 1;
  const isLast = position === VIP_SLIDES.length;
  const text = QVLocalisedString(isLast ? 'generosity.vip.signUpButton' : 'generosity.vip.nextPageButton');
  return (
    <Column gap="base" padding="screenEdge">
      <Animated.View key={slide} entering={appearance}>
        {slide === Slide.INVITATION ? <Invitation /> : <Benefit benefit={benefitOf[slide]} />}
      </Animated.View>
      <Dots current={position} />
      <Button
        fill
        type="primary"
        text={text}
        onInteraction={() => {
          log(EventNames.VIP_MODAL_CTA_CLICKED, { 'Link Text': text });
          goNext();
        }}
      />
    </Column>
  );
}
