import { toText } from './bytes';
import { SharedObject } from './expoClasses';
import { outside } from './outside';
import type { Answer, Question } from './outside';

export const send = (question: Question) => {
  let cancel = () => {};
  const answer = new Promise<Answer>((resolve, reject) => {
    cancel = () => reject(new Error('Fetch request has been canceled'));
    outside.ask(question, resolve, (reason) => reject(new Error(reason)));
  });
  return { answer, cancel };
};

class NativeResponse extends SharedObject {
  received = new Uint8Array();
  async arrayBuffer() {
    return this.received.buffer;
  }
  async startStreaming() {
    return this.received;
  }
  async text() {
    return toText(this.received);
  }
  cancelStreaming() {}
}

class NativeRequest extends SharedObject {
  cancel = () => {};
  constructor(private readonly response: NativeResponse) {
    super();
  }
  async start(url: string, { method, headers }: Omit<Question, 'url'>, body: Uint8Array | null) {
    const { answer, cancel } = send({ url, method, headers, body: body ?? undefined });
    this.cancel = cancel;
    const { status, headers: received, bytes, url: from } = await answer;
    Object.defineProperties(this.response, {
      url: { value: from },
      status: { value: status },
      statusText: { value: '' },
      _rawHeaders: { value: received },
      received: { value: Uint8Array.from(bytes) },
    });
  }
}

/** The native half of `fetch`. */
export const fetchModule = { NativeRequest, NativeResponse };
