// Floating messages, error notices and announcements.
export class NoticeManager {
  err(_text: string): void {}
}
