/** The name by which the content service knows a tab: "Alt. Lines" is "alt.-lines". */
export const tabTrimmer = (title: string) =>
  title
    .trim()
    .toLowerCase()
    .replace(/[^a-z0-9.]+/g, '-');
