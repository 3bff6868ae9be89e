import { HostType } from '#/config/environment/hostTypes';
import { alertActions, DialogContentStyle } from '#/navigation/model/alertSlice';
import { undertake } from '#/store/inquiry/undertake';
import type { AppThunk } from '#/store/storeTypes';

const tellFailure = () => {
  const { title, message, button } = QVLocalisedString('passTheLeg.landing.notStarted');
  return alertActions.showAlert({
    id: 'GROUP_BUILD_NOT_STARTED',
    contentStyle: DialogContentStyle.Alert,
    title,
    message,
    buttons: [{ id: 'neutral', text: button }],
  });
};

/** Starts a group build beside those that the customer has, and gives its id; nothing without one, which they are told. */
export const startGroupBuild =
  (earlierIds: readonly string[]): AppThunk<Promise<string | undefined>> =>
  async (dispatch, _getState, { methods }) => {
    const { createSharedBet, getSharedBets } = methods[HostType.SBS];
    const outcome = await dispatch(
      undertake<string>({
        kind: 'groupBuild',
        id: 'new',
        async send() {
          const { id } = await createSharedBet.fetch().promise;
          return { type: 'Taken', answer: id };
        },
        async lookUp() {
          const groupBuilds = await getSharedBets.fetch().promise;
          const started = groupBuilds.find(({ id }) => !earlierIds.includes(id));
          return started ? { type: 'Taken', answer: started.id } : { type: 'Unlisted' };
        },
        tell(end) {
          if (end.type !== 'Taken') dispatch(tellFailure());
        },
      }),
    );
    return outcome?.type === 'Taken' ? outcome.answer : undefined;
  };
