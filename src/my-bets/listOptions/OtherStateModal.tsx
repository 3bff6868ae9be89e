import { useNavigation as useStackNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { AnalyticsTabsModuleKey } from '#/analytics';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { NativeTabBar } from '#/navigation/contentTabs/NativeTabBar';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { myBetsOtherStateModalActions } from '../model/myBetsActions';
import { CONTENT_KEY } from '../model/myBetsSlice';
import { MyBetsStateKey } from '../model/myBetsVocabulary';
import { MyBetsContent } from '../screen/MyBetsContent';

/** The customer's bets in a region where they aren't now. */
export default function OtherStateModal() {
  const { selectedState = '' } = useScreenRouteParams<{ selectedState?: string }>();
  const { goBackWithinSite } = useNavigation();
  const navigation = useStackNavigation();
  const dispatch = useStoreDispatch();
  // However the screen is left.
  useEffect(
    () => navigation.addListener('beforeRemove', () => void dispatch(myBetsOtherStateModalActions.hide())),
    [navigation, dispatch],
  );
  return (
    <QVScreenBase>
      <QVScreenBaseHeader>
        <ModalHeader
          title={QVLocalisedString('myBets.otherStateModalTitle', { state: selectedState })}
          height={56}
          closeButtonText="modal.doneButton.title"
          closeButtonAction={goBackWithinSite}
          showDivider={false}
        />
        <NativeTabBar
          contentKey={CONTENT_KEY}
          analyticsModuleKey={AnalyticsTabsModuleKey.MY_BETS_TAB}
          shouldUpdateRoute={false}
          forceCompactLayout
        />
      </QVScreenBaseHeader>
      <QVScreenBaseBody>
        <Column fill backgroundColor="screen">
          <MyBetsContent myBetsStateKey={MyBetsStateKey.OTHER_STATE} />
        </Column>
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
