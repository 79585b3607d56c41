/** Only a browser selects texts by double clicks. */
export const keepFromSelecting = () => {};
