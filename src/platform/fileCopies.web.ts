/** A browser forgets the pictures and documents of a page with the page. */
export const fileCopies = {
  list: async (): Promise<string[]> => [],
  remove: async (_path: string): Promise<void> => {},
};
