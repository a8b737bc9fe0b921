/** "shop-userId=u_42" is "shop" for the account "u_42" alone. */
export const readScreenName = (name = '') => {
  const [suffix = '', owner] = /-userId=(\w+)/.exec(name) ?? [];
  return { screen: name.replace(suffix, ''), owner };
};
