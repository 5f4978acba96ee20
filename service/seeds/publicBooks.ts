/*
 * Holds sample shared books as plain data, grouped by the locale they are written in. A reader
 * picks a locale, walks its books, and finds inside each one a list of entries that has the same
 * tuple shape throughout. The locales are separate collections, not translations of each other:
 * English has 23 books and the other three have three each, so a position in one list says nothing
 * about the same position in another. `zh-Hant` is excluded from the key type, so code holding a
 * full `LocaleCode` has to settle that case before it indexes here.
 */
import type { LocaleCode } from '@/i18n'

/**
 * Meaning goes by position. Category, name and content are all plain strings, so the compiler
 * accepts them in a wrong order and accepts a misspelt category too; the data uses `location`,
 * `character`, `rule`, `event` and `item`. Keywords are a list even when there is one, and the
 * English ones are lower case although the name is not: 'Ring C' has 'ring c'. They need not occur
 * in the content either: 'Lanterns' lists 'lantern', while its text speaks of green, white and red
 * light. Overlap within a book is allowed, as with 'briar queen' and 'queen'.
 */
type Told = [category: string, name: string, keywords: string[], content: string]

/** What authors have shared: a name, what it is about, tags, and its entries. */
export const publicBooks: Record<
  Exclude<LocaleCode, 'zh-Hant'>,
  [name: string, description: string, tags: string[], entries: Told[]][]
