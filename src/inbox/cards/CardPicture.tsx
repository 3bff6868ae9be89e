import { Image } from '#/design-system/sportsbook/images/Image';
import { Box } from '#/design-system/sportsbook/layout/Box';

interface CardPictureProps {
  src: string | undefined;
  /** Nothing until it is known. */
  height: number | undefined;
}

/** Most are twice as wide as high: what stands below seldom moves when the picture comes. */
export const CardPicture = ({ src, height }: CardPictureProps) =>
  height === undefined ? (
    <Box width="100%" style={{ aspectRatio: 2 }} backgroundColor="skeletonContent" />
  ) : (
    <Image src={src} resizeMode="contain" style={{ width: '100%', height }} />
  );
