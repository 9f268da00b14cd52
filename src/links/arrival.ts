type Arrival = { link?: string };

let arrival: Arrival | undefined;
/** For what has opened since the app was last left. */
const reopenings: (() => void)[] = [];

/** Notes that a link or a push opens something, which a restart of the app would take away. */
export function noteArrival(link = arrival?.link) {
  arrival = { link };
}

/** Notes how to open again what opens on the tabs, should a new window take their place. */
export function noteOpened(reopen: () => void) {
  reopenings.push(reopen);
}

/** For a new window, which has tabs of its own. */
export function reopenArrival() {
  for (const reopen of reopenings.splice(0)) reopen();
}

/** For when the app is left. */
export function forgetArrival() {
  arrival = undefined;
  reopenings.length = 0;
}

/** What the shopper has come by since the app was last left. */
export const getArrival = () => arrival;
