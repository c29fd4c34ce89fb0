/**
 * Each team's emblem: alias, two colours, a motif and an optional pattern. The motifs refer to a
 * place or a mood; none copies a club's own logo.
 */
export const leagues = {
  nbaLogo: `
    ATL C8102E FDB927 wing; BKN 23242B FFFFFF bridge stripes; BOS 007A33 E8D5A0 leaf; CHA 1D8CAB 3A2A78 gem;
    CHI CE1141 1B1B1F tower split; CLE 6F263D FFB81C crown; DAL 0053BC B8C4CA star; DEN 0E2240 FEC524 peak;
    DET 1D42BA C8102E gear halves; GS 1D428A FFC72C wave; HOU CE1141 C4CED4 flame; IND 002D62 FDBB30 wheel;
    LAC 1D428A C8102E anchor halves; LAL 552583 FDB927 stars; MEM 12173F 5D76A9 drop; MIA 98002E F9A01B sun;
    MIL 00471B EEE1C6 tree; MIN 0C2340 78BE20 snow; NO 0C2340 B4975A moon; NY F58426 006BB6 tower split;
    OKC 007AC1 EF3B24 bolt sash; ORL 0077C0 C4CED4 gem; PHI 006BB6 ED174C arrow quarters; PHO 1D1160 E56020 flame;
    POR 23242B E03A3E tree sash; SA 33363F C4CED4 star; SAC 5A2D81 A7B4BD horns; TOR CE1141 1B1B1F snow halves;
    UTA 002B5C F9A01B peak rays; WAS 002B5C E31837 tower hoops`,
  cbaLogo: `
    BFD 0B5FA5 FFD23F star; BJD 1455A4 FFFFFF tower; BYR C21F30 FFD23F bolt; FFL 7A1FA2 FFC200 leaf;
    FJS D7282F FFFFFF wave; GST 0A7E8C F2C14E wing; JDR 1E7A46 FFE066 drop; JMK 0E8A5F FFFFFF peak;
    JNT 2D2F92 FF8E00 anchor; LFL B5121B FFD23F flame; QDE E8641B 1B2A4A eye; SBD 0057A8 FF5A36 gear;
    SBW 1B7F3B FFFFFF sun; SGS 5B2A86 FFC94D crown; SHL F08A00 1B1B1F horns; SHS D4002A FFFFFF wheel;
    TRG 008C95 FFE066 anchor; XFT 8E1B1B F4B942 moon; ZGB 0B3D91 E8ECF5 bridge; ZGL D9A400 1F2230 claw`,
  eplLogo: `
    ARS DB0007 F2D8A7 arrow; BOR B50E12 1B1B1F stars stripes; BUR 6C1D45 99D6EA leaf; CFC 034694 FFFFFF gem;
    CRY 1B458F C4122E tower stripes; EVE 003399 FFFFFF wave chevron; HUL F5A12D 1B1B1F anchor stripes; LEI 0053A0 FDBE11 sun;
    LIV C8102E F6EB61 flame; MID E11B22 FFFFFF gear chief; MNC 6CABDD FFFFFF wheel; MNU DA291C FBE122 star sash;
    SOT D71920 FFFFFF tree stripes; STO E03A3E FFFFFF drop stripes; SUN EB172B FFFFFF bridge stripes; SWA 2B2E38 FFFFFF wing;
    TOT 132257 E8ECF5 crown; WAT FBEE23 1B1B1F leaf sash; WBA 122F67 FFFFFF tree stripes; WHU 7A263A 1BB1E7 gear chief`,
  llgLogo: `
    ALA 0761AF FFFFFF peak stripes; ATH EE2523 FFFFFF tree stripes; ATM CB3524 FFFFFF stars stripes; BET 0BB363 FFFFFF crown stripes;
    CELTA 8AC3EE E5254E sun; DEP 0E5CAA FFFFFF anchor stripes; EIB 8C1D40 2A63B8 gear halves; ESP 007FC8 FFFFFF wave stripes;
    FCB A50044 004D98 star halves; GRA C8102E FFFFFF leaf hoops; LEG 0A6CB5 FFFFFF moon sash; LPM FFE400 0057A8 sun chief;
    MAL 4A7FC1 FFFFFF drop stripes; OSA D91A21 0A346F horns chief; RMA F3F4F9 D9A520 crown sash; RSO 0067B1 FFFFFF wave stripes;
    SEV F3F4F9 D4001F tower chief; SPO D8141D FFFFFF bridge stripes; VAL F3F4F9 F18E00 wing sash; VIL FFE667 005187 gem`,
  uclLogo: `
    ARS DB0007 F2D8A7 arrow; ATM CB3524 FFFFFF stars stripes; BAS E2001A 004C97 gear halves; BAY DC052D 0066B2 gem sash;
    BEN E1001A FFFFFF sun; BES 23242B FFFFFF claw stripes; BMG 1B1B1F 6FBF44 leaf chevron; BRU 0070B8 1B1B1F bridge stripes;
    BVB FDE100 1B1B1F gear sash; CEL 018749 FFFFFF leaf hoops; CSK 0B3C8C E2001A star halves; DIN 0A4EA2 FFFFFF peak;
    DYN 1F5FBF FFFFFF wheel chief; FCB A50044 004D98 star halves; JUV 1B1B1F FFFFFF horns stripes; KOB F3F4F9 0B4EA2 wave chief;
    LEG 00643F FFFFFF tower sash; LEI 0053A0 FDBE11 sun; LEV E32221 1B1B1F drop halves; LUD 00843D FFFFFF tree stripes;
    LYO F3F4F9 DA001A flame chief; MNC 6CABDD FFFFFF wheel; MON E51B22 FFFFFF crown split; NAP 12A0D7 FFFFFF wave;
    POR 00428C FFFFFF anchor stripes; PSG 004170 DA291C tower stripes; PSV ED1C24 FFFFFF wheel stripes; RMA F3F4F9 D9A520 crown sash;
    ROS FFD200 0A4EA2 sun chief; SEV F3F4F9 D4001F tower chief; SPO 008057 FFFFFF moon hoops; TOT 132257 E8ECF5 crown`,
  cslLogo: `
    GEVE D2232A FFD23F wing; GHZ C8102E FFFFFF bolt sash; GUO 0B7A3E FFD23F leaf; GZF 0A4EA2 FFFFFF wave;
    HCF 17479E F58220 horns; HEN C8102E 1B1B1F tower stripes; JSU 0055A4 FFD23F gem; LIA 004C97 E31837 anchor;
    LIF 1E3F8F FF8E00 peak; QUA F3F4F9 D7282F drop chief; SHE 0054A6 FFFFFF sun; SSH D71920 FFFFFF crown;
    SLT F58220 FFFFFF flame sash; TED 0072BC FFFFFF bridge stripes; YAN C8102E FFD23F star hoops; YAT 00529B 8DC63F wheel`,
  afcLogo: `
    AHL 00A651 FFFFFF tower; AHLS E2231A FFFFFF flame; AIN 6A1B9A FFFFFF eye; ANT 7D2248 F2C14E claw;
    EST 0A4EA2 FFFFFF crown; GEVE D2232A FFD23F wing; FRO 1D5DAB 1B1B1F snow; HIL 0067B9 FFFFFF moon;
    JEJ F26522 1B1B1F peak; JSU 0055A4 FFD23F gem; KHU 00843D E31837 wave; LEK FFD23F 0B4EA2 sun;
    MTU E4002B FFFFFF bolt stripes; PER C8102E FFFFFF star; RED D0021B 1B1B1F gem stripes; SHE 0054A6 FFFFFF sun`,
  'lolLogo/lpl': `
    EDG 23242B E60012 sword; GT 1F6FEB FFD23F gear; IG 2B2E38 F2F4FA eye; IM E0A100 1F2230 crown;
    LGD 0B6FB8 FFFFFF drop; NB 3A2FA0 FFC200 flame; OMG 1B1B1F F2F4FA arrow; QG D4002A FFFFFF wing;
    RNG C9A227 1B1B1F crown; Snake 0E8A5F D6FF4A fang; VG 1B2A6B 35CEFC wing; WE D7282F 1B1B1F bolt;
    YM 17181F 8F96AD moon; DAN FF6B00 1F2230 star`,
  'lolLogo/lck': `
    AFs 00A3E0 1F2230 wing; BBQ D6451B FFD23F flame; JAG 1F8A4C FFD23F claw; KDM 6C2BD9 FFFFFF gem;
    KT D7001D FFFFFF wheel; LZ 1A2436 5A6C8F arrow; MVP 0066CC FFD23F star; ROX E8772E 1F2230 fang;
    SKTT1 E2012D F4B942 wing; SSG 16275E 4968B0 sword`,
  'lolLogo/lcsNA': `
    C9 1B9CE5 FFFFFF drop; CLG 17355F 5180B8 sword; DIG E8B400 1F2230 eye; FLY 0B8F6A FFFFFF wing;
    FOX 0B3D91 F58220 fang; IMT 00A79D 1F2230 gem; TL 13233F 3C5D92 horns; P1 B41F2E F2F4FA flame;
    NV 1D1F27 7C8296 bolt; TSM 202228 868C9E crown`,
  'lolLogo/lcsEU': `
    FNC FF5900 1F2230 sun; G2 2B2E38 E4002B claw; GIA 0F5FB5 FFD23F peak; H2K 7A1FA2 35CEFC gem;
    MSF D0112B FFFFFF eye; OG 15284A 5379B4 anchor; ROC 1F2230 F2C14E rocket; SPY 008C95 FFFFFF gear;
    UOL F062A6 35CEFC star; VIT FFD400 1F2230 leaf`,
  dota2Logo: `
    EG 1B2F6B F2F4FA star; fL 1F2D1F 6F8F6A leaf; IG 1D1F27 7C8296 eye; NB 3A2FA0 FFC200 flame;
    NP 0A7E8C FFFFFF peak; OG 0F6E4F 8DF0C9 gem; Secret 191A20 80869A moon; Alliance 0C8A43 FFFFFF wheel;
    CG E8641B 1F2230 fang; Empire B5121B FFD23F crown; Mouz D4002A 1B1B1F claw; Na'Vi FFE100 1F2230 arrow;
    VP E8742B 1F2230 horns; Vega 0A5FD8 FFFFFF star`,
  kplLogo: `
    AG E0B000 1F2230 crown; AS C8102E FFFFFF arrow; DL 3B2FBF 35CEFC bolt; GK 1F7A8C FFFFFF sword;
    JC 0E8A5F FFE066 leaf; QGHappy D4002A FFC94D wing; SC 5B2A86 FFFFFF drop; WF 2E86DE FFFFFF wave;
    XQ FF8E00 1F2230 star; YTG 0B5FA5 FFD23F sun; eStar 1B2A6B FFC200 stars; sViper 1C2E22 64876F fang`,
} as const;

