import { EventTypeId } from '#/config/sports/eventTypeId';

const icons: Partial<Record<number, string>> = {
  [EventTypeId.FOOTBALL]: 'soccer',
  [EventTypeId.TENNIS]: 'tennis',
  [EventTypeId.GOLF]: 'golf',
  [EventTypeId.CRICKET]: 'cricket',
  [EventTypeId.BOXING]: 'boxing',
  [EventTypeId.HORSE_RACING]: 'horseRacing',
  [EventTypeId.MOTOR_SPORT]: 'motorSport',
  [EventTypeId.AMERICAN_FOOTBALL]: 'americanFootball',
  [EventTypeId.BASEBALL]: 'baseball',
  [EventTypeId.BASKETBALL]: 'basketball',
  [EventTypeId.ICE_HOCKEY]: 'iceHockey',
};

/** The icon of a sport; the others share one. */
export function mapIdToIcon(eventTypeId: number | string): string {
  return icons[Number(eventTypeId)] ?? 'genericSport';
}
