/** What the app remembers between two starts. No call fails: what can't be read counts as never written. */
export interface Storage {
  read(key: string): string | undefined;
  write(key: string, text: string): void;
  remove(key: string): void;
}
