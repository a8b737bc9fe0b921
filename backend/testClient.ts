import { request } from 'node:http';

type Question = { method?: string; headers?: Record<string, string>; body?: string | Uint8Array };

/** Node's own fetch is out of reach under Jest, where React Native's takes its place. */
export const fetchOverHttp = (address: string, { body, ...options }: Question = {}) =>
  new Promise<Response>((resolve, reject) => {
    const asked = request(address, { ...options, agent: false }, async (answer) => {
      try {
        const chunks: Uint8Array[] = [];
        for await (const chunk of answer) chunks.push(chunk);
        const headers = Object.entries(answer.headers).map(([name, value]) => [name, `${value}`]);
        resolve(
          new Response(chunks.length > 0 ? Buffer.concat(chunks) : null, {
            status: answer.statusCode,
            headers: Object.fromEntries(headers),
          }),
        );
      } catch (error) {
        reject(error);
      }
    });
    asked.on('error', reject).end(body);
  });

/** Asks the back-end as the app does, and gives the status beside the answer. */
export const clientFor = (address: string) => {
  const ask = async (method: string, path: string, body?: unknown, token?: string) => {
    const response = await fetchOverHttp(address + path, {
      method,
      headers: {
        'content-type': 'application/json',
        ...(token && { authorization: `Bearer ${token}` }),
      },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    const text = await response.text();
    return { status: response.status, body: text ? JSON.parse(text) : undefined };
  };
  return {
    ask,
    signIn: async (person: string): Promise<string> =>
      (await ask('POST', '/dev/sign-in', { person })).body.idToken,
  };
};
