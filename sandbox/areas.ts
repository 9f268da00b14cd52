import { configuration } from './routes/configuration';
import { countries } from './routes/countries';
import { handshake } from './routes/handshake';
import { login } from './routes/login';
import { notifications } from './routes/notifications';

/** Everything that the sandbox answers. */
export const areas = [configuration, countries, handshake, login, notifications] as const;

type AllOf<List> = List extends readonly [{ scenarios?: infer First }, ...infer Rest]
  ? First & AllOf<Rest>
  : unknown;

export type Scenarios = AllOf<typeof areas>;
