/** The platform asks for the permission with a window of its own. */
export const NotificationPermissionsModal = () => null;
