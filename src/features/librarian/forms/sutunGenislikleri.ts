/** Columns of forms that stand side by side, on one line also where a title takes two. The shares of a row add up to its width. */
export const yan = (width: `${number}%`, marginRight: `${number}%` = '0%') => ({
  baseStyle: { width, marginRight, justifyContent: 'flex-end' as const },
});
