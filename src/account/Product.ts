import type { GiftConfigData } from '../tables/GiftConfigData';

/** Something that the store sells. */
export interface Product {
  /** The gift's id as text. */
  id: string;
  title: string;
  /** A decimal number. */
  price: string;
  description: string;
  currencyCode: string;
  currencySymbol: string;
  giftCfData: GiftConfigData;
}
