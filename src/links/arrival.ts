type Arrival = { link?: string };

let arrival: Arrival | undefined;

/** Notes that a link or a push opens something, which a restart of the app would take away. */
export function noteArrival(link = arrival?.link) {
  arrival = { link };
}

/** For when the app is left. */
export function forgetArrival() {
  arrival = undefined;
}

/** What the shopper has come by since the app was last left. */
export const getArrival = () => arrival;
