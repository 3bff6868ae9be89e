/** The device's position as the coordinates cache keeps it: empty texts until one is known. */
export interface UserCoordinates {
  getUserCoordinates(): { latitude: number | string; longitude: number | string } | undefined;
}

/** As events carry it: nothing until it is known. */
export function getPosition(userCoordinates: UserCoordinates) {
  const { latitude, longitude } = userCoordinates.getUserCoordinates() ?? {};
  return { latitude: latitude || undefined, longitude: longitude || undefined };
}
