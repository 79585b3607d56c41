import {randomUUID} from 'node:crypto';

export interface StoredFile {
  name: string;
  type: string;
  data: Buffer;
}

/** A file as a request brought it. */
export interface UploadedFile extends StoredFile {
  /** The form part that held it. */
  field: string;
}

/**
 * Stands in stored addresses for the web server's origin. An answer gets the origin under which its own
 * reader reaches this computer.
 */
export const WEB = '{web}';

/** Keeps uploaded and generated files in memory and serves them again from the web server. */
export class FileStore {
  private readonly files = new Map<string, StoredFile>();

  /** Returns the address under which the file can be fetched. */
  save({name, type, data}: StoredFile): string {
    const path = `/files/${randomUUID()}/${encodeURIComponent(name)}`;
    this.files.set(path, {name, type, data});
    return WEB + path;
  }

  read(path: string): StoredFile | undefined {
    return this.files.get(path);
  }
}
