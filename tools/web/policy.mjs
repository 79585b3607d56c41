/**
 * Returns the site's `Content-Security-Policy` header, which `docs/release.md` shows for hosting. On wide screens, the
 * app runs in a frame. `frame-src` therefore allows the site itself, and the `tel:` links that users press in the
 * frame.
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
