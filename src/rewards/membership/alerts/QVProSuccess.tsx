import { EventNames } from '#/analytics';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { fullWidthButton } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';
import { selectQvProInterstitialContent } from '../../model/promotionSelectors';
import { QVProModal } from './QVProModal';
import { QvProAlert } from './qvProAlerts';
import { useQVProAlert } from './useQVProAlert';

/** Welcomes a customer who has just subscribed, whatever the service has to say by now. */
export function QVProSuccess() {
  const images = useStateSelector(selectQvProInterstitialContent);
  const { close } = useQVProAlert(QvProAlert.SUCCESS, {
    viewed: EventNames.QV_PRO_SUCCESS_MODAL_VIEWED,
    closed: EventNames.QV_PRO_SUCCESS_MODAL_CLOSED,
  });
  return (
    <QVProModal
      backgroundImage={images?.backgroundImage}
      header={<Icon name="qvPro" width={135} height={88} />}
      close={close}
    >
      <Column padding="base" gap="base">
        <Text
          color="copyDarkBackground"
          fontSize="smallheading"
          fontVariation="bold"
          textAlign="center"
          accessibilityRole="header"
        >
          {QVLocalisedString('generosity.qvPro.success.title')}
        </Text>
        <Text color="qvProSubtle" textAlign="center">
          {QVLocalisedString('generosity.qvPro.success.body')}
        </Text>
        <Button
          {...fullWidthButton}
          type="qvPro"
          text={QVLocalisedString('generosity.qvPro.success.button')}
          textColorOverride="qvProInterstitial"
          onInteraction={close}
        />
      </Column>
    </QVProModal>
  );
}
