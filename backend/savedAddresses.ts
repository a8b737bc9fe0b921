type Fields = Record<string, string>;

/** The first is the preferred one. */
const addressBook = (owner: Fields, places: Fields[]) => {
  const shippingAddresses = places.map((place) => ({ ...owner, ...place }));
  return { defaultShippingAddress: shippingAddresses[0], shippingAddresses };
};

/** What the profiles of those hold who have had parcels sent before. */
export const savedAddresses = {
  linh: () =>
    addressBook(
      {
        firstName: 'Linh',
        lastName: 'Nguyen',
        country: 'VN',
        email: 'linh@example.com',
        isdCode: '+84',
        phoneNumber: '0912345678',
      },
      [
        {
          _id: 'linh-home',
          street1: '18 Lê Lợi',
          ward: 'Bến Nghé',
          district: 'Quận 1',
          city: 'Hồ Chí Minh',
        },
        {
          _id: 'linh-parents',
          street1: '5 Phố Huế',
          ward: 'Tràng Tiền',
          district: 'Hoàn Kiếm',
          city: 'Hà Nội',
        },
      ],
    ),
  winnie: () =>
    addressBook(
      // Older records hold their country in small letters.
      {
        firstName: 'Winnie',
        lastName: 'Cheung',
        country: 'hk',
        email: 'winnie@example.com',
        isdCode: '+852',
        phoneNumber: '51234567',
      },
      [
        {
          _id: 'winnie-home',
          street1: 'Flat 12B, 88 King’s Road',
          area: 'North Point',
          district: 'Eastern',
          city: 'Hong Kong',
        },
      ],
    ),
};
