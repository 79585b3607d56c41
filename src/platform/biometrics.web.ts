/** Biometric sign-in isn't available in browsers. */
export const biometrics = {
  sensorAvailable: async () => false,
  keysExist: async () => false,
  createKeys: (): Promise<string> => Promise.reject(new Error('There is no biometric sensor.')),
  deleteKeys: async () => {},
  prompt: async (_message: string) => false,
};
