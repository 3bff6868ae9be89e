import { PageNotFound } from '#/navigation/emptyStates/PageNotFound';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { usePromotionParams } from '../usePromotionParams';
import { PromotionDetails } from './PromotionDetails';

/** The offer that the screen was opened with; the frame around it is up to the screen. */
export function PromotionOfScreen() {
  const { promoCode } = usePromotionParams();
  return promoCode ? <PromotionDetails key={promoCode} promoCode={promoCode} /> : <PageNotFound />;
}

export default function PromotionDetailsScreen() {
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
        <PromotionOfScreen />
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
