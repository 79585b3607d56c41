import {randomUUID} from 'node:crypto';

export interface StoredFile {
  name: string;
  type: string;
  data: Buffer;
}

/** A file that was uploaded with a request. */
export interface UploadedFile extends StoredFile {
  /** Name of the form field that contained the file. */
  field: string;
}

/**
 * Placeholder for the web server's origin in stored URLs. Before a response is sent, the placeholder is replaced with
 * the origin under which the client can reach the web server.
 */
export const WEB = '{web}';

/** Stores uploaded and generated files in memory. The web server serves them. */
export class FileStore {
  private readonly files = new Map<string, StoredFile>();

  /** Stores a file and returns its URL. */
  save({name, type, data}: StoredFile): string {
    const path = `/files/${randomUUID()}/${encodeURIComponent(name)}`;
    this.files.set(path, {name, type, data});
    return WEB + path;
  }

  read(path: string): StoredFile | undefined {
    return this.files.get(path);
  }
}
