/**
 * What a browser may load for the app, and from where: the header "Content-Security-Policy" of the site. The README shows
 * it to whoever serves that. On a wide screen the app shows itself in a frame, where phone numbers are to open, too.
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