export type Folder = keyof typeof leagues;

/** Names too long for one line at the size of a game list. */
export const twoLines: Record<string, readonly string[]> = {
  CELTA: ['CEL', 'TA'],
  SKTT1: ['SKT', 'T1'],
  Snake: ['SNA', 'KE'],
  QGHappy: ['QG', 'HAPPY'],
  eStar: ['e', 'STAR'],
  sViper: ['s', 'VIPER'],
  Secret: ['SEC', 'RET'],
  Alliance: ['ALLI', 'ANCE'],
  Empire: ['EMP', 'IRE'],
  "Na'Vi": ['NA', 'VI'],
};

/** Emblems that need a bright variant for dark backgrounds, and the folder of that variant. */
export const ownDarkArt: Partial<Record<Folder, { aliases: readonly string[]; folder: string }>> = {
  'lolLogo/lpl': { aliases: ['YM'], folder: 'lolLogo/icon_for_scoreboard' },
  'lolLogo/lck': { aliases: ['LZ', 'SSG'], folder: 'lolLogo/icon_for_scoreboard' },
  'lolLogo/lcsNA': { aliases: ['CLG', 'TL', 'NV', 'TSM'], folder: 'lolLogo/icon_for_scoreboard' },
  'lolLogo/lcsEU': { aliases: ['OG'], folder: 'lolLogo/icon_for_scoreboard' },
  dota2Logo: { aliases: ['fL', 'IG', 'Secret'], folder: 'dota2Logo' },
  kplLogo: { aliases: ['sViper'], folder: 'kplLogo' },
};
