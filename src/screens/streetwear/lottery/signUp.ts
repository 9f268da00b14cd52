/*
 * Carries a lottery sign-up from the button to the server. `signUp` sends a guest to the login
 * screen, and otherwise opens a selector for size and lotteries; the choice is turned into an
 * entry by `entryOf` and sent by `submit`, which reports the outcome in an alert.
 */
import { API_ERRORS } from '@/api/client/errors';
import type { SWCLotteryData, SWCLotteryEntry } from '@/api/wire/streetwear';
import { openAlert } from '@/components/modals/modalApi';
import { openOstrelSWClubLotteryJoiner } from '@/components/modals/productSelectors';
import type { LotteryChoice } from '@/components/modals/productSelectorTypes';
import { getTranslatedOrNot } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { toast } from '@/runtime/toast';
import { flushCache } from '@/store/call/flushCache';
import { streetwearActions } from '@/store/streetwear/actions';
import type { AppThunk } from '@/store/thunk';
import { selectIsLoggedIn } from '@/store/user/selectors';
import { throws } from '@/utils/async/callbacks';

/**
 * Size 42 with 'is_online' ticked in lottery 1 gives shoe_size 42, is_online true and
 * questionaire_id 1. Options left unticked are absent, not false.
 */
function entryOf({ size, lottery }: LotteryChoice, { id }: SWCLotteryData): SWCLotteryEntry {
  const ticked = Object.fromEntries(lottery.map((option) => [option.id, true]));
  return { shoe_size: size?.id, ...ticked, questionaire_id: id };
}

const submit =
  (entry: SWCLotteryEntry): AppThunk<void> =>
  async (dispatch) => {
    try {
      const answer = await dispatch(streetwearActions.joinLottery(entry, throws));
      // The server may disable the button of a lottery that has been entered.
      flushCache('streetwearClubEnterMulti');
      // Leaving for the top screen is the alert's callback, not a step that follows at once.
      openAlert(answer.success_title, answer.success_message ?? '', () => NavigationService.popToTop());
    } catch (failure) {
      // An empty failure falls back to the general server error.
      openAlert(undefined, getTranslatedOrNot(String(failure || API_ERRORS.serverError)));
    }
  };

/** Asks a guest to log in, and a shopper for their size and lotteries. */
export const signUp =
  (data: SWCLotteryData, reload: () => unknown): AppThunk<void> =>
  async (dispatch, getState) => {
    if (!selectIsLoggedIn(getState())) {
      NavigationService.navigate('streetwear_club_lottery_unlogged', {
        warning_html: data.notAuthWarningHtml,
        reload,
      });
      return;
    }
    // Only missing sizes stop here; an empty list still opens the selector.
    if (!data.sizes) return void toast('infos.action_failed');

    // The server may send bare sizes: 42 becomes an option with id 42 and name '42'.
    const sizes = data.sizes.map((size) =>
      typeof size === 'object' ? size : { id: size, name: String(size) },
    );
    // The keys become the entry's field names, so they must match what the server expects. A
    // lottery without a label is not offered.
    const lotteries = Object.entries({ is_online: data.isOnline, is_offline: data.isOffline }).flatMap(
      ([id, name]) => (name ? [{ id, name }] : []),
    );
    openOstrelSWClubLotteryJoiner(
      { sizes, colors: data.colors },
      (choice) => void dispatch(submit(entryOf(choice, data))),
      {
        props: {
          lotteries,
          lotteryLabel: data.lotteryLabel,
          buttonLabel: data.buttonTitle,
          showTheLast: false,
        },
      },
    );
  };
