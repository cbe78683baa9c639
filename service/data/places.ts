/**
 * Where things are. Columns: English name, Chinese name, latitude, longitude;
 * neighbourhoods also have a usual sale price per net square foot in the city's
 * currency and what stands there: o offices, i industry, v village houses,
 * p public and subsidised estates, l large private estates.
 */
export interface DistrictSource {
  /**
   * The English half of an entry in TERRITORIES, without the bar or the Chinese half: 'Kowloon',
   * not 'Kowloon|九龍'. The type is a bare string, so the compiler accepts a misspelt value, and a
   * new spelling in TERRITORIES has to be repeated in each district that uses it. Renaming 'New
   * Territories', for example, touches eight districts in HONG_KONG_DISTRICTS. The territory's
   * Chinese name is held in TERRITORIES alone, so getting from a district to it means matching on
   * this English text.
   */
  territory: string
  /**
   * Packed in the form that nameOf splits. Neither half may contain a bar of its own, since nameOf
   * keeps the first two pieces and drops the rest. The name is not a unique key: 北區 is the Chinese
   * half of both North in Hong Kong and Northern Districts in Taipei, and 東區 is shared by Eastern
   * and Eastern Districts. An English half can also recur one level down. Wan Chai is a district
   * and one of its own neighbourhoods, so slugOf gives 'wan-chai' for both.
   */
  name: string
  /**
   * Net numbers are kept as text, so sorting them as they stand is alphabetical and puts '10'
   * before '2'. Each district has at least one, and Islands has four. No number occurs twice, even
   * between the cities: Taipei uses '1' to '10' and Hong Kong starts at '11'. A net therefore
   * points to one district without naming the city, and a new entry needs an unused number to keep
   * that true. Hong Kong's numbers have gaps, such as '12' to '14', so they cannot be worked out
   * from position.
   */
  primaryNets: string[]
  /**
   * One neighbourhood per row, six columns separated by bars. Every literal opens with a line
   * break, so splitting on line breaks yields an empty first piece to discard; there is none at
   * the end because the closing backtick follows the last row. The letters in the sixth column
   * combine, as in 'oil' for Kowloon Bay, and their order varies between rows. Where none applies
   * the final bar stays, so 'Jordan|佐敦|22.3050|114.1710|15600|' still gives six pieces, the last
   * one empty. Coordinates and price are text until parsed.
   */
  neighbourhoods: string
}

/**
 * Keyed by hongKong and taipei, the same keys that KINDS uses for its counts per city. The English
 * halves are what districts refer to, so they must stay distinct across both arrays. The district
 * lists are grouped in this same order. Every entry has at least one district; Outlying Islands
 * has just one, so dropping the Islands district would leave that territory empty. Without "as
 * const" the values are typed as plain string arrays, and a mismatch with a district is not a
 * compile error.
 */
export const TERRITORIES = {
  hongKong: ['Hong Kong Island|香港島', 'Kowloon|九龍', 'New Territories|新界', 'Outlying Islands|離島'],
  taipei: ['Taipei City|台北市', 'New Taipei City|新北市'],
}

/**
 * Latitude comes before longitude in each row: values here run from about 22.20 to 22.51 and from
 * 113.94 to 114.29, so a swapped pair shows up as an impossible latitude above 90. Prices span
 * 7600 in Cheung Chau to 45000 on The Peak. makeProjects divides a neighbourhood's price by 18500
 * for this city, which turns 26500 into a factor of about 1.43 and 11800 into about 0.64. It also
 * skips buildings whose neighbourhood kinds include v, the letter on rows such as Stanley and
 * Sheung Shui.
 */
