/** `fromPsr` opens the pre-owned tab. */
type WithPreOwnedTab = { fromPsr?: boolean };

export type CartParams = {
  cart: WithPreOwnedTab;
  favs: WithPreOwnedTab;
};
