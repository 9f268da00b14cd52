import { type ComponentType, createElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { closeAfter, withHost } from './host/modalRef';
import type { ModalProps, ModalRef } from './host/types';
import { AT_BOTTOM } from './layouts';

/** What a sheet opened by `openCustomOstrelSelector` is given. */
export type SelectorComponentProps<
  Prod = unknown,
  Choice extends unknown[] = [],
  Second extends unknown[] = [],
> = {
  prod: Prod;
  /** Hands over the choice and closes the sheet. */
  onPress: (...choice: Choice) => unknown;
  /** Reports to the second handler, and the sheet stays open. */
  onPress2: (...choice: Second) => unknown;
  onDismiss: () => void;
  modalRef: ModalRef;
};

type AnySelectorProps = SelectorComponentProps<unknown, never, never>;

export type SelectorHandlers<Props extends AnySelectorProps> =
  Props['onPress'] | readonly [first: Props['onPress'], second?: Props['onPress2']];

export type CustomSelectorOptions<Props> = {
  /** Laid over the sheet's standard props. */
  props?: Partial<Props>;
  /** Hears that the sheet closes, perhaps more than once. */
  requestClose?: () => void;
  /** Changes the shown sheet in place. */
  update?: boolean;
  modalContainerStyle?: StyleProp<ViewStyle>;
  extraModalProps?: ModalProps;
};

/** Opens a component as a bottom sheet. Over a sheet of the same component, that one keeps its state. */
export function openCustomOstrelSelector<Props extends AnySelectorProps>(
  component: ComponentType<Props>,
  prod: NoInfer<Props['prod']>,
  handlers: NoInfer<SelectorHandlers<Props>>,
  options: NoInfer<CustomSelectorOptions<Props>> = {},
) {
  const [first, second] = [handlers].flat() as ((...args: unknown[]) => unknown)[];

  return withHost((host) => {
    const closeWith = (handler: () => unknown) => {
      closeAfter(host, handler);
      options.requestClose?.();
    };
    const inputs: AnySelectorProps = {
      prod,
      onPress: (...args: unknown[]) => closeWith(() => first?.(...args)),
      onPress2: (...args: unknown[]) => second?.(...args),
      onDismiss: () => closeWith(() => undefined),
      modalRef: host,
    };
    const description: ModalProps = {
      ...options.extraModalProps,
      children: createElement(component, { ...(inputs as Props), ...options.props, key: 'component' }),
      style: [AT_BOTTOM, options.modalContainerStyle],
      extras: options,
    };
    if (options.update) host.setModalProps(description);
    else host.open(description);
  });
}
