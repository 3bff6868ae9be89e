import { FullScreenProgressView } from '#/design-system/shared/progress/FullScreenProgressView';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { lazyPart } from '#/navigation/frame/lazyPart';
import { useNavigation } from '#/navigation/router/useNavigation';

const PromotionOfScreen = lazyPart(
  async () => (await import('#/rewards/promotions/details/PromotionDetailsScreen')).PromotionOfScreen,
  { Loading: FullScreenProgressView, isIndispensable: true },
);

/** The feature's terms: a promotion, opened over what it belongs to. */
export default function PassTheLegPromotionDetailsScreen() {
  const { goBackWithinSite } = useNavigation();
  return (
    <QVScreenBase>
      <QVScreenBaseHeader>
        <ModalHeader
          title={QVLocalisedString('passTheLeg.howItWorks.termsAndConditions.title')}
          height={50}
          closeButtonAction={goBackWithinSite}
        />
      </QVScreenBaseHeader>
      <QVScreenBaseBody>
        <PromotionOfScreen />
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