export const HONG_KONG_DISTRICTS: DistrictSource[] = [
  {
    territory: 'Hong Kong Island',
    name: 'Central and Western|中西區',
    primaryNets: ['11'],
    neighbourhoods: `
Kennedy Town|堅尼地城|22.2816|114.1283|19500|
Sai Ying Pun|西營盤|22.2858|114.1430|20500|
Sheung Wan|上環|22.2862|114.1505|21000|o
Central|中環|22.2815|114.1575|26500|o
Mid-Levels West|西半山|22.2815|114.1465|23500|l
Mid-Levels Central|中半山|22.2765|114.1545|27500|
The Peak|山頂|22.2705|114.1500|45000|`,
  },
  {
    territory: 'Hong Kong Island',
    name: 'Wan Chai|灣仔區',
    primaryNets: ['12'],
    neighbourhoods: `
Admiralty|金鐘|22.2785|114.1655|27000|o
Wan Chai|灣仔|22.2770|114.1735|20500|o
Causeway Bay|銅鑼灣|22.2795|114.1850|20800|o
Happy Valley|跑馬地|22.2690|114.1840|22800|
Tai Hang|大坑|22.2770|114.1925|22500|`,
  },
  {
    territory: 'Hong Kong Island',
    name: 'Eastern|東區',
    primaryNets: ['14', '16'],
    neighbourhoods: `
Fortress Hill|炮台山|22.2885|114.1935|17800|
North Point|北角|22.2905|114.2005|17500|o
Quarry Bay|鰂魚涌|22.2870|114.2105|17200|ol
Tai Koo|太古|22.2855|114.2165|18400|ol
Sai Wan Ho|西灣河|22.2825|114.2215|17300|
Shau Kei Wan|筲箕灣|22.2785|114.2290|15500|p
Chai Wan|柴灣|22.2655|114.2385|14300|pi`,
  },
  {
    territory: 'Hong Kong Island',
    name: 'Southern|南區',
    primaryNets: ['18'],
    neighbourhoods: `
Aberdeen|香港仔|22.2490|114.1555|14800|p
Wong Chuk Hang|黃竹坑|22.2482|114.1680|21500|io
Ap Lei Chau|鴨脷洲|22.2420|114.1530|15600|pl
Pok Fu Lam|薄扶林|22.2625|114.1360|19500|l
Repulse Bay|淺水灣|22.2385|114.1965|31500|
Stanley|赤柱|22.2200|114.2120|26000|v`,
  },
  {
    territory: 'Kowloon',
    name: 'Yau Tsim Mong|油尖旺區',
    primaryNets: ['31', '32'],
    neighbourhoods: `
Tsim Sha Tsui|尖沙咀|22.2975|114.1725|18800|o
Jordan|佐敦|22.3050|114.1710|15600|
West Kowloon|西九龍|22.3050|114.1620|26500|ol
Yau Ma Tei|油麻地|22.3125|114.1700|15200|
Mong Kok|旺角|22.3195|114.1695|15400|o
Tai Kok Tsui|大角咀|22.3215|114.1620|16300|l`,
  },
  {
    territory: 'Kowloon',
    name: 'Sham Shui Po|深水埗區',
    primaryNets: ['40'],
    neighbourhoods: `
Sham Shui Po|深水埗|22.3305|114.1615|13900|p
Cheung Sha Wan|長沙灣|22.3355|114.1560|15400|io
Lai Chi Kok|荔枝角|22.3370|114.1475|14500|io
Mei Foo|美孚|22.3380|114.1390|14200|l
Yau Yat Tsuen|又一村|22.3335|114.1740|20500|`,
  },
  {
    territory: 'Kowloon',
    name: 'Kowloon City|九龍城區',
    primaryNets: ['34', '35', '41'],
    neighbourhoods: `
Hung Hom|紅磡|22.3050|114.1845|16200|ol
To Kwa Wan|土瓜灣|22.3170|114.1885|14800|
Ho Man Tin|何文田|22.3125|114.1810|21000|
Kai Tak|啟德|22.3235|114.1985|20500|l
Kowloon City|九龍城|22.3285|114.1905|15500|
Kowloon Tong|九龍塘|22.3360|114.1785|22500|`,
  },
  {
    territory: 'Kowloon',
    name: 'Wong Tai Sin|黃大仙區',
    primaryNets: ['43', '45'],
    neighbourhoods: `
Wong Tai Sin|黃大仙|22.3420|114.1935|13800|p
Diamond Hill|鑽石山|22.3405|114.2015|15800|lp
San Po Kong|新蒲崗|22.3355|114.1990|14200|i
Tsz Wan Shan|慈雲山|22.3490|114.2010|12500|p`,
  },
  {
    territory: 'Kowloon',
    name: 'Kwun Tong|觀塘區',
    primaryNets: ['46', '48'],
    neighbourhoods: `
Kowloon Bay|九龍灣|22.3235|114.2135|14000|oil
Ngau Tau Kok|牛頭角|22.3160|114.2190|14100|lp
Kwun Tong|觀塘|22.3120|114.2255|14900|oi
Lam Tin|藍田|22.3085|114.2345|13600|lp
Yau Tong|油塘|22.2980|114.2375|14700|lp`,
  },
  {
    territory: 'New Territories',
    name: 'Sai Kung|西貢區',
    primaryNets: ['95'],
    neighbourhoods: `
Tseung Kwan O|將軍澳|22.3075|114.2600|14800|lp
Hang Hau|坑口|22.3160|114.2650|13900|lp
Po Lam|寶琳|22.3230|114.2575|12900|lp
Clearwater Bay|清水灣|22.3200|114.2850|16500|v
Sai Kung Town|西貢市|22.3825|114.2705|14500|v`,
  },
  {
    territory: 'New Territories',
    name: 'Sha Tin|沙田區',
    primaryNets: ['88', '89', '91'],
    neighbourhoods: `
Tai Wai|大圍|22.3730|114.1780|15200|lp
Sha Tin|沙田|22.3820|114.1880|14300|olp
Fo Tan|火炭|22.3960|114.1960|13700|il
Ma On Shan|馬鞍山|22.4245|114.2320|12900|lp`,
  },
  {
    territory: 'New Territories',
    name: 'Tai Po|大埔區',
    primaryNets: ['84'],
    neighbourhoods: `
Tai Po Market|大埔墟|22.4465|114.1670|11800|lp
Tai Po Kau|大埔滘|22.4280|114.1880|14200|v
Lam Tsuen|林村|22.4570|114.1360|9200|v`,
  },
  {
    territory: 'New Territories',
    name: 'North|北區',
    primaryNets: ['80', '81', '83'],
    neighbourhoods: `
Fanling|粉嶺|22.4920|114.1390|10900|lp
Sheung Shui|上水|22.5020|114.1270|10800|lpv`,
  },
  {
    territory: 'New Territories',
    name: 'Yuen Long|元朗區',
    primaryNets: ['72', '73', '74'],
    neighbourhoods: `
Yuen Long|元朗|22.4450|114.0330|11600|lpi
Tin Shui Wai|天水圍|22.4580|114.0040|10100|lp
Kam Tin|錦田|22.4385|114.0640|9300|v`,
  },
  {
    territory: 'New Territories',
    name: 'Tuen Mun|屯門區',
    primaryNets: ['70', '71'],
    neighbourhoods: `
Tuen Mun|屯門|22.3955|113.9750|10400|lpi
Gold Coast|黃金海岸|22.3745|113.9930|11200|l
Siu Hong|兆康|22.4115|113.9790|10100|lp`,
  },
  {
    territory: 'New Territories',
    name: 'Tsuen Wan|荃灣區',
    primaryNets: ['62'],
    neighbourhoods: `
Tsuen Wan|荃灣|22.3720|114.1150|14300|oilp
Sham Tseng|深井|22.3680|114.0600|12600|l`,
  },
  {
    territory: 'New Territories',
    name: 'Kwai Tsing|葵青區',
    primaryNets: ['64', '65', '66'],
    neighbourhoods: `
Kwai Chung|葵涌|22.3620|114.1300|12200|oip
Tsing Yi|青衣|22.3555|114.1050|13100|lp`,
  },
  {
    territory: 'Outlying Islands',
    name: 'Islands|離島區',
    primaryNets: ['96', '97', '98', '99'],
    neighbourhoods: `
Tung Chung|東涌|22.2880|113.9420|11600|lp
Discovery Bay|愉景灣|22.2960|114.0130|10300|l
Mui Wo|梅窩|22.2655|113.9980|7900|v
Cheung Chau|長洲|22.2090|114.0290|7600|v
Lamma Island|南丫島|22.2260|114.1120|7800|v`,
  },
]

