/**
 * Renders nothing, as the component returns null whenever it is drawn.
 */
export const NavDebugScreen = () => null;
