/** Every line of a profile's information has one size. */
export const okurBlgiItemFntSize = 13;
export const okurBlgiItemIkonFntSize = 14;
