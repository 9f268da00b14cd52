import { pushBounded } from '@/utils/log/buffer';
import { redact } from '@/utils/secrets/redact';

/** Every provider's events, for the developer panel. */
export const fcm_temp_logs: unknown[] = [];

export const tracePush = (entry: object) => void pushBounded(fcm_temp_logs, redact(entry));
