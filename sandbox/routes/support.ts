/*
 * Serves the translated questions and answers, and keeps the feedback that each device sends. The
 * feedback lives in per-device state, which the feedbackSent scenario reads back.
 */
import { defineArea } from '@sandbox/core/area';
import { type Device, deviceState } from '@sandbox/core/device';
import { faq } from '@sandbox/data/faq';

const messages = deviceState((): Record<string, unknown>[] => []);

/**
 * The ids come from positions: the first question of the second section gets 2 * 100 + 0 = 200.
 * Reordering the data therefore changes them.
 */
export const support = defineArea({
  routes: {
    'faq:get': ({ t }) => ({
      faq: faq.map(({ title, icon, questions }, section) => ({
        id: section + 1,
        title: t(title),
        icon,
        questions: questions.map(([question, answer], place) => ({
          id: (section + 1) * 100 + place,
          question: t(question),
          answer: t(answer),
        })),
      })),
    }),

    'sendFeedback:post': ({ device, input }) => {
      // The field read through input.text is written last, so it replaces the raw one of the same
      // name.
      messages(device).push({ ...input.raw, user_feedback: input.text('user_feedback') });
      return { result: true };
    },
  },

  scenarios: {
    feedbackSent: (device: Device) => messages(device),
  },
});
