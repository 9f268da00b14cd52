const DEVICE_ID = /^[\w-]{1,64}$/;

/** One installation of the app, and with it a private copy of the whole shop. */
export class Device {
  countryId?: string;
  private newestToken = 0;
  private oldestValidToken = 0;

  constructor(readonly id: string) {}

  /** A token names its device, so one stored by the app still works after the sandbox restarts. */
  issueToken() {
    return `${this.id}.${++this.newestToken}`;
  }

  accepts(token: string) {
    const [id, serial] = token.split('.');
    if (id !== this.id || !(Number(serial) >= this.oldestValidToken)) return false;
    this.newestToken = Math.max(this.newestToken, Number(serial));
    return true;
  }

  expireTokens() {
    this.oldestValidToken = this.newestToken + 1;
  }
}

export class Devices {
  private readonly known = new Map<string, Device>();

  /** Creates the device at its first mention. */
  get(id: string) {
    const device = this.known.get(id) ?? new Device(id);
    this.known.set(id, device);
    return device;
  }

  /** The device of the first candidate that is a well-formed id. */
  find(...candidates: (string | undefined)[]) {
    const id = candidates.find((candidate) => candidate !== undefined && DEVICE_ID.test(candidate));
    return id === undefined ? undefined : this.get(id);
  }
}

/** Declares a slice of state that is made for each owner when it is first read. */
export function stateOf<Owner extends object, State>(create: (owner: Owner) => State) {
  const states = new WeakMap<Owner, State>();
  return (owner: Owner): State => {
    const state = states.get(owner) ?? create(owner);
    states.set(owner, state);
    return state;
  };
}

export const deviceState = <State>(create: (device: Device) => State) => stateOf(create);
