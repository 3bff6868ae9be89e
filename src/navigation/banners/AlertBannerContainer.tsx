import { AlertBanner } from '#/design-system/sportsbook/banners/AlertBanner';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { useStateSelector } from '#/store/useStateSelector';
import { getUIConfig } from '../model/getUIConfig';
import { useAlertBannerContent } from './useAlertBannerContent';

/** The strip below the header that tells about what concerns the whole app. */
export function AlertBannerContainer() {
  const content = useAlertBannerContent();
  const { hideAlertBanner } = useStateSelector(getUIConfig);
  if (hideAlertBanner || !content) return null;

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
