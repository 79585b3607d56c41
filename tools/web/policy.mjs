/**
 * Returns the site's `Content-Security-Policy` header, which `docs/release.md` also contains. `frame-src` allows the
 * site itself and `tel:` links, as the app runs in a frame on wide screens.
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
