let count = 0;

/**
 * How often the user has pressed something, touched a text field or entered its text, done something in a web page, gone
 * back, or followed a link or a notification. What the app does by itself is none.
 */
export const userActs = {
  count: () => count,
  note() {
    count += 1;
  },
};
