/*
 * Reads the licence record of the region from the store and draws its logo at the height asked
 * for, with the width following from the logo's own proportions. Without a record nothing is
 * drawn. Without an href the logo stays, but it is no link and a press does nothing.
 */
import { getLicenceAndRegulatoryInfo } from '#/config/staticConfig/siteDataSelectors';
import { openExternalUrl } from '#/shell/openExternalUrl';
import { useStateSelector } from '#/store/useStateSelector';
import { touchSlop } from '../../accessibility/touchSlop';
import { Image } from '../../sportsbook/images/Image';
import { Touchable } from '../../sportsbook/press/Touchable';
import { useImageStyle } from './getImageAspectRatio';

/** The mark of the authority that licenses the region; a press opens its page. */
export function LicenceAndRegulatoryLogo({ iconHeight }: { iconHeight: number }) {
  const licence = useStateSelector(getLicenceAndRegulatoryInfo);
  // Stands before the early return so that hooks run in the same order on each drawing. A record
  // without a logo gives undefined, and touchSlop then gets no width.
  const style = useImageStyle(licence, iconHeight);
  if (!licence) return null;
  const { href, logo } = licence;
  return (
    <Touchable
      marginLeft="siblingSpace"
      hitSlop={touchSlop(iconHeight, style?.width)}
      accessibilityRole={href ? 'link' : 'none'}
      onInteraction={() => href && void openExternalUrl(href)}
    >
      <Image
        src={logo?.['url@1x']}
        resizeMode="contain"
        style={style}
        alt={QVLocalisedString('footer.licenceRegulation')}
      />
    </Touchable>
  );
}
