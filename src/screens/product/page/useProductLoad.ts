import { useEffect, useEffectEvent, useState } from 'react';
import type { FullProduct } from '@/api/records/productPage';
import type { ProductReference } from '@/navigation/params/product';
import { exponeaEvents } from '@/push/marketing/exponeaEvents';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsOnline } from '@/store/main/selectors';
import type { Id } from '@/utils/data/ids';
import { useTimeout } from '@/utils/react/hooks';
import { fetchProduct } from './fetchProduct';

const RETRY_DELAY = 1000;

/** A new `number` is a new load, which voids the answer to the one before. */
type Request = { number: number; record: ProductReference; reportsView?: boolean };

export function useProductLoad(prod: ProductReference) {
  const dispatch = useAppDispatch();
  const online = useAppSelector(selectIsOnline);
  const [request, setRequest] = useState<Request>({ number: 0, record: prod, reportsView: true });
  const [answer, setAnswer] = useState<{ to: Request; product?: FullProduct; failure?: unknown }>();
  const [retrying, setRetrying] = useState(false);
  const isAnswered = answer?.to === request;
  const failed = isAnswered && !answer.product;

  function load(record: ProductReference, reportsView = false) {
    setRetrying(false);
    setRequest(({ number }) => ({ number: number + 1, record, reportsView }));
  }

  useEffect(() => {
    let isCurrent = true;
    dispatch(fetchProduct(request.record))
      .then(
        (product) => ({ product }),
        (failure: unknown) => ({ product: undefined, failure }),
      )
      .then((outcome) => {
        if (!isCurrent) return;
        setAnswer({ to: request, ...outcome });
        if (request.reportsView) exponeaEvents.productView(outcome.product ?? request.record);
      });
    return () => {
      isCurrent = false;
    };
  }, [dispatch, request]);

  const reloadIfFailed = useEffectEvent(() => failed && load(prod));
  useEffect(() => {
    if (online) reloadIfFailed();
  }, [online]);
  useTimeout(retrying, RETRY_DELAY, () => failed && load(prod));

  return {
    loadNumber: request.number,
    record: request.record,
    product: isAnswered ? answer.product : undefined,
    failed,
    failure: answer?.failure,
    online,
    retrying,
    retry: () => setRetrying(true),
    showColor: (towar_id: Id) => load({ towar_id }, true),
    showSize: (towar_id: Id) => load({ towar_id }),
  };
}
