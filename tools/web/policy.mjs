/**
 * Returns the site's `Content-Security-Policy` header, which `docs/release.md` shows for hosting. It allows frames with
 * the site itself and with `tel:` links, as the app displays itself in a frame on wide screens.
 */
export const policy = (servers) =>
  [
    "default-src 'none'",
    "script-src 'self'",
    "style-src 'self' 'unsafe-inline'",
    "font-src 'self'",
    `img-src 'self' data: blob: ${servers}`,
    `connect-src 'self' data: blob: ${servers}`,
    "worker-src 'self' blob:",
    "frame-src 'self' tel:",
    "frame-ancestors 'self'",
    "base-uri 'none'",
    "form-action 'none'",
  ].join('; ');
