/** Returns the class of a cover and its type of repair as text. Compulsory cover has no class. */
export const coverClassText = ({type, repair_type}: {type?: string; repair_type?: string}): string =>
  [type && `ชั้น ${type}`, repair_type].filter(Boolean).join(' ');
