/*
 * Adapts a payment library linked into the app to one promise-based interface. The module is
 * looked up at each call. Without it, `isLinked` and `canMakeApplePayPayments` answer false, and
 * the other calls throw or reject.
 */
import { NativeModules } from 'react-native';
import { os } from '@/platform/os/os';
import type { P24ApplePayRequest, P24Result, Przelewy24Module } from './types';

type Start = 'startTrnRequest' | 'startTrnDirect' | 'startExpress';
type Completion = (isSuccess: boolean, isCanceled: boolean, errorCode?: string) => void;

/**
 * Each start has two native forms: `startExpress` returns a promise, while
 * `startExpressWithParams` takes a completion function.
 */
type NativeP24 = Record<Start, (params: object) => Promise<P24Result>> &
  Record<`${Start}WithParams`, (params: object, complete: Completion) => void> &
  Pick<
    Przelewy24Module,
    | 'setCertificatePinningEnabled'
    | 'canMakeApplePayPayments'
    | 'finishApplePay'
    | 'dismissApplePay'
    | 'clear'
  > & {
    startApplePay(
      request: P24ApplePayRequest,
      complete: Completion,
      onPaymentData: (data: string) => void,
    ): void;
  };

/** The provider publishes no package: a build that wants it links its library under this name. */
const linked = (): NativeP24 | undefined => NativeModules.Przelewy24Payment;

function native() {
  const module = linked();
  if (!module) throw new Error('The Przelewy24 module is not linked');
  return module;
}

/**
 * Failure and cancelling resolve too, told apart by the flags. The promise rejects only when `run`
 * itself throws, as it does when the module is not linked.
 */
const completed = (run: (complete: Completion) => void) =>
  new Promise<P24Result>((resolve) =>
    run((isSuccess, isCanceled, errorCode) => resolve({ isSuccess, isCanceled, errorCode })),
  );

/** Android answers with a record, iOS through a completion function. */
const starter = (name: Start) => async (params: object) =>
  os.isIOS
    ? completed((complete) => native()[`${name}WithParams`](params, complete))
    : native()[name](params);

export const Przelewy24Payment: Przelewy24Module = {
  isLinked: () => Boolean(linked()),
  setCertificatePinningEnabled: (enabled) => native().setCertificatePinningEnabled(enabled),
  startTrnRequest: starter('startTrnRequest'),
  startTrnDirect: starter('startTrnDirect'),
  startExpress: starter('startExpress'),
  // The optional call lets an iPhone build without the library answer false, where `native()`
  // would throw.
  canMakeApplePayPayments: async () => os.isIOS && Boolean(await linked()?.canMakeApplePayPayments()),
  // Only `complete` settles the promise; `onPaymentData` is a separate callback.
  startApplePay: (request, onPaymentData) =>
    completed((complete) => native().startApplePay(request, complete, onPaymentData)),
  finishApplePay: async (token) => native().finishApplePay(token),
  dismissApplePay: (onDismissed) => native().dismissApplePay(onDismissed),
  clear: async () => native().clear(),
};
