import { Image } from '#/design-system/sportsbook/images/Image';
import { QuickLink, type QuickLinkProps } from './QuickLink';

const pictureStyle = { height: 146, width: '100%' } as const;

interface QuickLinkPictureProps extends Pick<QuickLinkProps, 'quickLink' | 'analyticsHandler' | 'source'> {
  src: string;
  /** What the picture says. */
  label: string;
}

/** A picture that leads somewhere: the banner of a promotion. */
export const QuickLinkPicture = ({ src, label, ...link }: QuickLinkPictureProps) => (
  <QuickLink {...link} {...pictureStyle} accessibilityLabel={label}>
    <Image src={src} resizeMode="cover" style={pictureStyle} accessibilityLabel={label} />
  </QuickLink>
);
