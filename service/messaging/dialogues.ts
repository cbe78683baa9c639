/** What people say about homes, taking turns: the searcher asks, the lister answers. */
export const DIALOGUES: [question: string, answer: string][][] = [
  [
    ['Hi, is the flat still available?', 'Hello! Yes, it is. When would you like to see it?'],
    ['Would Saturday afternoon work?', 'Saturday at 3 pm is fine. Please meet me in the lobby.'],
    ['Great, see you then!', 'See you on Saturday 👋'],
  ],
  [
    ['Is the price negotiable?', 'The owner can take off a little for a two-year lease.'],
    ['How much is a little?', 'About 3%. It depends on the move-in date too.'],
  ],
  [
    ['請問管理費是多少？', '每月約 $2,400，已包差餉。'],
    ['可以養貓嗎？', '可以，業主不介意小型寵物。'],
    ['太好了，星期日可以睇樓嗎？', '星期日下午兩點可以，到時大堂見。'],
  ],
  [
    ['Are pets allowed in the building?', 'Small dogs and cats are fine.'],
    ['And is there a gym?', 'There is a gym and a pool on the podium, free for residents.'],
  ],
  [['What is the minimum lease term?', 'One year fixed, then two months’ notice.']],
  [
    ['Does the living room get any sun?', 'Morning sun until about eleven. It faces east.'],
    ['How noisy is the road?', 'With the windows shut you hardly hear it. Bedrooms face the garden.'],
    ['Could you send me the floor plan?', 'Of course, I will look for it.'],
  ],
  [
    ['When could we move in?', 'The present tenant leaves at the end of next month.'],
    ['Are the appliances included?', 'Washing machine, fridge and air conditioners stay.'],
  ],
]

/** Answers to what the app's users ask most, by what their question mentions. */
export const ANSWERS: [mentions: RegExp, answer: string][] = [
  [/still available|租出|賣出|卖出/i, 'Yes, it is still available. When would you like to see it?'],
  [/negotiable|商量/i, 'There is some room. Make me an offer after the viewing!'],
  [/move-in|何時|何时/i, 'You could move in from the first of next month.'],
  [/lease term|最短/i, 'One year fixed, then two months’ notice.'],
  [/appliance|電器|电器/i, 'The air conditioners, fridge and washing machine are included.'],
  [/rates|management fee|管理費|管理费/i, 'Management is about $2,400 a month, rates are on top.'],
  [/landlord selling|業主.*賣|业主.*卖/i, 'The owner is moving abroad with the family.'],
  [/view|睇樓|看樓|看房|看楼/i, 'Weekday evenings after six are best. Which day suits you?'],
]

/**
 * These carry no pattern, unlike the answers above, so nothing in a question picks one out. They
 * state no fact about a home and ask nothing back, which lets them follow a message on any
 * subject. A line added here should keep to that, since it may stand beside a listing it knows
 * nothing of.
 */
export const SMALL_TALK = [
  'Thanks for your message! Let me check with the owner.',
  'Sure, no problem.',
  'I will get back to you this evening.',
]
