import { createAsyncThunk } from '@reduxjs/toolkit';

/** The step after a log-in at which the customer may allow notifications. The phone asks elsewhere: nothing to do. */
export const notificationPermissionsThunk = createAsyncThunk(
  'notification_permissions/notification_permissions_thunk_default',
  async () => undefined,
);
