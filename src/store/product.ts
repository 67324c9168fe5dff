import type { Product } from '../account/Product';
import { smc } from '../account/smc';
import { services } from '../core/services';

/** What the shop tells of a gift; none if it doesn't sell that. */
export function productOf(giftId: number): Product | undefined {
  return smc.account.AccountModel.productData.find(({ id }) => id === String(giftId));
}

export function priceText({ currencySymbol }: Product, price: string | number): string {
  return services.language.getLangByID('product.price', currencySymbol, price);
}

/** What a button shows as the product's price; a dash when the shop doesn't sell it. */
export const priceOf = (product: Product | undefined): string =>
  product ? priceText(product, product.price) : '—';

/** Cents are the smallest that a price may show, however its factors multiply. */
export const inCents = (price: number): number => Math.round(price * 100) / 100;
