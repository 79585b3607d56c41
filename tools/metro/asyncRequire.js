/**
 * Loads the chunks of the browser build. Code that several chunks share is in a separate script, which is loaded just
 * before the first chunk. Loading it with the page would delay the sign-in screen. The script isn't split any further,
 * as the payment screen alone would then load some 70 scripts.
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
      // The script is requested again with the next chunk.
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
