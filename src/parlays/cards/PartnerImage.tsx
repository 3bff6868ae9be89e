import { Image } from '#/design-system/sportsbook/images/Image';
import type { InfluencerCard } from '#/services/opportunities/opportunityDocuments';
import { getInfluencerImage } from '../popular/popularCardParts';

const MAX_WIDTH = 112.5;
const MAX_HEIGHT = 48;

/** Of the partner whose bet it is. */
export function PartnerImage({ influencerCard }: { influencerCard: InfluencerCard | undefined }) {
  const image = getInfluencerImage(influencerCard);
  if (!image) return null;
  const { uri, alt, width, height } = image;
  const scale = Math.min(MAX_WIDTH / (width || MAX_WIDTH), MAX_HEIGHT / (height || MAX_HEIGHT));
  return (
    <Image
      src={uri}
      alt={alt}
      resizeMode="contain"
      style={{ width: (width || MAX_WIDTH) * scale, height: (height || MAX_HEIGHT) * scale }}
    />
  );
}
