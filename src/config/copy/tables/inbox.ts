export const inbox = {
  title: 'Notification Center',
  refresh: 'Refresh notifications',
  button: { nothingNew: 'No new notifications', unread: 'Notifications, {count}' },
  empty: 'You haven’t received any new notifications',
  card: { position: 'Promotion {position} of {total}', banner: 'banner card', promotion: 'Promotion' },
};
