import { PAGE_BRIDGE } from '../../app/platform/webPages/pageBridge';
import type { Service } from '../service';
import { htmlPage } from './outside/html';

const plan = `%PDF-1.4
1 0 obj <</Type/Catalog/Pages 2 0 R>> endobj
2 0 obj <</Type/Pages/Kids[3 0 R]/Count 1>> endobj
3 0 obj <</Type/Page/Parent 2 0 R/MediaBox[0 0 300 200]>> endobj
trailer <</Root 1 0 R>>
%%EOF`;

/** The website's treatment pages, which take the place of the app's where the back-end says so. */
export const service: Service = {
  routes: {
    'GET /website/:locale/sky-trail/treatment-overview': ({ query }) =>
      htmlPage(
        'Treatment overview',
        `<script>${PAGE_BRIDGE}</script>
<p>${query.get('token') ? 'You are signed in.' : 'Please sign in.'}</p>
<button class="plain" id="photo-module">Photos</button>
<a class="refer-link" href="/website/referral">Refer a friend</a>
<p><button class="plain" onclick="ReactNativeWebView.postMessage('retainer-journey')">Retainers</button></p>
<p><button class="plain" onclick="ReactNativeWebView.postMessage(location.origin + '/website/files/treatment.plan.pdf?version=2')">
Save the treatment plan</button></p>`,
      ),
    'GET /website/files/:name': () => ({
      headers: { 'content-type': 'application/pdf' },
      body: Buffer.from(plan),
    }),
  },
};
