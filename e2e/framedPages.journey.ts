import assert from 'node:assert/strict';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { after } from 'node:test';

import { backendPort } from '../settings/settings';
import { journey } from './app';
import { atRest } from './rest';

const blog = `http://localhost:${backendPort()}/website/blog`;
const attack = "contentWindow.postMessage({ runScript: 'document.title = 1234' }, '*')";

const elsewhere = createServer((_, response) =>
  response
    .setHeader('content-type', 'text/html')
    .end(
      `<script>heard = []; onmessage = ({ data }) => heard.push(data)</script>` +
        `<iframe src="${blog}" onload="${attack}"></iframe>`,
    ),
).listen(0);
after(() => elsewhere.close());

journey(
  'a page that works with the app neither obeys another site that frames it nor tells it anything',
  async (page) => {
    const { port } = elsewhere.address() as AddressInfo;
    await page.goto(`http://localhost:${port}`);
    const framed = page.frameLocator('iframe');
    await framed.getByText('opens here').waitFor();
    await atRest();
    assert.equal(await framed.locator('title').textContent(), 'Blog');
    assert.deepEqual(await page.evaluate('heard'), []);
  },
  { path: null },
);
