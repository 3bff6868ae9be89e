import { PageNotFound } from '#/navigation/emptyStates/PageNotFound';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { usePromotionParams } from '../usePromotionParams';
import { PromotionDetails } from './PromotionDetails';

export default function PromotionDetailsScreen() {
  const { promoCode } = usePromotionParams();
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
        {promoCode ? <PromotionDetails key={promoCode} promoCode={promoCode} /> : <PageNotFound />}
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
