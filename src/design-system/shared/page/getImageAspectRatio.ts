import type { ImageEntity } from '#/config/staticConfig/siteDataTypes';

/** The size of an image drawn at that height, in points. */
export const getImageAspectRatio = ({ width = 0, height: ownHeight = 0 }: ImageEntity, height: number) => ({
  height,
  width: ownHeight > 0 ? (width / ownHeight) * height : height,
});

/** For the logo of a licence record. */
export const useImageStyle = (licence: { logo?: ImageEntity } | undefined, height: number) =>
  licence?.logo && getImageAspectRatio(licence.logo, height);
