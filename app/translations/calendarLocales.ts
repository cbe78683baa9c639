/**
 * Holds the month and day names a calendar shows, once in English and once in Chinese. The arrays
 * are read by position, so their order carries the meaning.
 */
export type CalendarLocale = {
  monthNames: string[]
  monthNamesShort: string[]
  /**
   * Both locales start the week on Sunday at index 0, and the short names keep the same order:
   * index 3 is 'Wednesday' and 'Wed', or '星期三' and '三'.
   */
  dayNames: string[]
  dayNamesShort: string[]
  today: string
  /** How a screen reader says a day. */
  formatAccessibilityLabel?: string
}

export const CalendarLocaleEn: CalendarLocale = {
  monthNames: [
    'January',
    'February',
    'March',
    'April',
    'May',
    'June',
    'July',
    'August',
    'September',
    'October',
    'November',
    'December',
  ],
  monthNamesShort: ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'],
  dayNames: ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'],
  dayNamesShort: ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'],
  today: 'Today',
}

/** Reads the same in Traditional and Simplified script. */
export const CalendarLocaleZh: CalendarLocale = {
  monthNames: ['一月', '二月', '三月', '四月', '五月', '六月', '七月', '八月', '九月', '十月', '十一月', '十二月'],
  monthNamesShort: ['1月', '2月', '3月', '4月', '5月', '6月', '7月', '8月', '9月', '10月', '11月', '12月'],
  dayNames: ['星期日', '星期一', '星期二', '星期三', '星期四', '星期五', '星期六'],
  dayNamesShort: ['日', '一', '二', '三', '四', '五', '六'],
  today: '今日',
  formatAccessibilityLabel: 'yyyy年M月d日 dddd',
}
