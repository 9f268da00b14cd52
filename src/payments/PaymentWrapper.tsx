import { type ComponentType, type ReactNode, useEffect, useReducer } from 'react';
import { useAppSelector } from '@/store/hooks';
import { ComponentRenderer } from '@/ui/layout/ComponentRenderer';
import { Loading } from '@/ui/loading/Loading';
import type { Id } from '@/utils/data/ids';
import type { PaymentImage } from './table/types';

export type PaymentView = {
  readonly id: string;
  readonly payment_id: Id | undefined;
  readonly name: string;
  readonly img: PaymentImage | undefined;
};

/** What a row needs of its payment method. */
type RowOwner = {
  readonly id: string;
  addListener(kind: 'ready' | 'error', listener: () => void): () => void;
  isAvailable(): boolean;
  isReadyToDisplay(): boolean;
  toObj(): PaymentView;
};

export type PaymentRowProps<Built> = {
  Component?: ComponentType<Built>;
  /** How each prop of the component is read from the method. */
  props?: { [Name in keyof Built]: (method: PaymentView) => Built[Name] };
  renderLoading?: ReactNode;
  debugLabel?: string;
  children?: ReactNode;
};

const PLACEHOLDER = {
  title: () => '...',
  img: () => null,
  icon: () => <Loading />,
  imageStyle: () => ({ backgroundColor: 'transparent' }),
};

/** Draws a component from a method's data, with a placeholder until its record is there. */
export function PaymentWrapper<Built extends object>({
  owner,
  props,
  ...row
}: PaymentRowProps<Built> & { owner: RowOwner }) {
  const { enabled_methods, disabled_methods } = useAppSelector((state) => state.order.payment_methods);
  const [, redraw] = useReducer((count: number) => count + 1, 0);

  useEffect(() => {
    const removers = [owner.addListener('ready', redraw), owner.addListener('error', redraw)];
    // The record may have arrived since the row was drawn.
    redraw();
    return () => {
      for (const remove of removers) remove();
    };
  }, [owner]);

  if (disabled_methods?.includes(owner.id)) return null;
  if (enabled_methods?.includes(owner.id) && !owner.isAvailable()) return null;
  const makers = props && !owner.isReadyToDisplay() ? { ...props, ...PLACEHOLDER } : props;
  return <ComponentRenderer {...row} props={makers} data={owner.toObj()} />;
}
