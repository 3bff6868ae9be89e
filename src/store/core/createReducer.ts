import type { UnknownAction } from '@reduxjs/toolkit';

type Mapper<Value> = (value: Value | undefined, payload: never) => Value;
type Handler<Value> = readonly [actionType: string, mapper?: Mapper<Value>];

/** A reducer of one value. A handler without a mapper stores the action's payload. */
export function createReducer<Value>(...handlers: Handler<Value>[]) {
  const mappers = new Map(handlers.map(([type, mapper]) => [type, mapper]));
  return (initialState?: Value) =>
    (value: Value | undefined = initialState, { type, payload }: UnknownAction): Value => {
      if (!mappers.has(type)) return value as Value;
      const mapper = mappers.get(type);
      return mapper ? mapper(value, payload as never) : (payload as Value);
    };
}
