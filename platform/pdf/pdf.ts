/** Writes the page into a PDF file and answers the file's address. */
export declare function pdfFromHtml(html: string, fileName?: string): Promise<string>;
/** Opens the system's print dialog for a page or a PDF file. */
export declare function print(document: { html: string } | { uri: string }): Promise<void>;
