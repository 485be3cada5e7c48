// Floating messages, error notices and announcements.
export class NoticeManager {
  /** Why an action was refused. */
  err(_text: string): void {}
  /** The same in the second line of the touch layout; the desktop shows nothing. */
  err2(_text: string, _colour = 0xffffff): void {}
  /** The same at the pointer. */
  mouseErr(_text: string): void {}
  /** One or more lines with font tags. */
  show(_text: string | readonly string[], _colour?: number): void {}
  /** Announcements over the scene, by their channel. */
  showAnnouce(_text: string): void {}
  showAnnounce2(_text: string): void {}
  showAnnounce3(_text: string): void {}
  showAnnouce4(_text: string): void {}
  showAnnounce5(_text: string, _colour = 0): void {}
  showSpecialAnnouce(_text: string): void {}
  showMidleNotice(_text: string): void {}
  /** Puts the announcement where no full window covers it. */
  changeNotice7P(): void {}
}
