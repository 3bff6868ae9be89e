/*
 * Builds a thunk that puts an alert with two buttons into the store, one of which leads to a
 * survey page on the account website. The address is put together when the thunk runs, because the
 * host comes from the `runtimeEnv` that the store hands to thunks. The alert holds plain data:
 * opening the page is described by a link record, not done by a callback here.
 */
import { HostType } from '#/config/environment/hostTypes';
import type { RuntimeEnv } from '#/config/environment/runtimeEnvTypes';
import { alertActions, DialogContentStyle } from '#/navigation/model/alertSlice';
import { GeneralDialogConstants } from '#/navigation/model/DialogConstants';
import { QuickLinkKind } from '#/navigation/quickLinks/quickLinkRecord';
import { AnchorTarget } from '#/store/static/linkTypes';
import type { AppThunk } from '#/store/storeTypes';

/**
 * The closing slash matters, since the survey's id is appended as it is: 'chat' gives a path of
 * /support/survey/chat.
 */
const getChatSurveyBaseURL = (runtimeEnv: RuntimeEnv) => `${runtimeEnv.getHost(HostType.ACCOUNT_WEB)}/support/survey/`;

/** Asks the customer how the support chat was. */
export const buildSupportSurveyDialog =
  (surveyId: string): AppThunk =>
  (dispatch, _getState, { runtimeEnv }) => {
    // This key has to yield a group of texts with a nested `buttons` group; without that group,
    // reading `buttons.openSurvey` below would throw.
    const { surveyTitle, surveyDescription, modalTitle, buttons } = QVLocalisedString('support.surveyAlert');
    dispatch(
      alertActions.showAlert({
        id: GeneralDialogConstants.DIALOG_ID_SUPPORT_SURVEY,
        contentStyle: DialogContentStyle.Alert,
        title: surveyTitle,
        message: surveyDescription,
        buttons: [
          {
            id: 'positive',
            title: buttons.openSurvey,
            text: buttons.openSurvey,
            link: {
              kind: QuickLinkKind.HYPERLINK,
              details: {
                href: getChatSurveyBaseURL(runtimeEnv) + surveyId,
                title: modalTitle,
                target: AnchorTarget.BLANK,
              },
            },
          },
          { id: 'negative', title: buttons.closeSurvey, text: buttons.closeSurvey },
        ],
      }),
    );
  };
