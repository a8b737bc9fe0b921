import { appBridge } from '../appBridge';
import { writePlanDocument } from '../planDocument';
import type { Service } from '../service';
import { htmlPage } from './outside/html';

/** The website's treatment pages, which take the place of the app's where the back-end says so. */
export const service: Service = {
  routes: {
    'GET /website/:locale/sky-trail/treatment-overview': ({ query }) =>
      htmlPage(
        'Treatment overview',
        `<script>${appBridge}</script>
<p>${query.get('token') ? 'You are signed in.' : 'Please sign in.'}</p>
<button class="plain" id="photo-module">Photos</button>
<a class="refer-link" href="/website/referral">Refer a friend</a>
<p><button class="plain" onclick="ReactNativeWebView.postMessage('retainer-journey')">Retainers</button></p>
<p><button class="plain" onclick="ReactNativeWebView.postMessage(location.origin + '/website/files/treatment.plan.pdf?version=2')">
Save the treatment plan</button></p>`,
      ),
    'GET /website/files/:name': async () => ({
      headers: { 'content-type': 'application/pdf' },
      body: await writePlanDocument(),
    }),
  },
};