/**
 * Same row format as Hong Kong, but the names follow other habits. Each neighbourhood's Chinese
 * half ends in 區 while station names leave it out, so 大安區 here is 大安 in STATIONS. The English can
 * differ too: Da'an has an apostrophe and the station Daan does not, which slugOf turns into
 * 'da-an' and 'daan'. Match neighbourhoods to stations by position, not by name. Prices run from
 * 10800 to 32500, and makeProjects measures this city against 28000, so 32500 becomes a factor of
 * about 1.16.
 */
export const TAIPEI_DISTRICTS: DistrictSource[] = [
  {
    territory: 'Taipei City',
    name: 'City Centre|市中心',
    primaryNets: ['1', '2', '3'],
    neighbourhoods: `
Da'an|大安區|25.0290|121.5435|32500|ol
Xinyi|信義區|25.0345|121.5665|31500|ol
Zhongzheng|中正區|25.0335|121.5190|30500|o
Songshan|松山區|25.0525|121.5560|29500|ol
Zhongshan|中山區|25.0600|121.5330|27000|o
Datong|大同區|25.0620|121.5135|24000|
Wanhua|萬華區|25.0340|121.4985|21500|p`,
  },
  {
    territory: 'Taipei City',
    name: 'Northern Districts|北區',
    primaryNets: ['4', '5'],
    neighbourhoods: `
Shilin|士林區|25.0935|121.5265|25500|l
Beitou|北投區|25.1300|121.5000|20500|lv`,
  },
  {
    territory: 'Taipei City',
    name: 'Eastern Districts|東區',
    primaryNets: ['6', '7'],
    neighbourhoods: `
Neihu|內湖區|25.0820|121.5880|24500|oil
Nangang|南港區|25.0530|121.6060|26500|oi
Wenshan|文山區|24.9960|121.5690|21000|l`,
  },
  {
    territory: 'New Taipei City',
    name: 'Inner Districts|近郊',
    primaryNets: ['8', '9'],
    neighbourhoods: `
Banqiao|板橋區|25.0130|121.4635|19500|ol
Sanchong|三重區|25.0620|121.4860|17500|i
Yonghe|永和區|25.0095|121.5170|19800|
Xindian|新店區|24.9680|121.5405|17200|l`,
  },
  {
    territory: 'New Taipei City',
    name: 'Coast|海濱',
    primaryNets: ['10'],
    neighbourhoods: `
Tamsui|淡水區|25.1690|121.4480|10800|l`,
  },
]

