import * as v from 'valibot';

/** Thrown where a request can't be answered: becomes the answer's status and message. */
export class Refusal extends Error {
  constructor(
    readonly statusCode: number,
    message: string,
    /** What the customer is to read, where the service says it. */
    readonly display?: { title: string; body: string },
  ) {
    super(message);
  }
}

/** "a,b" in a query. */
export const commaSeparated = v.pipe(
  v.string(),
  v.transform((text) => text.split(',').filter(Boolean)),
);

/** Outside input in the expected form; any other is refused with a word on what is wrong. */
export function readInput<Schema extends v.GenericSchema>(schema: Schema, input: unknown): v.InferOutput<Schema> {
  const result = v.safeParse(schema, input);
  if (!result.success) throw new Refusal(400, v.summarize(result.issues));
  return result.output;
}
