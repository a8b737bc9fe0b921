import type { BrowserContext, Page } from 'playwright-core';

/**
 * Sizes of texts, lines and gaps between letters grow by `--size`. What has its own limit keeps to it,
 * but for its lines: on Android these always grow.
 */
const growTexts = (times: number) => `{
  window.textSize = ${times};
  const grown = (css) => css.replace(
    /\\b(font|font-size|line-height|letter-spacing): ?(-?[\\d.]+px)/g,
    (_, name, size) =>
      name + ':calc(' + size + ' * var(--' + (name === 'line-height' ? 'line' : 'text') + ', var(--size, ${times})))',
  );
  const { insertRule } = CSSStyleSheet.prototype;
  CSSStyleSheet.prototype.insertRule = function (css, ...rest) {
    return insertRule.call(this, grown(css), ...rest);
  };
  new MutationObserver(() => {
    for (const { style } of document.querySelectorAll('[style*="font-size"], [style*="line-height"]'))
      if (grown(style.cssText) !== style.cssText) style.cssText = grown(style.cssText);
  }).observe(document, { subtree: true, childList: true, attributeFilter: ['style'] });

  const limit = (fiber, { maxFontSizeMultiplier: most, allowFontScaling }) => {
    while (fiber && typeof fiber.type !== 'string') fiber = fiber.child;
    if (allowFontScaling === false) fiber?.stateNode.style.setProperty('--line', 1);
    fiber?.stateNode.style.setProperty('--text', allowFontScaling === false ? 1 : 'min(' + most + ', var(--size, ${times}))');
  };
  const visit = (fiber) => {
    for (; fiber; fiber = fiber.sibling) {
      const props = fiber.memoizedProps;
      if (props?.maxFontSizeMultiplier || props?.allowFontScaling === false) limit(fiber, props);
      visit(fiber.child);
    }
  };
  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_, root) => visit(root.current),
    onCommitFiberUnmount() {},
    onPostCommitFiberRoot() {},
  };
}`;

/** The phone's own setting, as phones draw it: twice the size is as far as Android goes, and iOS goes on to 3.5. */
export const setTextSize = async (context: BrowserContext, times: number) => {
  await context.addInitScript(growTexts(times));
  await context.route(/\/__entry[^/]*\.js$/, async (route) => {
    const response = await route.fetch();
    const script = await response.text();
    await route.fulfill({
      response,
      body: script.replaceAll('fontScale:1,', `fontScale:window.textSize,`),
    });
  });
};

/** Somebody changes that setting while the app is open, which `setTextSize` has prepared for it. */
export const changeTextSize = (page: Page, times: number) =>
  page.evaluate(`
    window.textSize = ${times};
    document.documentElement.style.setProperty('--size', ${times});
    visualViewport.dispatchEvent(new Event('resize'));
  `);
