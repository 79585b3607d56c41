/** No usage statistics are collected in browsers. */
export const analytics = {
  screen: async (_name: string) => {},
  user: async (_id: string) => {},
  userProperty: async (_name: string, _value: string) => {},
};
