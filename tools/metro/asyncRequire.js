/**
 * Loads the parts of the browser build. What several parts share stands in a script of its own, which the
 * first of them fetches; the page's head only names it, so that the sign-in screen doesn't wait for it. The bundler could
 * also split it by who shares what, but then the payment screen alone fetches some 70 scripts.
 */
const load = require('expo/internal/async-require-module');

let shared;

function sharedScript() {
  const named = typeof document === 'undefined' ? null : document.querySelector('link[data-shared-script]');
  if (!named) return null;
  shared ??= new Promise((resolve, reject) => {
    const script = document.createElement('script');
    script.src = named.getAttribute('href');
    script.onload = resolve;
    script.onerror = () => {
      // The next part to load tries again.
      shared = undefined;
      script.remove();
      reject(new Error(`${script.src} could not be loaded.`));
    };
    document.head.append(script);
  });
  return shared;
}

const asyncRequire = (...part) => sharedScript()?.then(() => load(...part)) ?? load(...part);

module.exports = Object.assign(asyncRequire, load);
