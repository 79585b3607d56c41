import {checkedAddress, type OutsidePage} from './outsidePageTypes';

const BLOCKED = {message: 'เบราว์เซอร์ปิดกั้นหน้าต่างใหม่ กรุณาอนุญาต แล้วลองอีกครั้ง'};

/**
 * Opens an empty tab at once: a browser blocks one that comes later than the tap. It waits there for its address, and
 * can't reach back into the app.
 */
export function prepareOutsidePage(): OutsidePage {
  const tab = window.open('', '_blank');
  if (tab) {
    tab.opener = null;
    tab.document.title = 'กรุณารอสักครู่';
    tab.document.body.textContent = 'กรุณารอสักครู่';
    tab.document.body.style.cssText = 'margin:40vh 0 0;font:20px sans-serif;color:#666;text-align:center';
  }
  return {
    async open(address) {
      const checked = checkedAddress(address);
      if (!tab) throw BLOCKED;
      tab.location.replace(checked);
    },
    drop: () => tab?.close(),
  };
}
