import { nativeBridge } from '../../engine/services/nativeBridge';
import { GiftConfigData } from '../../tables/GiftConfigData';
import type { Product } from '../Product';
import { smc } from '../smc';

const symbol = '$';

/** Everything that can be bought, at the table's prices. */
function tableProducts(): Product[] {
  return GiftConfigData.getAllData().map((gift) => ({
    id: String(gift.id),
    title: gift.name ? gift.getName() : '',
    price: gift.price,
    description: '',
    currencyCode: 'USD',
    currencySymbol: symbol,
    giftCfData: gift,
  }));
}

export function listProducts(): void {
  smc.account.AccountModel.productData = tableProducts();
}

/** Asks the shop of the player's country for its titles and prices. */
export function askForProducts(): void {
  const ids = smc.account.AccountModel.productData.map(({ id }) => id);
  nativeBridge.send('GetProductsInfo', ids.join(','));
}

/** Splits a price as shops write it: "US$1,234.50" or "1.234,50 €". */
export function splitPrice(text: string): { price: string; currencySymbol: string } | null {
  const [number] = text.match(/\d[\d.,\s]*/) ?? [];
  if (!number) return null;
  const [, whole, cents] = number.trim().match(/^(.*?)(?:[.,](\d{1,2}))?$/s)!;
  const digits = whole.replace(/\D/g, '');
  const before = text.slice(0, text.indexOf(number)).trim();
  const after = text.slice(text.indexOf(number) + number.length).trim();
  return { price: cents ? `${digits}.${cents}` : digits, currencySymbol: before || after };
}

/** Takes the shop's answer: a list of products, of which only the id must be there. */
export function takeProducts(json: string): void {
  const account = smc.account.AccountModel;
  const told = new Map((JSON.parse(json) as Partial<Product>[]).map((product) => [product.id, product]));
  account.productData = account.productData.map((product) => {
    const { title, price, description, currencyCode, currencySymbol } = told.get(product.id) ?? {};
    const read = price ? splitPrice(String(price)) : null;
    return {
      ...product,
      title: title ?? product.title,
      description: description ?? product.description,
      currencyCode: currencyCode ?? product.currencyCode,
      ...(read && { price: read.price, currencySymbol: currencySymbol ?? read.currencySymbol }),
    };
  });
  account.currencySymbol = account.productData.find(({ id }) => told.has(id))?.currencySymbol ?? symbol;
}
