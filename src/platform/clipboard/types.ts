export interface Clipboard {
  /** False where the system refused. */
  copy(text: string): Promise<boolean>;
}
