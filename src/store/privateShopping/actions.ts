/*
 * Builds the requests for the available days and for booking an appointment. Neither names `keys`
 * or a payload transformer, so the form of the payload is left entirely to `standardCall`.
 */
import type { Appointment } from '@/api/endpoints/programmes';
import { PRIVATE_SHOPPING } from '@/store/actionTypes';
import type { OnError } from '@/store/call/outcome';
import { standardCall } from '@/store/call/standardCall';

export const privateShoppingActions = {
  getAvailableDays: <E extends OnError>(on_error?: E) =>
    standardCall({
      endpoint: 'privateShoppingDays:get',
      type: PRIVATE_SHOPPING.GET_AVAILABLE_DAYS,
      on_error,
    }),

  makeAppointment: <E extends OnError>(params: Appointment, on_error?: E) =>
    standardCall({
      endpoint: 'privateShoppingForm:post',
      params,
      type: PRIVATE_SHOPPING.MAKE_APPOINTMENT,
      on_error,
    }),
};
