const WIDEST_TABLET = 1024;
/** Height to width of a window in which the app looks as it was drawn. Tablets have 4 to 3. */
const UPRIGHT = 1.2;
const PHONE = {width: 390, height: 844};
/** Only in a lower window, such as a phone's on its side, does the page around the frame scroll. */
const LOWEST = 400;

export const needsPhoneFrame = (width: number, height: number) => width > WIDEST_TABLET || height < width * UPRIGHT;

/**
 * All sizes follow the window's width. In a window that is wider than a tablet or not clearly upright, the page therefore
 * shows itself in a frame of a phone's size, and the app runs in there.
 */
export function showPhoneFrame() {
  if (window.self !== window.top) return false;
  // Phones load a page anew that is pulled down at its top, with all that was typed. Older browsers are told so by its body.
  // The frame doesn't keep a finger from scrolling the page around it.
  for (const {style} of [document.documentElement, document.body]) style.overscrollBehaviorY = 'none';
  if (!needsPhoneFrame(window.innerWidth, window.innerHeight)) return false;
  const frame = document.createElement('iframe');
  frame.src = window.location.href;
  frame.title = document.title;
  frame.allow = 'camera; geolocation; clipboard-write';
  const {width, height} = PHONE;
  frame.style.cssText = `display:block;margin:auto;flex:none;width:${width}px;border:0;
    height:clamp(${LOWEST}px,calc(100vh - 32px),${height}px);
    border-radius:32px;box-shadow:0 12px 48px #0003,0 0 0 10px #222`;
  document.body.style.cssText =
    'display:flex;box-sizing:border-box;height:auto;min-height:100vh;margin:0;padding:16px 0;overflow:auto;overscroll-behavior-y:none;background:#ececf1';
  document.body.replaceChildren(frame);
  return true;
}
