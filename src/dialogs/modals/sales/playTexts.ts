/** Returns the title and text for the result of a play. */
export const playResultTexts = (isPrize: boolean, prize?: string) =>
  isPrize ? {title: 'ยินดีด้วย คุณได้รับรางวัล', text: prize} : {title: 'เสียใจด้วย', text: 'คุณพลาดรางวัลไป ลองใหม่อีกครั้งนะ'};
