const credentials = ['authToken', 'loginToken', 'geoToken'];
const mask = (key: string, value: unknown) => (credentials.includes(key) && value ? '*****' : value);

/** What crosses between the app and a casino view or page, for developers: without the credentials in it. */
export const describeForLog = (content: unknown, indent?: number) => JSON.stringify(content, mask, indent);
