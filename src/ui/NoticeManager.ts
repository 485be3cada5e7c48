// Floating messages, error notices and announcements.
export class NoticeManager {
  /** Why an action was refused. */
  err(_text: string): void {}
  /** One or more lines with font tags. */
  show(_text: string | readonly string[], _colour?: number): void {}
  /** An announcement over the scene. */
  showAnnounce3(_text: string): void {}
  /** Puts the announcement where no full window covers it. */
  changeNotice7P(): void {}
}
