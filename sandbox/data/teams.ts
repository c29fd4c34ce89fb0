import { SportsIdMap } from '@/foundation/codes/sports';

/**
 * The teams of each league: alias, and the Chinese name when the league has given one.
 * "ZBX" has no logo in the app, so that the media host's generated badge is exercised too.
 */
const table: Record<number, string> = {
  [SportsIdMap.NBA]: `ATL 老鹰, BKN 篮网, BOS 凯尔特人, CHA 黄蜂, CHI 公牛, CLE 骑士, DAL 独行侠, DEN 掘金,
    DET 活塞, GS 勇士, HOU 火箭, IND 步行者, LAC 快船, LAL 湖人, MEM 灰熊, MIA 热火, MIL 雄鹿, MIN 森林狼,
    NO 鹈鹕, NY 尼克斯, OKC 雷霆, ORL 魔术, PHI 76人, PHO 太阳, POR 开拓者, SA 马刺, SAC 国王, TOR 猛龙,
    UTA 爵士, WAS 奇才`,
  [SportsIdMap.CBA]: `BFD 八一, BJD 北京, BYR 北控, FFL 佛山, FJS 福建, GST 广州, JDR 江苏, JMK 吉林, JNT 天津,
    LFL 辽宁, QDE 青岛, SBD 深圳, SBW 山东, SGS 上海, SHL 四川, SHS 山西, TRG 新疆, XFT 浙江, ZGB 广东,
    ZBX 新城`,
  [SportsIdMap.EPL]: `ARS 阿森纳, BOR 伯恩茅斯, BUR 伯恩利, CFC 切尔西, CRY 水晶宫, EVE 埃弗顿, HUL 赫尔城,
    LEI 莱斯特城, LIV 利物浦, MID 米德尔斯堡, MNC 曼城, MNU 曼联, SOT 南安普顿, STO 斯托克城, SUN 桑德兰,
    SWA 斯旺西, TOT 热刺, WAT 沃特福德, WBA 西布朗, WHU 西汉姆联`,
  [SportsIdMap.UCL]: `ARS 阿森纳, ATM 马竞, BAS 巴塞尔, BAY 拜仁, BEN 本菲卡, BES 贝西克塔斯, BMG 门兴, BRU 布鲁日,
    BVB 多特蒙德, CEL 凯尔特人, FCB 巴塞罗那, JUV 尤文图斯, LEV 勒沃库森, LYO 里昂, MNC 曼城, MON 摩纳哥,
    NAP 那不勒斯, POR 波尔图, PSG 巴黎, RMA 皇马, SEV 塞维利亚, TOT 热刺, LUD, ROS`,
  [SportsIdMap.LLG]: `ALA 阿拉维斯, ATH 毕尔巴鄂, ATM 马竞, BET 贝蒂斯, CELTA 塞尔塔, DEP 拉科鲁尼亚, EIB 埃瓦尔,
    ESP 西班牙人, FCB 巴塞罗那, GRA 格拉纳达, LEG 莱加内斯, LPM 拉斯帕尔马斯, MAL 马拉加, OSA 奥萨苏纳,
    RMA 皇马, RSO 皇家社会, SEV 塞维利亚, SPO 希洪竞技, VAL 瓦伦西亚, VIL 比利亚雷亚尔`,
  [SportsIdMap.CSL]: `GEVE 广州, GHZ 贵州, GUO 北京, GZF 富力, HCF 河北, HEN 河南, JSU 江苏, LIA 辽宁, LIF 重庆,
    QUA 天津, SHE 上海, SSH 申花, SLT 山东, TED 泰达, YAN 延边, YAT 长春`,
  [SportsIdMap.AFC]: `AHL 阿赫利, AIN 艾因, ANT 蔚山, EST 德黑兰, GEVE 广州, FRO 川崎, HIL 希拉尔, JEJ 济州,
    JSU 江苏, KHU 多哈, LEK 塔什干, MTU 武里南, PER 波斯波利斯, RED 浦和, SHE 上海, ZBX 新城联`,
  [SportsIdMap.FWC]: `I_ARG 阿根廷, I_AUS 澳大利亚, I_BEL 比利时, I_BRA 巴西, I_COL 哥伦比亚, I_CRC 哥斯达黎加,
    I_CRO 克罗地亚, I_DEN 丹麦, I_EGY 埃及, I_ENG 英格兰, I_ESP 西班牙, I_FRA 法国, I_GER 德国, I_IRN 伊朗,
    I_ISL 冰岛, I_JPN 日本, I_KOR 韩国, I_KSA 沙特, I_MAR 摩洛哥, I_MEX 墨西哥, I_NGA 尼日利亚, I_PAN 巴拿马,
    I_PER 秘鲁, I_POL 波兰, I_POR 葡萄牙, I_RUS 俄罗斯, I_SEN 塞内加尔, I_SRB 塞尔维亚, I_SUI 瑞士,
    I_SWE 瑞典, I_TUN 突尼斯, I_URU 乌拉圭`,
  [SportsIdMap.LOL]: `EDG, GT, IG, IM, LGD, NB, OMG, QG, RNG, Snake, VG, WE, YM, ZBX 晨星, AFs, BBQ, JAG, KDM, KT,
    LZ, MVP, ROX, SKTT1, SSG`,
  [SportsIdMap.DOTA2]: `EG, fL, IG, NB, NP, OG, Secret, Alliance, CG, Empire, Mouz, Na'Vi, VP, ZBX 晨星`,
  [SportsIdMap.KOG]: `AG, AS, DL, GK, JC, QGHappy, SC, WF, XQ, YTG, eStar, ZBX 晨星`,
};

export type TeamName = { alias: string; aliasZhCn?: string };

export const teamNames = (sportsId: number): TeamName[] =>
  table[sportsId].split(',').map(entry => {
    const [alias, aliasZhCn] = entry.trim().split(' ');
    return { alias, aliasZhCn };
  });

/** E-sports matches belong to tournaments; each keeps to its own teams. */
export const tournaments: Record<
  number,
  { name: string; nameZhCn: string; teams: [number, number] }[]
> = {
  [SportsIdMap.LOL]: [
    { name: 'LPL', nameZhCn: 'LPL春季赛', teams: [0, 14] },
    { name: 'LCK', nameZhCn: 'LCK春季赛', teams: [14, 24] },
    { name: 'MSI', nameZhCn: '季中邀请赛', teams: [0, 24] },
    { name: 'DEMACIA', nameZhCn: '城市杯', teams: [0, 14] },
  ],
  [SportsIdMap.DOTA2]: [
    { name: 'MAJOR', nameZhCn: '冬季特级锦标赛', teams: [0, 14] },
    { name: 'DAC', nameZhCn: '亚洲邀请赛', teams: [0, 14] },
  ],
  [SportsIdMap.KOG]: [
    { name: 'KPL', nameZhCn: 'KPL春季赛', teams: [0, 12] },
    { name: 'KCC', nameZhCn: '冠军杯', teams: [0, 12] },
  ],
};
