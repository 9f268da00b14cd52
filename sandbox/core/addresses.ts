export const API_PATH = '/api.php/api/v2';
export const CONTROL_PATH = '/__control';

/** Set by a test: it decides which device the handshake gives the app. */
export const PINNED_DEVICE_COOKIE = 'sandbox_device';
/** Set by the handshake, so that pages and web services, which get no token, know the device too. */
export const VISITOR_COOKIE = 'sandbox_visitor';

/** An address for an API answer. The app moves the shop's own addresses to the server that it runs against. */
export const shopUrl = (path: string) => `https://www.ostrel.example${path}`;
