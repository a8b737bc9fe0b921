import { appBridge } from '../appBridge';
import type { Service } from '../service';
import { escapeHtml, htmlPage } from './outside/html';

/** Stands in for the pages of the maker's website, which the app shows in web views. */
export const service: Service = {
  routes: {
    'GET /website/*page': ({ params, query }) => {
      const [name = ''] = (params.page ?? '').split('/').slice(-1);
      const title = name.replace(/[-_]/g, ' ').replace(/^./, (letter) => letter.toUpperCase());
      const given = [...query].map(([key, value]) => `<li>${escapeHtml(`${key}: ${value}`)}</li>`);
      return htmlPage(
        title || 'Website',
        `<script>${appBridge}</script><p>The website's page “${escapeHtml(params.page ?? '')}” opens here.</p><ul>${given.join('')}</ul>`,
      );
    },
  },
};
