/*
 * Keeps a React Navigation stack and the app's list of cards in step. Downwards, a layout effect
 * resets the routes when the card keys change; upwards, a route that vanished from the stack is
 * reported through `onDismiss`. Both sides compare with `shownKeys` and update it, so that a
 * change made by one is not echoed by the other. Content does not travel in the routes:
 * `CardScreen` finds it in `CardsContext` by key.
 */
import {
  BaseNavigationContainer,
  CommonActions,
  DefaultTheme,
  LinkingContext,
  NavigationIndependentTree,
  useNavigationContainerRef,
  usePreventRemove,
} from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
  type NativeStackScreenProps,
} from '@react-navigation/native-stack';
import { isEqual } from 'es-toolkit';
import { createContext, use, useLayoutEffect, useRef, useState } from 'react';
import type { Card, CardStackProps } from '@/platform/navigator/types';

type Routes = { card: Pick<Card, 'presentation'> };

const Stack = createNativeStackNavigator<Routes>();
const CardsContext = createContext<CardStackProps>({ cards: [], onDismiss: () => {} });

const ROUTE = 'card';
const NO_LINKING = { options: undefined };

const PRESENTATIONS: Record<Card['presentation'], NativeStackNavigationOptions> = {
  push: { presentation: 'card' },
  fullScreen: { presentation: 'fullScreenModal', animation: 'slide_from_bottom' },
  pageSheet: { presentation: 'modal', animation: 'slide_from_bottom' },
};

/**
 * The card's key is the route's key, which lets a card that stays keep its mounted screen through
 * a reset.
 */
const routesOf = (cards: Card[]) =>
  cards.map(({ key, presentation }) => ({ key, name: ROUTE, params: { presentation } }));

function CardScreen({ route, navigation }: NativeStackScreenProps<Routes>) {
  const { cards, onDismiss } = use(CardsContext);
  const card = cards.find(({ key }) => key === route.key);

  // A closed card is here for one more render, until its route is gone; it must not go blank meanwhile.
  const [last, setLast] = useState(card);
  // Setting state while rendering makes React render again at once; the comparison ends that after
  // one round.
  if (card && card !== last) setLast(card);

  // A locked sheet holds back the app's own reset too. That action is dispatched again and then
  // passes, since React Navigation does not stop the same action twice; anything else is only
  // reported.
  usePreventRemove(card?.presentation === 'pageSheet' && !card.dismissible, ({ data }) => {
    if (data.action.type === 'RESET') navigation.dispatch(data.action);
    else onDismiss(route.key);
  });

  return last?.content;
}

/**
 * A native stack that follows `cards`. Each one is a tree of its own without linking or a back
 * handler: the navigator decides what is open, and only a swipe travels the other way.
 */
export function CardStack(props: CardStackProps) {
  const { cards, onDismiss } = props;
  const container = useNavigationContainerRef<Routes>();
  const [initialState] = useState(() => ({ routes: routesOf(cards) }));
  const shownKeys = useRef(cards.map(({ key }) => key));

  useLayoutEffect(() => {
    const keys = cards.map(({ key }) => key);
    // New content under the same keys reaches the screens through the context. After a swipe the
    // keys already agree, so the app's answer causes no reset.
    if (isEqual(keys, shownKeys.current)) return;
    // Must come before the dispatch, whose state change runs `reportSwipes`. Going from a, b, c to
    // a, c, the old keys would make `b` look swiped.
    shownKeys.current = keys;
    container.dispatch(CommonActions.reset({ index: keys.length - 1, routes: routesOf(cards) }));
  }, [cards, container]);

  function reportSwipes() {
    const keys = container.getRootState()?.routes.map(({ key }) => key) ?? shownKeys.current;
    const swiped = shownKeys.current.filter((key) => !keys.includes(key));
    shownKeys.current = keys;
    // Topmost first: if only `a` is left of a, b, c, then `c` is reported before `b`.
    for (const key of swiped.reverse()) onDismiss(key);
  }

  return (
    <CardsContext value={props}>
      <NavigationIndependentTree>
        <LinkingContext value={NO_LINKING}>
          <BaseNavigationContainer
            ref={container}
            theme={DefaultTheme}
            initialState={initialState}
            onStateChange={reportSwipes}
          >
            <Stack.Navigator>
              <Stack.Screen
                name={ROUTE}
                component={CardScreen}
                options={({ route }) => ({ headerShown: false, ...PRESENTATIONS[route.params.presentation] })}
              />
            </Stack.Navigator>
          </BaseNavigationContainer>
        </LinkingContext>
      </NavigationIndependentTree>
    </CardsContext>
  );
}
