import type { ComponentType } from 'react';
import type { AppParts } from '#/app/appParts';
import { getAppPart } from './appPart';

type PropsOf<Name extends keyof AppParts> =
  NonNullable<AppParts[Name]> extends ComponentType<infer Props> ? Props & object : never;

/** The place of a component that a room above hands in; empty as long as there is none. */
export function placeFor<Name extends keyof AppParts>(name: Name) {
  return function Place(props: PropsOf<Name>) {
    const Content = getAppPart(name) as ComponentType<PropsOf<Name>> | null | undefined;
    return Content ? <Content {...props} /> : null;
  };
}
