import { useEffect } from 'react';
import { EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { HyperLinkAsButton } from '#/navigation/links/HyperLinkAsButton';

interface HoldingScreenProps {
  /** Opens the bet in the app. */
  link: string;
  shareBetId?: string;
  shareCode?: string;
  socialSharerAccountId?: string;
  marketIdHash?: string;
}

const pageName = 'shared_bet_landing';

/** Where a browser shows a shared bet to somebody who may not have the app yet. */
export function HoldingScreen(props: HoldingScreenProps) {
  const { link, shareBetId, shareCode, socialSharerAccountId, marketIdHash } = props;
  const { analytics } = useDependencies();
  const copy = QVLocalisedString('shareBet.holdingScreen');
  useEffect(() => {
    analytics.log(EventNames.SHARED_BET_LANDING_PAGE_VIEWED, {
      pageName,
      eventLabel: shareBetId,
      shortCode: shareCode,
      socialSharerAccountId,
      marketIdHash,
    });
  }, [analytics, shareBetId, shareCode, socialSharerAccountId, marketIdHash]);
  const logPress = () =>
    analytics.log(EventNames.SHARED_OPEN_BET_CTA_CLICKED, {
      eventLabel: shareBetId,
      linkText: copy.deeplinkButton.label,
      linkUrl: link,
      module: 'shared_bet_landing_page',
      pageName,
      shortCode: shareCode,
      socialSharerAccountId,
      marketIdHash,
    });
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
        <Column fill alignChildren="center" contentPosition="center" padding="screenEdge" gap="base">
          <Icon name="mobileDeepLinkHolding" width={120} height={128} />
          <Text fontSize="title" fontVariation="bold" textAlign="center" accessibilityRole="header">
            {copy.header}
          </Text>
          <Text textAlign="center" lineHeight="large">
            {copy.linkDescription}
          </Text>
          <HyperLinkAsButton
            type="secondary"
            minHeight={44}
            href={link}
            text={copy.deeplinkButton.title}
            accessibilityLabel={copy.deeplinkButton.label}
            onInteraction={logPress}
          />
        </Column>
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
