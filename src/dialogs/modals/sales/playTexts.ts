/** Returns the title and text that tell the user the result of one play of a reward game. */
export const playResultTexts = (isPrize: boolean, prize?: string) =>
  isPrize ? {title: 'ยินดีด้วย คุณได้รับรางวัล', text: prize} : {title: 'เสียใจด้วย', text: 'คุณพลาดรางวัลไป ลองใหม่อีกครั้งนะ'};
