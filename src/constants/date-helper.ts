const toSeconds = (date: Date) => Math.round(date.getTime() / 1000);

/** From so many calendar days ago until now, in Unix seconds. */
function getLastDays(days: number) {
  const now = new Date();
  const then = new Date(now);
  then.setDate(then.getDate() - days);
  return { from: toSeconds(then), to: toSeconds(now) };
}

/** The later time stands first; a search clause wants the bounds of `getLastDays` instead. */
function createNewlyAddedFilter(days: number) {
  const { from, to } = getLastDays(days);
  return `${to} TO ${from}`;
}

export const DateHelper = {
  getLastDays,
  createNewlyAddedFilter,
  getCurrentYear: () => new Date().getFullYear(),
  getHours: () => new Date().getHours(),
  getCurrentHourMinutes: () => new Date().getMinutes(),
};
