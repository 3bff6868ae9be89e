import { dequal } from 'dequal';
import { roomForText } from '#/config/theme/textScale';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { useStateSelector } from '#/store/useStateSelector';
import { FooterLink } from './FooterLink';
import { footerKeyLinksSelector } from './footerKeyLinks';

const MAX_HEIGHT = 50;

/** Side by side on a wide page, else in columns of two. */
export function KeyLinks({ isLargeOrResponsiveScreen }: { isLargeOrResponsiveScreen: boolean }) {
  const links = useStateSelector(footerKeyLinksSelector, dequal);
  return (
    <Box
      type="ul"
      fill
      direction={isLargeOrResponsiveScreen ? 'row' : 'column'}
      contentDistribution={isLargeOrResponsiveScreen ? 'space-between' : 'start'}
      flexWrap="wrap"
      alignWrappedChildren="start"
      maxHeight={roomForText(MAX_HEIGHT)}
    >
      {links.map((link, index) => (
        <Box key={index} type="li" marginRight="base">
          <FooterLink link={link} hasBullet isOneLine />
        </Box>
      ))}
    </Box>
  );
}
