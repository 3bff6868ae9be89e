import { useState } from 'react';
import { staticImage } from '#/config/environment/staticImage';
import type { ImageEntity } from '#/config/staticConfig/siteDataTypes';

/** Of an offer without a picture of its own, twice as wide as high. */
const FALLBACK_IMAGE = '/images/promotions/default_hub.jpg';

const Step = { OWN: 0, FALLBACK: 1, NONE: 2 } as const;
type Step = (typeof Step)[keyof typeof Step];

/** The picture of an offer; when it can't be had, one that fits any offer; then none. */
export function useFallbackImage(imageEntity: ImageEntity | undefined) {
  const [step, setStep] = useState<Step>(imageEntity?.['url@1x'] ? Step.OWN : Step.FALLBACK);
  const [isLoaded, setIsLoaded] = useState(false);
  const props = {
    ...(step === Step.OWN ? { imageEntity } : { src: staticImage(FALLBACK_IMAGE), alt: imageEntity?.alt }),
    onLoad: () => setIsLoaded(true),
    onError: () => setStep(step === Step.OWN ? Step.FALLBACK : Step.NONE),
  };
  return { image: step === Step.NONE ? undefined : props, isOwn: step === Step.OWN, isLoaded };
}
