import type { ShopCatalogue } from '@/core/shop/records';

/** What is to go into the cart, by product key. */
export type Selection = Readonly<
  Record<string, { readonly productId: string; readonly qty: number }>
>;

export type Choice = {
  /** By product key, the id of the variant that its card shows. */
  readonly shown: Readonly<Record<string, string>>;
  readonly selection: Selection;
};

export const withQuantity = (choice: Choice, productKey: string, qty: number): Choice => {
  const productId = choice.shown[productKey];
  if (!productId) return choice;
  const entries = Object.entries({ ...choice.selection, [productKey]: { productId, qty } });
  return { ...choice, selection: Object.fromEntries(entries.filter(([, each]) => each.qty > 0)) };
};

/** A quantity that was chosen moves to the new variant. */
export const withVariant = (choice: Choice, productKey: string, productId: string): Choice =>
  withQuantity(
    { ...choice, shown: { ...choice.shown, [productKey]: productId } },
    productKey,
    choice.selection[productKey]?.qty ?? 0,
  );

/** The entries that these catalogues have, each with its catalogue and variant. */
export const linesOf = (selection: Selection, catalogues: ShopCatalogue) =>
  Object.entries(selection).flatMap(([productKey, { productId, qty }]) => {
    const catalogue = catalogues[productKey];
    const variant = catalogue?.variants.get(productId);
    return catalogue && variant ? [{ productKey, catalogue, variant, qty }] : [];
  });

export type Line = ReturnType<typeof linesOf>[number];

/** Takes up what a guest chose before signing in, as far as it can still be had. */
export const withParked = (choice: Choice, parked: Selection, catalogues: ShopCatalogue): Choice =>
  linesOf(parked, catalogues)
    .filter(({ variant }) => !variant.isOutOfStock)
    .reduce(
      (restored, { productKey, variant, qty }) =>
        withQuantity(withVariant(restored, productKey, String(variant.productId)), productKey, qty),
      choice,
    );

const sumOf = (lines: readonly Line[], priceOf: (line: Line) => number) =>
  Math.round(lines.reduce((sum, line) => sum + line.qty * priceOf(line), 0) * 100) / 100;

/** The old price is 0 where nothing is saved. */
export const totalsOf = (lines: readonly Line[]) => {
  const totalPrice = sumOf(lines, ({ variant }) => variant.price);
  const before = sumOf(lines, ({ variant }) => variant.strikeoutPrice || variant.price);
  return { totalPrice, oldPrice: before === totalPrice ? 0 : before };
};