/**
 * One row per station for both cities, with four columns, no closing bar and an empty first line.
 * The line tables refer to stations by English name, so that name must be unique over the whole
 * list and spelt identically there. An interchange has a single row however many lines stop at it:
 * Admiralty is listed once and appears on four lines. No column gives the city, but latitude
 * separates them, with Hong Kong below 23 and Taipei above 24. Row order is not travel order; that
 * comes from the line tables.
 */
export const STATIONS = `
Kennedy Town|堅尼地城|22.2812|114.1289
HKU|香港大學|22.2840|114.1350
Sai Ying Pun|西營盤|22.2855|114.1427
Sheung Wan|上環|22.2865|114.1519
Central|中環|22.2819|114.1582
Hong Kong|香港|22.2849|114.1583
Admiralty|金鐘|22.2789|114.1653
Wan Chai|灣仔|22.2777|114.1731
Causeway Bay|銅鑼灣|22.2803|114.1846
Tin Hau|天后|22.2823|114.1917
Fortress Hill|炮台山|22.2882|114.1937
North Point|北角|22.2913|114.2005
Quarry Bay|鰂魚涌|22.2880|114.2097
Tai Koo|太古|22.2847|114.2163
Sai Wan Ho|西灣河|22.2820|114.2221
Shau Kei Wan|筲箕灣|22.2793|114.2290
Heng Fa Chuen|杏花邨|22.2768|114.2399
Chai Wan|柴灣|22.2646|114.2370
Tsim Sha Tsui|尖沙咀|22.2976|114.1722
Jordan|佐敦|22.3050|114.1716
Yau Ma Tei|油麻地|22.3130|114.1707
Mong Kok|旺角|22.3193|114.1694
Prince Edward|太子|22.3247|114.1683
Sham Shui Po|深水埗|22.3308|114.1623
Cheung Sha Wan|長沙灣|22.3354|114.1564
Lai Chi Kok|荔枝角|22.3373|114.1482
Mei Foo|美孚|22.3378|114.1389
Lai King|荔景|22.3484|114.1262
Kwai Fong|葵芳|22.3569|114.1279
Kwai Hing|葵興|22.3632|114.1312
Tai Wo Hau|大窩口|22.3708|114.1250
Tsuen Wan|荃灣|22.3737|114.1177
Whampoa|黃埔|22.3050|114.1895
Ho Man Tin|何文田|22.3094|114.1827
Shek Kip Mei|石硤尾|22.3320|114.1688
Kowloon Tong|九龍塘|22.3370|114.1762
Lok Fu|樂富|22.3380|114.1870
Wong Tai Sin|黃大仙|22.3417|114.1939
Diamond Hill|鑽石山|22.3400|114.2016
Choi Hung|彩虹|22.3349|114.2090
Kowloon Bay|九龍灣|22.3235|114.2140
Ngau Tau Kok|牛頭角|22.3154|114.2190
Kwun Tong|觀塘|22.3122|114.2265
Lam Tin|藍田|22.3068|114.2330
Yau Tong|油塘|22.2979|114.2370
Tiu Keng Leng|調景嶺|22.3043|114.2526
Ocean Park|海洋公園|22.2486|114.1743
Wong Chuk Hang|黃竹坑|22.2480|114.1681
Lei Tung|利東|22.2421|114.1561
South Horizons|海怡半島|22.2426|114.1490
Kowloon|九龍|22.3049|114.1615
Olympic|奧運|22.3178|114.1602
Nam Cheong|南昌|22.3268|114.1536
Tsing Yi|青衣|22.3585|114.1077
Sunny Bay|欣澳|22.3318|114.0289
Tung Chung|東涌|22.2893|113.9415
Tseung Kwan O|將軍澳|22.3074|114.2600
Hang Hau|坑口|22.3156|114.2644
Po Lam|寶琳|22.3225|114.2578
Exhibition Centre|會展|22.2817|114.1757
Hung Hom|紅磡|22.3029|114.1817
Mong Kok East|旺角東|22.3222|114.1727
Tai Wai|大圍|22.3730|114.1786
Sha Tin|沙田|22.3826|114.1874
Fo Tan|火炭|22.3954|114.1983
University|大學|22.4134|114.2100
Tai Po Market|大埔墟|22.4445|114.1706
Tai Wo|太和|22.4511|114.1611
Fanling|粉嶺|22.4920|114.1387
Sheung Shui|上水|22.5011|114.1280
Lo Wu|羅湖|22.5283|114.1133
Wu Kai Sha|烏溪沙|22.4292|114.2437
Ma On Shan|馬鞍山|22.4249|114.2318
Heng On|恆安|22.4177|114.2258
Tai Shui Hang|大水坑|22.4086|114.2229
Shek Mun|石門|22.3876|114.2085
City One|第一城|22.3830|114.2037
Sha Tin Wai|沙田圍|22.3770|114.1950
Che Kung Temple|車公廟|22.3748|114.1860
Hin Keng|顯徑|22.3637|114.1710
Kai Tak|啟德|22.3304|114.1993
Sung Wong Toi|宋皇臺|22.3257|114.1913
To Kwa Wan|土瓜灣|22.3172|114.1878
East Tsim Sha Tsui|尖東|22.2952|114.1747
Austin|柯士甸|22.3039|114.1666
Tsuen Wan West|荃灣西|22.3681|114.1096
Kam Sheung Road|錦上路|22.4347|114.0635
Yuen Long|元朗|22.4459|114.0349
Long Ping|朗屏|22.4476|114.0254
Tin Shui Wai|天水圍|22.4481|114.0047
Siu Hong|兆康|22.4117|113.9790
Tuen Mun|屯門|22.3951|113.9731
Tamsui|淡水|25.1678|121.4456
Beitou|北投|25.1318|121.4986
Shipai|石牌|25.1145|121.5155
Shilin|士林|25.0935|121.5262
Jiantan|劍潭|25.0849|121.5251
Yuanshan|圓山|25.0713|121.5201
Minquan West Road|民權西路|25.0625|121.5193
Zhongshan|中山|25.0527|121.5204
Taipei Main Station|台北車站|25.0463|121.5175
Chiang Kai-Shek Memorial Hall|中正紀念堂|25.0327|121.5183
Dongmen|東門|25.0338|121.5288
Daan Park|大安森林公園|25.0333|121.5355
Daan|大安|25.0330|121.5436
Xinyi Anhe|信義安和|25.0333|121.5530
Xiangshan|象山|25.0328|121.5697
Banqiao|板橋|25.0137|121.4628
Jiangzicui|江子翠|25.0302|121.4724
Longshan Temple|龍山寺|25.0353|121.4998
Ximen|西門|25.0421|121.5083
Shandao Temple|善導寺|25.0448|121.5232
Zhongxiao Xinsheng|忠孝新生|25.0423|121.5329
Zhongxiao Fuxing|忠孝復興|25.0416|121.5438
Zhongxiao Dunhua|忠孝敦化|25.0415|121.5510
Taipei City Hall|市政府|25.0411|121.5652
Yongchun|永春|25.0408|121.5762
Kunyang|昆陽|25.0503|121.5932
Nangang|南港|25.0521|121.6066
Songshan|松山|25.0500|121.5776
Nanjing Sanmin|南京三民|25.0516|121.5638
Taipei Arena|台北小巨蛋|25.0517|121.5521
Nanjing Fuxing|南京復興|25.0522|121.5440
Songjiang Nanjing|松江南京|25.0520|121.5331
Guting|古亭|25.0264|121.5229
Gongguan|公館|25.0148|121.5343
Jingmei|景美|24.9930|121.5408
Xindian|新店|24.9578|121.5376
Taipei Zoo|動物園|24.9982|121.5795
Muzha|木柵|24.9981|121.5731
Technology Building|科技大樓|25.0261|121.5434
Dazhi|大直|25.0795|121.5468
Xihu|西湖|25.0821|121.5672
Neihu|內湖|25.0836|121.5943
Nanshijiao|南勢角|24.9900|121.5091
Dingxi|頂溪|25.0138|121.5155
Xingtian Temple|行天宮|25.0597|121.5332
Sanchong|三重|25.0556|121.4846`

