import { fetchOverHttp } from '../../backend/testClient';
import { backendPort } from '../../settings/settings';
import type { Outside } from './native/outside';

const builtFor = `http://localhost:${backendPort()}`;

/** The phone's connection: what the app asks at the address it was built for reaches `backend`. */
export const createNetwork = (backend: string, complain: (problem: string) => void) => {
  let underWay = 0;
  let isCut = false;

  const ask: Outside['ask'] = async ({ url, method, headers, body }, onAnswer, onFailure) => {
    if (isCut) return;
    if (!url.startsWith(builtFor)) {
      complain(`The app asks outside the development back-end: ${url}`);
      return onFailure('Unable to resolve host');
    }
    underWay += 1;
    try {
      const response = await fetchOverHttp(url.replace(builtFor, backend), {
        method,
        // The back-end names itself in some answers by the address it was asked at.
        headers: { ...Object.fromEntries(headers), host: new URL(builtFor).host },
        body: body && Uint8Array.from(body),
      });
      const bytes = new Uint8Array(await response.arrayBuffer());
      if (response.status === 404 && Buffer.from(bytes).includes(`Cannot ${method} /`))
        complain(`No service answers ${method} ${url}`);
      const answer = { url, status: response.status, headers: [...response.headers], bytes };
      if (!isCut) onAnswer(answer);
    } catch (error) {
      if (!isCut) onFailure(String(error));
    } finally {
      underWay -= 1;
    }
  };

  return {
    ask,
    isBusy: () => underWay > 0,
    /** Nothing is answered from here on, not even with a failure. */
    cut: () => {
      isCut = true;
    },
  };
};
