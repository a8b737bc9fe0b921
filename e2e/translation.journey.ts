import { journey, notStarted, openRoute } from './app';
import { onDashboard } from './dashboard/dashboardSteps';
import { sees } from './steps';

/**
 * As the browser's own translation does, each text gives way to elements with other words, again after each change.
 * Here the words stay the same.
 */
const translate = `new MutationObserver(() => {
  const all = document.createTreeWalker(document, NodeFilter.SHOW_TEXT);
  const texts = [];
  while (all.nextNode()) texts.push(all.currentNode);
  for (const text of texts.filter((each) => !each.parentElement.closest('head, script, font'))) {
    const font = document.createElement('font');
    font.textContent = text.data;
    text.replaceWith(font);
  }
}).observe(document, { subtree: true, childList: true, characterData: true })`;

journey(
  'a page that the browser translates shows what changes on it',
  async (page) => {
    await page.addInitScript(translate);
    await openRoute(page, onDashboard.route);
    // Dashes stand there first.
    await sees(page, /^\d\dh \d\dm \d\ds\/22h$/);
  },
  { ...onDashboard, ...notStarted },
);
