import { type ComponentType, type JSXElementConstructor, useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { OfflineAlert } from '@/components/brand/states/OfflineAlert';
import { isIn } from '@/navigation/routes';
import { screens_with_config_checker } from '@/navigation/setup/navIcons';
import { ConfigChecker } from '@/runtime/remoteConfig/ConfigChecker';
import type { ExtraOptions } from '@/shell/screens/types';
import { getTranslationsToken, subscriber } from '@/store/translationsToken';
import { AuthBoundary } from './AuthBoundary';
import { CrashBoundary } from './CrashBoundary';
import { ScreenExtras } from './ScreenExtras';
import { StoreGate } from './StoreGate';

export type WrapperOptions = {
  /** The store alone, for widgets and overlays. */
  bare?: boolean;
  /** Adds a gesture root to the bare form. */
  gestureRoot?: boolean;
  extraOptions?: ExtraOptions;
};

type ScreenProps = { componentId: string; componentName?: string; keyId?: number; noShadow?: boolean };
type Props = ScreenProps & { ExtraHeader?: ComponentType; ExtraFooter?: ComponentType };

const onNewTexts = (listener: () => void) => subscriber.add(listener).remove;

function bareForm(Component: ComponentType<ScreenProps>, gestureRoot: boolean) {
  return function Bare({ ExtraHeader, ExtraFooter, ...props }: Props) {
    const content = (
      <StoreGate>
        {ExtraHeader && <ExtraHeader />}
        <Component key={`k${props.keyId}`} {...props} />
        {ExtraFooter && <ExtraFooter />}
      </StoreGate>
    );
    return gestureRoot ? (
      <GestureHandlerRootView style={styles.touchThrough}>{content}</GestureHandlerRootView>
    ) : (
      content
    );
  };
}

function fullForm(Screen: ComponentType<ScreenProps>, extras: ExtraOptions) {
  return function Wrapped({ ExtraHeader, ExtraFooter, ...props }: Props) {
    const { componentId, componentName, keyId } = props;
    // New texts build a tab's first screen anew. Any other is only drawn again: it may hold a form or a payment.
    const textsToken = useSyncExternalStore(onNewTexts, getTranslationsToken);
    const isTabRoot = componentId === `tab.${componentName}`;
    const guarded = (
      <AuthBoundary route={componentName} componentId={componentId}>
        <ScreenExtras {...extras} noShadow={extras.noShadow || props.noShadow}>
          <Screen key={`k${keyId}${isTabRoot ? textsToken : ''}`} {...props} />
        </ScreenExtras>
        {ExtraFooter && <ExtraFooter />}
      </AuthBoundary>
    );

    return (
      <GestureHandlerRootView style={styles.fill}>
        <StoreGate>
          {ExtraHeader && <ExtraHeader />}
          <CrashBoundary>
            <OfflineAlert>
              {isIn(screens_with_config_checker, componentName) ? (
                <ConfigChecker loading keyId={keyId}>
                  {guarded}
                </ConfigChecker>
              ) : (
                guarded
              )}
            </OfflineAlert>
          </CrashBoundary>
        </StoreGate>
      </GestureHandlerRootView>
    );
  };
}

/** Gives a component that the navigator shows by name the app-wide layers. A new `keyId` mounts it afresh. */
export function withStoreProvider(
  component: JSXElementConstructor<never>,
  { bare = false, gestureRoot = false, extraOptions = {} }: WrapperOptions = {},
) {
  // Which props a name takes is the contract of the route types; here they only pass through.
  const Component = component as ComponentType<ScreenProps>;
  return bare ? bareForm(Component, gestureRoot) : fullForm(Component, extraOptions);
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  touchThrough: { flex: 1, pointerEvents: 'box-none' },
});
