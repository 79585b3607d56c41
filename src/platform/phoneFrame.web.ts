const WIDEST_TABLET = 1024;
const PHONE = {width: 390, height: 844};

/**
 * All sizes follow the window's width. In a window wider than a tablet the page therefore shows itself in a
 * frame of a phone's size, and the app runs in there.
 */
export function showPhoneFrame() {
  if (window.self !== window.top || window.innerWidth <= WIDEST_TABLET) return false;
  const frame = document.createElement('iframe');
  frame.src = window.location.href;
  frame.title = document.title;
  frame.allow = 'camera; geolocation; clipboard-write';
  const {width, height} = PHONE;
  frame.style.cssText = `display:block;margin:auto;width:${width}px;height:min(${height}px,calc(100vh - 32px));border:0;
    border-radius:32px;box-shadow:0 12px 48px #0003,0 0 0 10px #222`;
  document.body.style.cssText = 'display:flex;min-height:100vh;margin:0;background:#ececf1';
  document.body.replaceChildren(frame);
  return true;
}
