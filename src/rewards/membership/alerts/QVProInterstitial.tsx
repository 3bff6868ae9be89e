import { useEffect } from 'react';
import { EventNames } from '#/analytics';
import LocalisedString from '#/config/copy/LocalisedString';
import { RouteNames } from '#/config/routes/routeNames';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { fullWidthButton } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useStateSelector } from '#/store/useStateSelector';
import { selectQvProInterstitialContent, selectQvProProgramPageContent } from '../../model/promotionSelectors';
import { QVProModal } from './QVProModal';
import { QvProAlert } from './qvProAlerts';
import { useQVProAlert } from './useQVProAlert';

/** Invites the customer to the paid membership. */
export function QVProInterstitial() {
  const { navigate } = useNavigation();
  const images = useStateSelector(selectQvProInterstitialContent);
  const { header, benefits = [] } = useStateSelector(selectQvProProgramPageContent) ?? {};
  const { end, close } = useQVProAlert(QvProAlert.INTERSTITIAL, {
    viewed: images?.headerImage && EventNames.QV_PRO_INTRO_MODAL_VIEWED,
    closed: EventNames.QV_PRO_INTRO_MODAL_CLOSED,
  });
  const headerImage = images?.headerImage;
  const isEmpty = !headerImage || !header;
  useEffect(() => {
    // Nothing could close an empty dialog, and every later one would wait behind it.
    if (isEmpty) end();
  }, [isEmpty, end]);
  if (isEmpty) return null;

  const { url, width, height } = headerImage;
  return (
    <QVProModal
      backgroundImage={images.backgroundImage}
      header={
        <Image
          src={url}
          resizeMode="contain"
          style={{ maxHeight: 88, maxWidth: '100%', width: 88 * (width / height), aspectRatio: width / height }}
          aria-hidden
        />
      }
      close={close}
    >
      <ScrollView>
        <Column padding="base" gap="base">
          <Text color="copyDarkBackground" fontSize="smallheading" fontVariation="bold" textAlign="center">
            {[header.headerTop, header.headerBottom].filter(Boolean).join(' ')}
          </Text>
          {benefits.map(({ title, content }) => (
            <Column key={title} alignChildren="center">
              <Text color="qvPro" fontVariation="bold" textAlign="center">
                {title}
              </Text>
              <Text color="qvProSubtle" textAlign="center">
                {content}
              </Text>
            </Column>
          ))}
        </Column>
      </ScrollView>
      <Column padding="base" paddingTop={0}>
        <Button
          {...fullWidthButton}
          type="qvPro"
          text={LocalisedString('promotions.quorvelPro.learnMore')}
          textColorOverride="qvProInterstitial"
          onInteraction={() => {
            end();
            navigate(RouteNames.PROMOTIONS_QUORVEL_PRO);
          }}
        />
      </Column>
    </QVProModal>
  );
}
