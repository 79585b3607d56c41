// The script of the worker that reads PDFs.
import './pdfPolyfills';
import 'pdfjs-dist/legacy/build/pdf.worker.mjs';

// The bundler replaces `import.meta` with this object, but only defines it in the page. The worker needs it to decode
// scans.
Object.assign(globalThis, {__ExpoImportMetaRegistry: {url: self.location.href}});
