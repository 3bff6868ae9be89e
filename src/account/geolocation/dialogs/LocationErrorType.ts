/** Which of the device's settings keeps the app from locating the customer. */
export const LocationErrorType = {
  LOCATION_SERVICES: 'LOCATION_SERVICES',
  LOCATION_PERMISSIONS: 'LOCATION_PERMISSIONS',
  LOCATION_PRECISE: 'LOCATION_PRECISE',
} as const;
export type LocationErrorType = (typeof LocationErrorType)[keyof typeof LocationErrorType];
