/** Only a wide browser window needs a frame: see `phoneFrame.web.ts`. */
export const showInPhoneFrame = () => false;
