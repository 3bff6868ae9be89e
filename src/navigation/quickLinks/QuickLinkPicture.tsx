import { Image } from '#/design-system/sportsbook/images/Image';
import { QuickLink, type QuickLinkProps } from './QuickLink';

export const PromotionImageStyles = { height: 146, width: '100%' } as const;

interface QuickLinkPictureProps extends Pick<QuickLinkProps, 'quickLink' | 'analyticsHandler'> {
  src: string;
  /** What the picture says. */
  label: string;
  imageStyle?: { height: number; width: number | `${number}%` };
}

/** A picture that leads somewhere: the banner of a promotion. */
export const QuickLinkPicture = ({ src, label, imageStyle = PromotionImageStyles, ...link }: QuickLinkPictureProps) => (
  <QuickLink {...link} {...imageStyle} accessibilityLabel={label}>
    <Image src={src} resizeMode="cover" style={imageStyle} accessibilityLabel={label} />
  </QuickLink>
);
