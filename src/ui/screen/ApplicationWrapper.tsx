/*
 * Puts children into the app's outer box and a `ScreenView`, either full or with the reversed
 * padding.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { css } from '@/styles/css';
import { ScreenView } from './ScreenView';

type Props = {
  full?: boolean;
  noTop?: boolean;
  appWrapperStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Holds a screen that does not come from the route table. */
export function ApplicationWrapper({ full, noTop, appWrapperStyle, children }: Props) {
  // `full` is left out when it is not set: passed on as false, it would still add the error
  // boundary.
  return (
    <View style={[css.app, noTop && css.app_notop, appWrapperStyle]}>
      <ScreenView {...(full ? { full } : { style: css.reverse_pad })}>{children}</ScreenView>
    </View>
  );
}

/**
 * The caller's props come last, so `full={false}` still wins.
 */
export function AppWrapper(props: Props) {
  return <ApplicationWrapper full {...props} />;
}
