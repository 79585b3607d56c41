/**
 * Loads the chunks of the browser build. Code that several chunks share is in a separate script, which is fetched with
 * the first of these chunks. The page's head only refers to this script, so that the sign-in screen doesn't wait for
 * it. The bundler could also split the shared code by the chunks that use it, but then the payment screen alone would
 * fetch some 70 scripts.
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
      // Lets the next chunk fetch the script again.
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
