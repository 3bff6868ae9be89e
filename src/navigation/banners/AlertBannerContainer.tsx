import { useLayoutEffect, useRef } from 'react';
import { noteMove } from '#/design-system/layers/doublePress';
import { AlertBanner } from '#/design-system/sportsbook/banners/AlertBanner';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { useStateSelector } from '#/store/useStateSelector';
import { getUIConfig } from '../model/getUIConfig';
import { useAlertBannerContent } from './useAlertBannerContent';

/** The strip below the header that tells about what concerns the whole app. The page goes down for it, and up again. */
export function AlertBannerContainer() {
  const content = useAlertBannerContent();
  const { hideAlertBanner } = useStateSelector(getUIConfig);
  const isShown = !hideAlertBanner && content !== undefined;
  const wasShown = useRef(isShown);
  useLayoutEffect(() => {
    if (wasShown.current !== isShown) noteMove();
    wasShown.current = isShown;
  }, [isShown]);
  if (!isShown) return null;

  const { icon, color, textColor, message, cta } = content;
  return (
    <Column>
      <AlertBanner
        {...{ icon, color, textColor }}
        message={message}
        ctaText={cta && QVLocalisedString(cta.ctaText)}
        ctaOnClick={cta?.ctaAction}
      />
    </Column>
  );
}
