/**
 * Types by hand the part of PDFKit's API that is listed here. Drawing calls return the document
 * itself and can be chained, whereas `end()` returns nothing: it finishes the document, and the
 * `end` event follows the last `data` buffer.
 */
declare module 'pdfkit' {
  interface TextOptions {
    lineBreak?: boolean;
    width?: number;
    align?: 'left' | 'right' | 'center';
    baseline?: 'alphabetic';
  }
  interface ImageOptions {
    fit?: [width: number, height: number];
    align?: 'center';
    valign?: 'bottom';
  }
  export default class PDFDocument {
    constructor(options: {size: string; margin: number; info?: {Title: string}});
    on(event: 'data', handler: (part: Buffer) => void): this;
    on(event: 'end', handler: () => void): this;
    addPage(): this;
    image(data: Buffer, x: number, y: number, options?: ImageOptions): this;
    roundedRect(x: number, y: number, width: number, height: number, radius: number): this;
    fill(colour: string): this;
    font(file: string): this;
    fontSize(size: number): this;
    fillColor(colour: string): this;
    text(text: string, x: number, y: number, options?: TextOptions): this;
    widthOfString(text: string): number;
    end(): void;
  }
}
