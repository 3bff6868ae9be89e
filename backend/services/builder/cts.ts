import * as v from 'valibot';
import { HostType } from '#/config/environment/hostTypes';
import type { Choice } from '#/services/betBuilder/choiceDocuments';
import { readInput, Refusal } from '../../refusal.ts';
import type { Market, Runner, World } from '../../world/worldTypes.ts';
import { requireRegion, service } from '../service.ts';
import { findOpenMarkets } from '../wire/markets.ts';
import { partOf, statusOf, toChoice } from './choices.ts';

const template = v.object({
  /** The choice at its main line. */
  choiceTemplateId: v.string(),
  sportexEventId: v.union([v.number(), v.string()]),
  selectedOptions: v.optional(v.object({ lines: v.optional(v.object({ value: v.number() })) })),
});
type Template = v.InferOutput<typeof template>;

/** The same bet at all lines that the event offers, the lowest first. */
function listLines(world: World, market: Market, { claim, side }: Runner) {
  const quantity = JSON.stringify(claim?.quantity);
  const markets = findOpenMarkets(world, world.events.get(market.eventId)?.marketIds ?? []);
  return markets
    .flatMap((other) => other.runners.map((runner) => ({ market: other, runner })))
    .filter(({ runner }) => runner.side === side && JSON.stringify(runner.claim?.quantity) === quantity)
    .toSorted((a, b) => a.runner.handicap - b.runner.handicap);
}

function createChoice(world: World, { choiceTemplateId, selectedOptions }: Template): Choice {
  const { marketId, selectionId } = partOf(choiceTemplateId);
  const market = world.markets.get(marketId);
  const runner = market?.runners.find((candidate) => candidate.selectionId === selectionId);
  if (!market || !runner) throw new Refusal(404, 'There is no such choice.');
  if (runner.handicap === 0) return { ...toChoice(world, market, runner), choiceTemplateId };

  const lines = listLines(world, market, runner);
  const asked = selectedOptions?.lines?.value;
  const found = lines.find((line) => line.runner.handicap === asked) ?? { market, runner };
  const values = lines.map((line) => line.runner.handicap);
  const gaps = values.slice(1).map((value, index) => value - (values[index] ?? value));
  return {
    ...toChoice(world, found.market, found.runner),
    choiceTemplateId,
    selectedOptions: {
      lines: {
        value: found.runner.handicap,
        min: values[0],
        max: values.at(-1),
        increment: Math.min(...gaps.filter((gap) => gap > 0), 1),
      },
    },
  };
}

const toList = (value: string | readonly string[] = []) => (typeof value === 'string' ? [value] : value);

const playChoices = (role: typeof HostType.CTS | typeof HostType.OBP_MOCKS) =>
  service(role, {
    'POST /choices/batch': (call) => {
      requireRegion(call);
      return readInput(v.array(template), call.body).map((entry) => ({ response: createChoice(call.world, entry) }));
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
