/*
 * Answers GraphQL requests against a schema built from type definitions: queries through an HTTP
 * endpoint, subscriptions as functions that the caller runs whenever markets have changed. Both
 * ways first parse and validate the document, so a malformed one ends as a 400 refusal before
 * anything is resolved. A query then runs once with the resolvers as root value. A subscription
 * has its field and arguments worked out once, when it is made, and the document is executed anew
 * for each value that its resolver returns.
 */
import {
  buildSchema,
  type DocumentNode,
  execute,
  getArgumentValues,
  getOperationAST,
  getVariableValues,
  type GraphQLSchema,
  Kind,
  parse,
  validate,
} from 'graphql';
import * as v from 'valibot';
import { readInput, Refusal } from '../refusal.ts';
import type { BackendRole } from '../roles.ts';
import type { World } from '../world/worldTypes.ts';
import { type Service, service } from './service.ts';

/** Arguments arrive in the form that the type definitions give them. */
export interface GraphqlResolvers {
  /**
   * The default resolver of graphql calls a function on the root value with the arguments and the
   * context value, which is how the world becomes the second parameter.
   */
  queries: Record<string, (args: never, world: World) => unknown>;
  /** Asked whenever markets have changed: each value of the list is one message to the subscriber. */
  subscriptions: Record<string, (args: never, world: World, changedMarketIds: readonly string[]) => unknown[]>;
}

export const graphqlRequest = v.object({
  query: v.string(),
  operationName: v.optional(v.string()),
  variables: v.optional(v.record(v.string(), v.unknown())),
});
export type GraphqlRequest = v.InferOutput<typeof graphqlRequest>;

/** Gives the messages that a change brings. */
export type Subscription = (world: World, changedMarketIds: readonly string[]) => unknown[];

export interface GraphqlService extends Service {
  /** Throws what is wrong with the request. */
  subscribe(request: GraphqlRequest): Subscription;
}

/** "POST /graphql" for queries, and subscriptions for the websocket at "/graphql/realtime". */
export function graphqlService(
  role: BackendRole,
  typeDefinitions: string,
  { queries, subscriptions }: GraphqlResolvers,
): GraphqlService {
  const schema = buildSchema(typeDefinitions);
  return {
    ...service(role, {
      'POST /graphql': (call) => {
        // Comes before the body is read, so a request without a key gets a 401 even if its body is
        // malformed too.
        requireKey(call.headers);
        const { query, operationName, variables } = readInput(graphqlRequest, call.body);
        const document = parseFor(schema, query);
        return execute({
          schema,
          document,
          operationName,
          variableValues: variables,
          rootValue: queries,
          contextValue: call.world,
        });
      },
    }),

    subscribe({ query, operationName, variables = {} }) {
      const document = parseFor(schema, query);
      const { name, args } = findRootField(schema, document, operationName, variables);
      const resolve = subscriptions[name];
      if (!resolve) throw new Refusal(400, `Nothing answers the subscription ${name}.`);
      // Whatever can be refused has been refused by now. The root value is keyed by the field's
      // own name, not by an alias, because that is the name the default resolver looks up.
      return (world, changedMarketIds) =>
        resolve(args as never, world, changedMarketIds).map((value) =>
          execute({ schema, document, operationName, variableValues: variables, rootValue: { [name]: value } }),
        );
    },
  };
}

/** The key itself is the build's business: any will do. */
export function requireKey(headers: Readonly<Record<string, unknown>>) {
  // A header with an empty value counts as missing.
  const names = Object.keys(headers).filter((name) => headers[name]);
  if (!names.some((name) => /^(authorization|x-api-key)$/i.test(name))) throw new Refusal(401, 'The key is missing.');
}

function parseFor(schema: GraphQLSchema, query: string): DocumentNode {
  try {
    const document = parse(query);
    const [error] = validate(schema, document);
    // Caught just below, so that a validation error gets the same 400 as a syntax error from
    // parse. Only the first error is told.
    if (error) throw error;
    return document;
  } catch (error) {
    throw new Refusal(400, String(error));
  }
}

function findRootField(
  schema: GraphQLSchema,
  document: DocumentNode,
  operationName: string | undefined,
  variables: Record<string, unknown>,
) {
  // Without an operation name this finds an operation only if the document holds exactly one.
  const operation = getOperationAST(document, operationName);
  const field = operation?.selectionSet.selections[0];
  const name = field?.kind === Kind.FIELD ? field.name.value : '';
  const definition = schema.getSubscriptionType()?.getFields()[name];
  // A fragment as the first selection is refused as well: only a plain field has a name and
  // arguments to read.
  if (!operation || field?.kind !== Kind.FIELD || !definition) throw new Refusal(400, 'This is no subscription.');
  // Variables have to be coerced before the arguments, which may refer to them and need their
  // defaults filled in.
  const { coerced, errors } = getVariableValues(schema, operation.variableDefinitions ?? [], variables);
  if (errors) throw new Refusal(400, errors.map(({ message }) => message).join('; '));
  return { name, args: getArgumentValues(definition, field, coerced) };
}
