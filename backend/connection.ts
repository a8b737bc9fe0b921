import type { Market } from './people';
import { onReset } from './service';

let country: Market = 'SG';
onReset(() => {
  country = 'SG';
});

/** The country that the address of the caller belongs to. */
export const connectedFrom = () => country;

export const connectFrom = (market: Market) => {
  country = market;
};
