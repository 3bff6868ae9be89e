/** The device's position as the coordinates cache keeps it: empty texts until one is known. */
export interface UserCoordinates {
  getUserCoordinates(): { latitude: number | string; longitude: number | string } | undefined;
}
