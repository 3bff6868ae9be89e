import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { PromotionDetails } from './PromotionDetails';

export default function PromotionDetailsScreen() {
  const { promoCode = '' } = useScreenRouteParams<{ promoCode?: string }>();
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
        <PromotionDetails key={promoCode} promoCode={promoCode} />
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
