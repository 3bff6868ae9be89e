import { alertWindow } from '#/shell/alertWindow';

/** Settings of the device: the app's own, or those of its location service. */
export const openSettings = (opening: Promise<void>) =>
  void opening.catch(() => alertWindow(QVLocalisedString('devicePermission.settingsFailed')));
