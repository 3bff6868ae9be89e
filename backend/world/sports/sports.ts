/*
 * Collects the rules of the sports and looks them up by event type id.
 */
import { americanFootball } from './americanFootball.ts';
import { baseball } from './baseball.ts';
import { basketball } from './basketball.ts';
import { iceHockey } from './iceHockey.ts';
import { soccer } from './soccer.ts';
import type { SportRules } from './sportRules.ts';
import { tennis } from './tennis.ts';

const SPORTS = [americanFootball, basketball, baseball, iceHockey, soccer, tennis];

export function rulesOf(eventTypeId: number): SportRules {
  const rules = SPORTS.find((sport) => sport.eventTypeId === eventTypeId);
  // An unknown id throws instead of returning nothing, so callers can use the rules without a
  // check.
  if (!rules) throw new Error(`No rules for event type ${eventTypeId}`);
  return rules;
}
