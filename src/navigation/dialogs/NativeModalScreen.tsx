import {
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  useIsFocused,
  useNavigation,
} from '@react-navigation/native';
import { useEffect } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useStateSelector } from '#/store/useStateSelector';
import { AlertModal } from './AlertModal';
import { getCurrentDialogId } from '../model/alertSelectors';
import { alertActions, type DialogConfig } from '../model/alertSlice';

const BACK_ACTIONS = ['GO_BACK', 'POP'];

interface NativeModalScreenProps {
  route: RouteProp<ParamListBase>;
}

/** Shows a dialog over the screens of the app, for as long as the queue shows it. */
export function NativeModalScreen({ route }: NativeModalScreenProps) {
  const { store, router } = useDependencies();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { dialog } = route.params as { dialog: DialogConfig };
  const { id, modalProps } = dialog;
  const canLeave = modalProps?.shouldCloseOnTapOutside !== false;
  const isEnded = useStateSelector((state) => id !== undefined && getCurrentDialogId(state) !== id);

  // The button that ended the dialog may have opened another screen on top: it's this one that goes, not the top one.
  useEffect(() => {
    if (isEnded) router.closeScreen(route.key);
  }, [isEnded, router, route.key]);

  // A page may open over it, such as the betslip that a link leads to. What waits, the word on a refused bet, say, would do
  // so for ever, and the app with it.
  const isInFront = useIsFocused();
  const isInTheWay = useStateSelector(({ alert }) => !isInFront && alert.dialogQueue.length > 0);
  useEffect(() => {
    if (isInTheWay) store.dispatch(alertActions.postponeAlert(id));
  }, [isInTheWay, store, id]);

  // However the screen goes away, its dialog ends with it, or the queue would wait for it for ever.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (getCurrentDialogId(store.getState()) !== id) return;
        if (!canLeave && BACK_ACTIONS.includes(event.data.action.type)) event.preventDefault();
        else store.dispatch(alertActions.actionAlert({ dialogId: id, buttonId: 'close' }));
      }),
    [navigation, store, id, canLeave],
  );

  return <AlertModal {...dialog} />;
}
