/** Phones keep their tree of views to themselves: only the browser has one to read. */
export const readViewHierarchy = (): string | undefined => undefined;
