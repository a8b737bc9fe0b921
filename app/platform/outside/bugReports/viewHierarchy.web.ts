const named = ['role', 'data-testid', 'aria-disabled', 'aria-hidden'];

const describe = (element: Element, depth: number): string[] => {
  const attributes = named.flatMap((name) => {
    const value = element.getAttribute(name);
    return value === null ? [] : [`${name}=${value}`];
  });
  const { width, height } = element.getBoundingClientRect();
  const size = `${Math.round(width)}x${Math.round(height)}`;
  const line = `${' '.repeat(depth)}${[element.localName, ...attributes, size].join(' ')}`;
  return [line, ...[...element.children].flatMap((child) => describe(child, depth + 1))];
};

/** The elements on the page with their roles and sizes, without the texts, which may be personal. */
export const readViewHierarchy = (): string | undefined =>
  describe(document.body, 0).slice(0, 2000).join('\n');
