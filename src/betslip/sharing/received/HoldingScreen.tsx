import { useEffect } from 'react';
import { EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HoldingPage } from './HoldingPage';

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
  return <HoldingPage copy={copy} link={link} onInteraction={logPress} />;
}
