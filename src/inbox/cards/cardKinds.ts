import type { ComponentType } from 'react';
import { CONTROL_CARD } from '../source/contentCards';
import { BannerCard } from './BannerCard';
import { CaptionCard } from './CaptionCard';
import type { CardProps } from './cardProps';
import { ClassicCard } from './ClassicCard';
import { ControlCard } from './ControlCard';

const cardKinds = new Map<string, ComponentType<CardProps>>([
  [CONTROL_CARD, ControlCard],
  ['banner', BannerCard],
  ['captioned', CaptionCard],
]);

/** The vendor may have kinds by now that the app doesn't know: their words can be shown all the same. */
export const findCardKind = (pc: string): ComponentType<CardProps> => cardKinds.get(pc) ?? ClassicCard;
