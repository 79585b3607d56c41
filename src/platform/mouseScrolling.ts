/** Only a mouse needs help with what runs sideways. */
export const enableMouseScrolling = () => {};
