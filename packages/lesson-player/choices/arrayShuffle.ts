/** Shuffles the list in place. Every order is equally likely. */
export const arrayShuffle = <T>(list: T[]) => {
  for (let last = list.length - 1; last > 0; last--) {
    const other = Math.floor(Math.random() * (last + 1));
    [list[last], list[other]] = [list[other], list[last]];
  }
  return list;
};
