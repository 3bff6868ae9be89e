import type { ComponentType } from 'react';
import type { AppParts } from '#/app/appParts';
import { getAppPart } from './appPart';

/** The parts that can be drawn. */
type ComponentName = {
  [Name in keyof AppParts]: AppParts[Name] extends ComponentType<infer _Props> ? Name : never;
}[keyof AppParts];
type PropsOf<Name extends ComponentName> = AppParts[Name] extends ComponentType<infer Props> ? Props & object : never;

/** The place of a component that a room above hands in. */
export function placeFor<Name extends ComponentName>(name: Name) {
  return function Place(props: PropsOf<Name>) {
    const Content = getAppPart(name) as ComponentType<PropsOf<Name>> | undefined;
    return Content ? <Content {...props} /> : null;
  };
}
