/** The one road to the shared services; the boot fills the members. */
export const services = {
  language: { current: 'zh' },
} as {
  language: {
    current: string;
    getLangByID(key: string, ...args: unknown[]): string;
    getLangString(text: string, ...args: unknown[]): string;
  };
  res: {
    loadJson<T>(bundle: string, path: string): Promise<T>;
    release(path: string, bundle?: string): void;
  };
};