/** Name, code, colour and stations in order. */
export const HONG_KONG_LINES = [
  [
    'Island Line|港島綫',
    'ISL',
    '#007DC5',
    'Kennedy Town,HKU,Sai Ying Pun,Sheung Wan,Central,Admiralty,Wan Chai,Causeway Bay,Tin Hau,Fortress Hill,North Point,Quarry Bay,Tai Koo,Sai Wan Ho,Shau Kei Wan,Heng Fa Chuen,Chai Wan',
  ],
  [
    'Tsuen Wan Line|荃灣綫',
    'TWL',
    '#E2231A',
    'Central,Admiralty,Tsim Sha Tsui,Jordan,Yau Ma Tei,Mong Kok,Prince Edward,Sham Shui Po,Cheung Sha Wan,Lai Chi Kok,Mei Foo,Lai King,Kwai Fong,Kwai Hing,Tai Wo Hau,Tsuen Wan',
  ],
  [
    'Kwun Tong Line|觀塘綫',
    'KTL',
    '#00A040',
    'Whampoa,Ho Man Tin,Yau Ma Tei,Mong Kok,Prince Edward,Shek Kip Mei,Kowloon Tong,Lok Fu,Wong Tai Sin,Diamond Hill,Choi Hung,Kowloon Bay,Ngau Tau Kok,Kwun Tong,Lam Tin,Yau Tong,Tiu Keng Leng',
  ],
  ['South Island Line|南港島綫', 'SIL', '#B5BD00', 'Admiralty,Ocean Park,Wong Chuk Hang,Lei Tung,South Horizons'],
  [
    'Tung Chung Line|東涌綫',
    'TCL',
    '#F38B00',
    'Hong Kong,Kowloon,Olympic,Nam Cheong,Lai King,Tsing Yi,Sunny Bay,Tung Chung',
  ],
  [
    'Tseung Kwan O Line|將軍澳綫',
    'TKL',
    '#7E3C93',
    'North Point,Quarry Bay,Yau Tong,Tiu Keng Leng,Tseung Kwan O,Hang Hau,Po Lam',
  ],
  [
    'East Rail Line|東鐵綫',
    'EAL',
    '#5EB7E8',
    'Admiralty,Exhibition Centre,Hung Hom,Mong Kok East,Kowloon Tong,Tai Wai,Sha Tin,Fo Tan,University,Tai Po Market,Tai Wo,Fanling,Sheung Shui,Lo Wu',
  ],
  [
    'Tuen Ma Line|屯馬綫',
    'TML',
    '#9C2E00',
    'Wu Kai Sha,Ma On Shan,Heng On,Tai Shui Hang,Shek Mun,City One,Sha Tin Wai,Che Kung Temple,Tai Wai,Hin Keng,Diamond Hill,Kai Tak,Sung Wong Toi,To Kwa Wan,Ho Man Tin,Hung Hom,East Tsim Sha Tsui,Austin,Nam Cheong,Mei Foo,Tsuen Wan West,Kam Sheung Road,Yuen Long,Long Ping,Tin Shui Wai,Siu Hong,Tuen Mun',
  ],
] as const

