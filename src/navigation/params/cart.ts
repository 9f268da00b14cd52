/** `fromPsr` opens the pre-owned tab. A link gives it as a text. */
type WithPreOwnedTab = { fromPsr?: boolean | string };

export type CartParams = {
  cart: WithPreOwnedTab;
  favs: WithPreOwnedTab;
};
