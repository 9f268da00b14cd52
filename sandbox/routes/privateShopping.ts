/*
 * Offers the free hours of a salon and books them. Each device gets its own calendar on first use,
 * the days route shows it, and a booking removes the hour from that same calendar, so the next
 * reading no longer offers it. A scenario can replace the calendar.
 */
import { defineArea } from '@sandbox/core/area';
import { type Device, deviceState } from '@sandbox/core/device';
import dayjs from 'dayjs';
import { range } from 'es-toolkit';

type Days = Record<string, string[]>;

const HOURS = ['11:00', '12:30', '14:00', '15:30', '17:00', '18:30'];
const DAYS_AHEAD = 60;
const SUNDAY = 0;

/** The salon is closed on Sundays. Other guests have taken some hours of most days, and all of every ninth. */
function comingDays(): Days {
  // The range runs from 1 to 60, so today is not offered.
  const open = range(1, DAYS_AHEAD + 1)
    .map((ahead) => dayjs().add(ahead, 'day'))
    .filter((day) => day.day() !== SUNDAY);
  // On the 4th, places 0 and 4 give sums divisible by 4, so 11:00 and 17:00 are taken. The 9th,
  // 18th and 27th have no free hour.
  const freeHours = (date: number) =>
    date % 9 === 0 ? [] : HOURS.filter((_hour, place) => (date + place) % 4 !== 0);
  return Object.fromEntries(open.map((day) => [day.format('YYYY-MM-DD'), freeHours(day.date())]));
}

const salon = deviceState(() => ({ dates: comingDays(), bookings: 0 }));

export const privateShopping = defineArea({
  routes: {
    'privateShoppingDays:get': ({ device }) => ({ dates: salon(device).dates }),

    'privateShoppingForm:post': ({ device, input, refuse }) => {
      const guest = {
        name: `${input.text('firstName')} ${input.text('lastName')}`,
        email: input.email('email'),
      };
      const [date, time] = [input.text('appointmentDate'), input.text('appointmentTime')];
      // hasOwn keeps a typed date such as "constructor" from reaching an inherited property. The
      // array found is the stored one, which the splice below relies on.
      const hours = Object.hasOwn(salon(device).dates, date) ? (salon(device).dates[date] ?? []) : [];
      // refuse has to end the call: with a missing hour indexOf gives -1, and splice would remove
      // the last free hour instead.
      if (!hours.includes(time))
        refuse(
          'This time has just been taken. Please choose another.',
          'Ten termin jest już zajęty. Wybierz inny.',
        );
      hours.splice(hours.indexOf(time), 1);
      return { appointment: { id: ++salon(device).bookings, date, time, ...guest } };
    },
  },

  scenarios: {
    appointmentDays(device: Device, dates: Days) {
      salon(device).dates = dates;
    },
  },
});
