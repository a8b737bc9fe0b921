import { backendPort } from '../../../settings/settings';
import { fetchOverHttp } from '../../../backend/testClient';

type Question = { method: string; headers: [string, string][] };
type Answer = { url: string; response: Response; bytes: ArrayBuffer };

const builtFor = `http://localhost:${backendPort()}`;

/** The phone's connection: what the app asks at the address it was built for reaches `backend`. */
export const createNetwork = (backend: string, complain: (problem: string) => void) => {
  let underWay = 0;
  let isCut = false;

  const ask = async (url: string, { method, headers }: Question, body: Uint8Array | null) => {
    if (!url.startsWith(builtFor)) {
      complain(`The app asks outside the development back-end: ${url}`);
      throw new Error('Unable to resolve host');
    }
    const response = await fetchOverHttp(url.replace(builtFor, backend), {
      method,
      headers: { ...Object.fromEntries(headers), host: new URL(builtFor).host },
      body: body ?? undefined,
    });
    const bytes = await response.arrayBuffer();
    if (response.status === 404 && Buffer.from(bytes).includes(`Cannot ${method} /`))
      complain(`No service answers ${method} ${url}`);
    return { url, response, bytes };
  };

  return {
    send: (...question: Parameters<typeof ask>) =>
      new Promise<Answer>((resolve, reject) => {
        if (isCut) return;
        underWay += 1;
        void ask(...question)
          .then(
            (answer) => isCut || resolve(answer),
            (error) => isCut || reject(error),
          )
          .finally(() => (underWay -= 1));
      }),
    isBusy: () => underWay > 0,
    /** Nothing is answered from here on, not even with a failure. */
    cut: () => {
      isCut = true;
    },
  };
};

export type Network = ReturnType<typeof createNetwork>;

/** The native half of `fetch`. */
export const fetchModule = (network: Network) => {
  class NativeResponse extends expo.SharedObject {
    received = new ArrayBuffer(0);
    async arrayBuffer() {
      return this.received;
    }
    async startStreaming() {
      return new Uint8Array(this.received);
    }
    async text() {
      return Buffer.from(this.received).toString();
    }
    cancelStreaming() {}
  }

  class NativeRequest {
    cancel = () => {};
    constructor(private readonly target: NativeResponse) {}
    async start(...question: Parameters<Network['send']>) {
      const { url, response, bytes } = await new Promise<Answer>((resolve, reject) => {
        this.cancel = () => reject(new Error('Fetch request has been canceled'));
        network.send(...question).then(resolve, reject);
      });
      Object.defineProperties(this.target, {
        url: { value: url },
        status: { value: response.status },
        _rawHeaders: { value: [...response.headers] },
        received: { value: bytes },
      });
    }
  }

  return { NativeRequest, NativeResponse };
};
