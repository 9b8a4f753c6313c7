/** What customers do with the share sheet, and whether it opened at all, changes nothing: no call rejects. */
export interface Share {
  /** `address` goes along as a link of its own on iPhones; Android shares the message alone. */
  text(content: { title?: string; message: string; address?: string }): Promise<void>;
  /** Fetches a PDF and shares the file. `subject` is for sharing by e-mail. Returns false if the PDF couldn't be fetched. */
  document(document: {
    address: string;
    fileName: string;
    title: string;
    subject: string;
  }): Promise<boolean>;
  /** Removes any shared document that is still on the phone. */
  removeDocuments(): Promise<void>;
}
