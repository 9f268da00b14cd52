/*
 * Keeps the table of declared stack screens and the navigation object that their components
 * receive. Registration writes entries under keyOf(name); navigate looks them up by the same key
 * and passes the entry's navId on to NavigationService, which does the actual moving.
 */
import type { ComponentType, ReactNode } from 'react';
import { NavigationService } from '@/navigation/NavigationService';
import { token } from '@/utils/secrets/tokens';

export type Params = Record<string, unknown>;

export type Navigation = {
  navigate(name: string, params?: Params): void;
  push(name: string, params?: Params): void;
  pop(): unknown;
  popToTop(): unknown;
  goBack(): unknown;
};

export type StackScreenProps = { navigation: Navigation; route?: { params?: Params } };

type HeaderElement = (props: { navigation: Navigation }) => ReactNode;
type StackOptions = { title?: string; headerLeft?: HeaderElement; headerRight?: HeaderElement };

export type ScreenDeclaration = {
  name: string;
  component: ComponentType<StackScreenProps>;
  options?: (props: object) => StackOptions;
};

export type ScreenEntry = {
  id: string;
  title: string;
  /** The route under which the screen is registered. */
  navId: string;
  Component: ScreenDeclaration['component'];
  options?: ScreenDeclaration['options'];
  header?: { left: ReactNode; right: ReactNode };
};

/** Shared by all navigators; a later screen of the same name replaces the earlier one. */
export const screenTable = new Map<string, ScreenEntry>();

export const keyOf = (name: string) => token(name, 4);

export function resolvedOptions({ title, options }: Pick<ScreenEntry, 'title' | 'options'>) {
  const given = options?.({});
  // An empty title counts as none: a screen named Home whose options give '' is titled Home.
  return { ...given, title: given?.title || title };
}

function navigate(name: string, params?: Params) {
  const entry = screenTable.get(keyOf(name));
  // A name that has not been registered is ignored without an error.
  if (!entry) return;
  // The params are nested under route because StackScreen takes a route prop and hands it to the
  // component.
  NavigationService.navigateByName(
    entry.navId,
    { route: { params } },
    { title: resolvedOptions(entry).title },
  );
}

/**
 * push is the same function as navigate, so the two behave alike.
 */
export const navigation: Navigation = {
  navigate,
  push: navigate,
  pop: () => NavigationService.pop(),
  popToTop: () => NavigationService.popToTop(),
  goBack: () => NavigationService.back(),
};
