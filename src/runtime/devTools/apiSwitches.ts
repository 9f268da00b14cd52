import { API_PATH } from '@/config/apiSettings';
import { app } from '@/config/app';
import { apiControl } from '@/runtime/ports';

/** Makes the app behave as if the connection had dropped, or with false as if it were back. */
export const simulateOffline = (offline = true) => apiControl.get().setOnline(!offline);

export const setApiDev = () => apiControl.get().setBaseUrl(`${app.api_base_url}/api_dev.php/api/v2`);

export const setApiProd = () => apiControl.get().setBaseUrl(app.api_base_url + API_PATH);
