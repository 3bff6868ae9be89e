/*
 * Supplies the close button for the programme's header, with a text of its own.
 */
import { EventNames } from '#/analytics/catalogue/eventNames';
import LocalisedString from '#/config/copy/LocalisedString';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HeaderDoneButton, type ScreenCloser } from '#/navigation/headers/HeaderDoneButton';

export function VelmoraHeaderClose({ navigation }: { navigation: ScreenCloser }) {
  const { analytics } = useDependencies();
  // The closing is logged before the pop, so the event does not depend on anything that happens
  // once the screen goes.
  function close() {
    analytics.log(EventNames.VELMORA_CLOSED, { Module: 'vip_vault' });
    navigation.pop();
  }
  return (
    <HeaderDoneButton
      navigation={navigation}
      textOverride={LocalisedString('promotions.modalCloseButtonOverride')}
      onInteraction={close}
    />
  );
}
