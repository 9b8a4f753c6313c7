/** What customers do with the share sheet, and whether it opened at all, changes nothing: no call fails. */
export interface Share {
  /** `address` goes along as a link of its own on iPhones; Android shares the message alone. */
  text(content: { title?: string; message: string; address?: string }): Promise<void>;
  /** Fetches a PDF and shares the file. `title` is the subject of an e-mail too. */
  document(document: { address: string; fileName: string; title: string }): Promise<void>;
}
