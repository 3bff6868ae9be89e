/*
 * Offers two routes, one that creates choices in a batch and one that tells their statuses, under
 * two host roles with the same behaviour. Both services come from one factory, so a change to a
 * handler reaches both.
 */
import * as v from 'valibot';
import { HostType } from '#/config/environment/hostTypes';
import { readInput } from '../../refusal.ts';
import { requireRegion, service } from '../service.ts';
import { statusOf } from './choices.ts';
import { choiceTemplate, createChoice } from './earlier/createChoices.ts';

/**
 * A query parameter given once arrives as a string and a repeated one as a list; a missing one
 * becomes an empty list.
 */
const toList = (value: string | readonly string[] = []) => (typeof value === 'string' ? [value] : value);

const playChoices = (role: typeof HostType.CTS | typeof HostType.OBP_MOCKS) =>
  service(role, {
    'POST /choices/batch': (call) => {
      requireRegion(call);
      // Answers keep the order of the batch. An entry that leads to no choice still gets its
      // answer, with nothing but its template id, so positions stay matched.
      return readInput(v.array(choiceTemplate), call.body).map((entry) => ({
        response: createChoice(call.world, entry),
      }));
    },
    'GET /choices/status': (call) => {
      requireRegion(call);
      const choices = toList(call.query.choice_ids).map((id) => ({
        response: { id, status: statusOf(call.world, id) },
      }));
      return { choices };
    },
  });

export const choicesService = playChoices(HostType.CTS);
export const mockedChoicesService = playChoices(HostType.OBP_MOCKS);