> = {
  en: [
    [
      'The Undercity Tunnels',
      'Seven levels of Brass Harbour that no map admits to.',
      ['city', 'noir'],
      [
        [
          'location',
          'The Drowned Platform',
          ['drowned platform', 'platform nine'],
          'A station that flooded in one night. The clock still runs. Trains pass without stopping, and somebody waves from the last window.',
        ],
        [
          'character',
          'Mother Kettle',
          ['mother kettle', 'soup kitchen'],
          'Runs the soup kitchen on level three. She pays for news in bread and for lies in soup.',
        ],
        [
          'rule',
          'Lanterns',
          ['lantern'],
          'Green light means neighbours. White light means police. Nobody carries red twice.',
        ],
      ],
    ],
    [
      'Court of Thorns',
      'Etiquette, debts and poisons of the briar queen.',
      ['fairy tale', 'intrigue'],
      [
        [
          'rule',
          'Gifts',
          ['gift', 'present'],
          'A gift accepted is a debt with a ribbon. Refusing one is rude; returning one is war.',
        ],
        [
          'character',
          'The Briar Queen',
          ['briar queen', 'queen'],
          'She speaks last, smiles first, and has never eaten in company.',
        ],
      ],
    ],
    [
      'Station Halcyon',
      'Life on an orbital greenhouse after the shuttles stopped.',
      ['science fiction'],
      [
        [
          'location',
          'Ring C',
          ['ring c', 'greenhouse'],
          'Tomatoes, beans and one forbidden rose. The humidity ruins every letter written here.',
        ],
        [
          'event',
          'The Long Silence',
          ['long silence', 'earth'],
          'For 212 days nobody on Earth has answered. The crew votes each Sunday not to talk about it.',
        ],
      ],
    ],
    [
      'The Weather Guild',
      'Who sells rain, and what a storm costs.',
      ['magic', 'trade'],
      [
        [
          'item',
          'Bottled Fog',
          ['fog', 'bottle'],
          'One bottle hides a street for an hour. It smells of wet dog.',
        ],
        [
          'rule',
          'Storm Permits',
          ['storm', 'permit'],
          'Thunder needs a stamp. Lightning needs two witnesses.',
        ],
      ],
    ],
    [
      'Saltmarsh Saints',
      'Small gods of a village that the tide keeps half of.',
      ['folklore'],
      [
        [
          'character',
          'Saint Oda of the Wrong Boat',
          ['saint oda', 'wrong boat'],
          'Prayed to by those who already cast off. She answers, but late.',
        ],
      ],
    ],
    [
      'Night Bus 9',
      'Regular passengers of a line that has no timetable.',
      ['modern', 'mystery'],
      [
        [
          'character',
          'The Man With the Cello',
          ['cello'],
          'Gets on at every stop and never gets off. The case is too light.',
        ],
        [
          'rule',
          'Change',
          ['change', 'coins'],
          'The driver gives change in coins from countries that have been renamed.',
        ],
      ],
    ],
    [
      'Glass Desert',
      'Travel, water and manners where the sand melted.',
      ['wasteland'],
      [
        [
          'rule',
          'Water Debt',
          ['water'],
          'Who drinks from your flask walks in front until sunset.',
        ],
        [
          'location',
          'The Mirror Road',
          ['mirror road'],
          'At noon it blinds; at night it shows the stars of another month.',
        ],
      ],
    ],
    [
      'Academy of Minor Curses',
      'Syllabus, staff and house rules.',
      ['school', 'magic'],
      [
        [
          'character',
          'Professor Quill',
          ['quill', 'professor'],
          'Teaches Hiccups I to III. Hasn’t finished a sentence since 1987.',
        ],
        [
          'item',
          'The Detention Bell',
          ['detention'],
          'Only the guilty hear it. The canteen empties.',
        ],
      ],
    ],
    [
      'The Lighthouse Accounts',
      'What three keepers wrote into one logbook.',
      ['horror', 'sea'],
      [
        [
          'event',
          'Entry of 3 March',
          ['logbook', 'march'],
          '“Light out for one minute. In that minute, a light answered.”',
        ],
      ],
    ],
    [
      'Rooftop Republic',
      'A country made of roofs, ladders and good arguments.',
      ['adventure'],
      [
        [
          'rule',
          'Citizenship',
          ['citizen', 'ladder'],
          'Whoever brings a ladder is a citizen. Whoever takes one away is an ambassador.',
        ],
      ],
    ],
    [
      'Grandmaster’s Teahouse',
      'Schools, grudges and teas of the southern rivers.',
      ['martial arts'],
      [
        [
          'item',
          'Iron Petal',
          ['iron petal', 'tea'],
          'A tea so bitter that two masters settled a feud to be allowed to stop drinking.',
        ],
      ],
    ],
    [
      'Clockmaker’s Quarter',
      'Guild marks, apprentices and the hour that is missing.',
      ['steampunk'],
      [
        [
          'event',
          'The Missing Hour',
          ['missing hour', 'four o’clock'],
          'There is no four o’clock in the quarter. Rent is lower for it.',
        ],
      ],
    ],
    [
      'Moon Market',
      'Stalls that open when the tide is lowest.',
      ['fantasy', 'trade'],
      [
        [
          'rule',
          'Prices',
          ['price', 'pay'],
          'Nothing costs money. A laugh buys bread; the name of your first dog buys a boat.',
        ],
      ],
    ],
    [
      'Detective’s Drawer',
      'Contacts, bars and open cases of a tired investigator.',
      ['noir', 'crime'],
      [
        [
          'character',
          'Inspector Bell',
          ['inspector bell'],
          'Honest by accident and proud of it. Eats boiled eggs at crime scenes.',
        ],
      ],
    ],
    [
      'Dragon Tenancy Law',
      'How to rent a mountain from somebody who hoards.',
      ['comedy', 'fantasy'],
      [
        [
          'rule',
          'Deposits',
          ['deposit', 'gold'],
          'Deposits are returned never. Ask about them and the rent rises.',
        ],
      ],
    ],
    [
      'The Quiet Floor',
      'Rules of a library where books read people.',
      ['mystery'],
      [
        [
          'rule',
          'Overdue',
          ['overdue', 'library'],
          'An overdue reader is fetched by the shelf they belong to.',
        ],
      ],
    ],
    [
      'Ice Road Stories',
      'Truckers, wolves and a radio with one more voice than drivers.',
      ['winter'],
      [
        [
          'character',
          'Call Sign Ptarmigan',
          ['ptarmigan', 'radio'],
          'Gives perfect directions. Nobody has met them.',
        ],
      ],
    ],
    [
      'Carnival After Closing',
      'What the rides do when the lights are off.',
      ['horror', 'comedy'],
      [
        [
          'location',
          'Hall of Almost Mirrors',
          ['mirror'],
          'The reflections are half a second early.',
        ],
      ],
    ],
    [
      'Embassy of the Deep',
      'Protocol for guests with gills.',
      ['diplomacy', 'sea'],
      [
        [
          'rule',
          'Handshakes',
          ['handshake', 'hand'],
          'Dry hands are an insult. The bowl by the door isn’t soup.',
        ],
      ],
    ],
    [
      'Vampire Flatshare',
      'A cleaning rota that has lasted four centuries.',
      ['romance', 'comedy'],
      [
        ['rule', 'The Fridge', ['fridge'], 'The left shelf isn’t tomato juice.'],
        ['character', 'Lucien', ['lucien'], 'Pays rent in francs. Cries at adverts with dogs.'],
      ],
    ],
    [
      'Railway of the Dead',
      'Timetable, tickets and lost property.',
      ['afterlife'],
      [
        [
          'item',
          'Return Ticket',
          ['return ticket', 'ticket'],
          'There are four. Three have been used.',
        ],
      ],
    ],
    [
      'Hero Insurance',
      'Claims, exclusions and acts of villain.',
      ['superhero', 'comedy'],
      [['rule', 'Capes', ['cape'], 'Damage by capes is covered. Damage to capes isn’t.']],
    ],
    [
      'Island With No Dogs',
      'Everything the ferry leaflet leaves out.',
      ['mystery', 'summer'],
      [
        [
          'event',
          'The Count',
          ['ferry'],
          'The ferry brings forty people and takes back forty. Not always the same forty.',
        ],
      ],
    ],
  ],
  'zh-Hans': [
    [
      '听雨楼旧闻',
      '江湖上最贵的消息，写在最便宜的纸上。',
      ['武侠'],
      [
        ['character', '楼主', ['楼主', '听雨楼'], '从不露面，只回信。字写得很丑，没人敢笑。'],
        [
          'rule',
          '买消息',
          ['买消息'],
          '一条消息换一条消息。说谎的人，下次买到的全是真话，却晚了一天。',
        ],
      ],
    ],
    [
      '末班地铁守则',
      '十二点以后，请按本手册乘车。',
      ['都市', '怪谈'],
      [['rule', '报站', ['报站'], '广播若报出你家的小区名，请不要下车。']],
    ],
    [
      '仙门后勤处',
      '飞剑年检、丹炉报修与食堂菜单。',
      ['修仙', '喜剧'],
      [['item', '公用飞剑', ['飞剑'], '共三把。一把怕高，一把路痴，还有一把在修。']],
    ],
  ],
  ja: [
    [
      '狐ヶ丘商店街',
      '夜だけ一軒ふえる商店街の覚え書き。',
      ['怪談', '日常'],
      [
        [
          'location',
          '十三軒目',
          ['十三軒目', '商店街'],
          '看板のない店。買い物はできるが、おつりは葉っぱで返ってくる。',
        ],
        ['rule', '油揚げ', ['油揚げ'], '水曜は品切れ。理由は聞かないこと。'],
      ],
    ],
    [
      '竜騎士団の会計簿',
      '英雄の裏には、領収書がある。',
      ['ファンタジー', 'コメディ'],
      [['rule', '経費', ['経費', '領収書'], '焼けた橋は経費で落ちる。焼いた橋は落ちない。']],
    ],
    [
      '月面喫茶ノート',
      '重力六分の一のコーヒーの淹れ方。',
      ['SF'],
      [['character', '店長', ['店長'], '地球には一度だけ帰った。重かった、とだけ言う。']],
    ],
  ],
  ko: [
    [
      '달빛 우체국',
      '받는 사람이 없는 편지만 배달해요.',
      ['판타지'],
      [
        [
          'rule',
          '우표',
          ['우표', '편지'],
          '우표 대신 한숨을 붙인다. 너무 무거운 편지는 새가 거절한다.',
        ],
        ['character', '국장', ['국장'], '자기 앞으로 온 편지를 삼십 년째 뜯지 않고 있다.'],
      ],
    ],
    [
      '강호 분식집',
      '문파 사이의 휴전 구역, 떡볶이 2인분부터.',
      ['무협', '코미디'],
      [['rule', '젓가락', ['젓가락'], '가게 안에서 뽑아도 되는 건 젓가락뿐이다.']],
    ],
    [
      '심야 편의점 근무 일지',
      '새벽 세 시 손님에게는 영수증을 주지 마세요.',
      ['괴담'],
      [
        [
          'event',
          '새벽 세 시',
          ['새벽 세 시'],
          '문이 열리고 종이 울린다. 발소리는 없다. 계산은 정확하다.',
        ],
      ],
    ],
  ],
}
