import type { FavsTarget } from '@/api/endpoints/cart';
import type { ParamsOf } from '@/api/endpoints/table';
import type { CartAnswer, FavsAnswer } from '@/api/records/cart';
import type { FavsFilters } from '@/api/records/filters';
import type { Outcome, Rethrowing } from '@/store/call/outcome';
import type { AppThunk } from '@/store/thunk';
import type { Id } from '@/utils/data/ids';

/** What the operations of each list take and give. */
export type Shapes = {
  cart: {
    added: Id | { towar_id: Id; count?: number }[];
    removed: { towar_id: Id; id?: Id };
    replacement: Id;
    query: ParamsOf<'cart:get'>;
    answer: Pick<CartAnswer, 'items' | 'tm'>;
  };
  favs: {
    added: FavsTarget;
    /** `id` is the group id. */
    removed: { id: Id; towar_id?: Id };
    replacement: ParamsOf<'favProduct:put:id'>['towar_id'];
    query: FavsFilters;
    answer: Pick<FavsAnswer, 'items' | 'tm' | 'count'>;
  };
};

export type ListName = keyof Shapes;

export type List<Name = ListName> = { name: Name; is_psr: boolean };

export type ListErrorCallback = (error: string) => unknown;

/** True (or `throws`) makes a failure reject with the readable text; otherwise it is shown as a toast. */
export type PassOn = boolean | Rethrowing | undefined;

export type ListChange<Name extends ListName, Flag> = AppThunk<Outcome<Shapes[Name]['answer'], Flag>>;