/**
 * Each tuple follows the layout of HONG_KONG_LINES. Stops are joined by commas without spaces, so
 * splitting on a comma gives names ready to look up in STATIONS, and no station name may contain a
 * comma. Every stop named here has a row there. Interchanges arise from repetition: Zhongshan is
 * on both R and G, and Nangang ends both BL and BR. Reordering stops changes which stations are
 * neighbours. Codes do not clash with the Hong Kong ones, and "as const" keeps the tuples
 * read-only with their literal types.
 */
export const TAIPEI_LINES = [
  [
    'Tamsui-Xinyi Line|淡水信義線',
    'R',
    '#E3002C',
    'Tamsui,Beitou,Shipai,Shilin,Jiantan,Yuanshan,Minquan West Road,Zhongshan,Taipei Main Station,Chiang Kai-Shek Memorial Hall,Dongmen,Daan Park,Daan,Xinyi Anhe,Xiangshan',
  ],
  [
    'Bannan Line|板南線',
    'BL',
    '#0070BD',
    'Banqiao,Jiangzicui,Longshan Temple,Ximen,Taipei Main Station,Shandao Temple,Zhongxiao Xinsheng,Zhongxiao Fuxing,Zhongxiao Dunhua,Taipei City Hall,Yongchun,Kunyang,Nangang',
  ],
  [
    'Songshan-Xindian Line|松山新店線',
    'G',
    '#008659',
    'Songshan,Nanjing Sanmin,Taipei Arena,Nanjing Fuxing,Songjiang Nanjing,Zhongshan,Ximen,Chiang Kai-Shek Memorial Hall,Guting,Gongguan,Jingmei,Xindian',
  ],
  [
    'Wenhu Line|文湖線',
    'BR',
    '#C48C31',
    'Taipei Zoo,Muzha,Technology Building,Daan,Zhongxiao Fuxing,Nanjing Fuxing,Dazhi,Xihu,Neihu,Nangang',
  ],
  [
    'Zhonghe-Xinlu Line|中和新蘆線',
    'O',
    '#F8B61C',
    'Nanshijiao,Dingxi,Guting,Dongmen,Zhongxiao Xinsheng,Songjiang Nanjing,Xingtian Temple,Minquan West Road,Sanchong',
  ],
] as const

/** Country; its projects' cities with position, price per square foot in the country's currency. */
export const OVERSEAS = [
  [
    'Japan|日本',
    'JP',
    'JPY',
    0.052,
    ['Tokyo|東京|35.6620|139.7360|165000', 'Osaka|大阪|34.6870|135.5010|92000', 'Fukuoka|福岡|33.5890|130.4010|68000'],
  ],
  [
    'United Kingdom|英國',
    'GB',
    'GBP',
    10.4,
    [
      'London|倫敦|51.5030|-0.0190|1050',
      'Manchester|曼徹斯特|53.4770|-2.2510|430',
      'Birmingham|伯明翰|52.4780|-1.8980|390',
    ],
  ],
  [
    'Australia|澳洲',
    'AU',
    'AUD',
    5.06,
    ['Melbourne|墨爾本|-37.8240|144.9590|1150', 'Sydney|悉尼|-33.8830|151.2060|1900'],
  ],
  ['Thailand|泰國', 'TH', 'THB', 0.24, ['Bangkok|曼谷|13.7330|100.5690|17500']],
  ['Malaysia|馬來西亞', 'MY', 'MYR', 1.84, ['Kuala Lumpur|吉隆坡|3.1520|101.7120|1450']],
] as const
