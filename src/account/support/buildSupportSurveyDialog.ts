import { requiredSetting } from '#/config/settings/settings';
import { QuickLinkKind } from '#/navigation/quickLinks/quickLinkRecord';
import { alertActions, DialogContentStyle } from '#/navigation/model/alertSlice';
import { GeneralDialogConstants } from '#/navigation/model/DialogConstants';
import { AnchorTarget } from '#/store/static/linkTypes';

/** The survey's id follows directly. */
const getChatSurveyBaseURL = () => `https://${requiredSetting('SUPPORT_HOST')}/chat-survey/`;

/** Asks the customer, after a chat with support, how it went. */
export function buildSupportSurveyDialog(surveyId: string) {
  const { surveyTitle, surveyDescription, modalTitle, buttons } = QVLocalisedString('support.surveyAlert');
  return alertActions.showAlert({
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
            href: getChatSurveyBaseURL() + encodeURIComponent(surveyId),
            title: modalTitle,
            target: AnchorTarget.BLANK,
          },
        },
      },
      { id: 'negative', title: buttons.closeSurvey, text: buttons.closeSurvey },
    ],
  });
}
