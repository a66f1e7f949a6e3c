/*
 * Declares row types that mostly carry nothing but the unsigned field unikey, so that code naming
 * them still compiles. A caller has to allow for an empty answer and for a failed lookup by key
 * before it touches a field. SysFunSetVo and SysFunVo have no unikey at all, so generic code must
 * not assume that field on every type. A few others, such as SysLoveBabyRrainVo and SysPowerSuit,
 * also declare data fields. SysPower, at the end, is the widest of them.
 */
namespace com.game.data;

// Rows of features that the design file does not fill: asking for one answers nothing or, by key, fails.
// They keep their names for the panels and scripts that test for a table before they use it.

public partial class SysAchieveVo { public uint unikey; }
public partial class SysChallengeGodReward { public uint unikey; }
public partial class SysClosetVo { public uint unikey; }
public partial class SysColorVo { public uint unikey; }
public partial class SysConfigVo { public uint unikey; }
public partial class SysCopyMapVo { public uint unikey; }
public partial class SysCopyPointVo { public uint unikey; }
public partial class SysCrossServerBossVo { public uint unikey; }
public partial class SysDaemonislandVo { public uint unikey; }
public partial class SysDailyBuffVo { public uint unikey; }
public partial class SysDailyDescVo { public uint unikey; }
public partial class SysDeedVo { public uint unikey; }
public partial class SysDungeonHelpVo { public uint unikey; }
public partial class SysEffectVo { public uint unikey; }
public partial class SysElixir { public uint unikey; }
public partial class SysEquipPolishTargetVo { public uint unikey; }
public partial class SysEquipStrTargetVo { public uint unikey; }
public partial class SysEquipTrans { public uint unikey; }
public partial class SysEquipTransTarget { public uint unikey; }
public partial class SysExchangeVo { public uint unikey; }
public partial class SysExploration { public uint unikey; }
public partial class SysForest { public uint unikey; }
public partial class SysFunSetVo { public int mapType; public string funs; }
public partial class SysFunVo { public string id, name; }
public partial class SysGemCarve { public uint unikey; }
public partial class SysGrowTaskVo { public uint unikey; }
public partial class SysGuardVo { public uint unikey; }
public partial class SysGuildAnimalVo { public uint unikey; }
public partial class SysGuildBossRewardVo { public uint unikey; }
public partial class SysGuildBossVo { public uint unikey; }
public partial class SysKingwarFinals { public uint unikey; }
public partial class SysKingwarRank { public uint unikey; }
public partial class SysLevelVo { public uint unikey; }
public partial class SysLoveBabyLvlVo { public uint unikey; }
public partial class SysLoveBabyRrainVo { public uint unikey, id, type, price, exp; public uint[] reward; }
public partial class SysMarkGrowUpVo { public uint unikey; }
public partial class SysMarkVo { public uint unikey; }
public partial class SysMediaGiftVo { public uint unikey; }
public partial class SysMonsterAi { public uint unikey; }
public partial class SysMountGrow { public uint unikey; }
public partial class SysOnlineBoxOpen { public uint unikey; }
public partial class SysOpenHoleVo { public uint unikey; }
public partial class SysPetEquipTargetVo { public uint unikey; }
public partial class SysPowerGrowUp { public uint unikey; public int level, exp; }
public partial class SysPowerOrderVo { public uint unikey; }
public partial class SysPowerStarVo { public uint unikey; }
public partial class SysPowerSuit { public uint unikey; public int id; public string name, group, effect; public int fight_point; }
public partial class SysRefine { public uint unikey; }
public partial class SysRefineryAttVo { public uint unikey; }
public partial class SysRefineryVo { public uint unikey; }
public partial class SysRefineVo { public uint unikey; public int value; }
public partial class SysSeedMallVo { public uint unikey; }
public partial class SysSeedVo { public uint unikey; }
public partial class SysSoulChest { public uint unikey; }
public partial class SysSoulColor { public uint unikey; }
public partial class SysSoulExchange { public uint unikey; }
public partial class SysSoulExp { public uint unikey; }
public partial class SysSpiritVo { public uint unikey; }
public partial class SysStoryBgVo { public uint unikey; }
public partial class SysStoryChapterVo { public uint unikey; }
public partial class SysStoryTalkListVo { public uint unikey; }
public partial class SysStrongerVo { public uint unikey; }
public partial class SysSummonBossVo { public uint unikey; }
public partial class SystemBuffVo { public uint unikey; }
public partial class SysTianGongGrowUpVo { public uint unikey; }
public partial class SysTianGongSuitVo { public uint unikey; }
public partial class SysTianGongVo { public uint unikey; }
public partial class SysTreasure { public uint unikey; }
public partial class SysTrumpAssistSpaceVo { public uint unikey; }
public partial class SysTrumpAssistVo { public uint unikey; }
public partial class SysTrumpFetter { public uint unikey; }
public partial class SysTrumpGropUp { public uint unikey; }
public partial class SysTrumpMarkGrowUpVo { public uint unikey; }
public partial class SysTrumpMarkVo { public uint unikey; }
public partial class SysTrumpSuit { public uint unikey; }
public partial class SysVipMallLimitVo { public uint unikey; }
public partial class SysVipMallVo { public uint unikey; }
public partial class SysWandVo { public uint unikey; }
public partial class SysWeaponChangeVo { public uint unikey; }
public partial class SysWeaponForgeVo { public uint unikey; }
public partial class SysWingAwakeVo { public uint unikey; }
public partial class SysWingChangeVo { public uint unikey; }
public partial class SysWingSendVo { public uint unikey; }
public partial class SysZifuGrowUpVo { public uint unikey; }
public partial class SysZifuLimitVo { public uint unikey; }
public partial class SysZifuRobberyVo { public uint unikey; }
public partial class SysZifuUnlockVo { public uint unikey; }

public partial class SysPower
{
    /// <summary>
    /// Unsigned, while id below is signed; the two are separate numbers, and nothing in the class
    /// keeps them equal.
    /// </summary>
    public uint unikey;
    /// <summary>
    /// An int, so it can be compared directly with SysPowerSuit.id, whereas SysFunVo.id is a string
    /// and would need parsing.
    /// </summary>
    public int id;
    public string name;
    /// <summary>
    /// Six ints in one declaration: swapping two of them, for example icon and down_icon, still
    /// compiles and shows up only at run time.
    /// </summary>
    public int big_icon, down_icon, icon, quality, color, type;
    /// <summary>
    /// One text value, not an array like the attributes of many other rows, so it has to be parsed
    /// and may be null on a row that was not filled.
    /// </summary>
    public string attr;
    /// <summary>
    /// suit is a plain number with no reference to a SysPowerSuit object, so a matching row must be
    /// looked up and may be absent. exp_ratio is an int too: multiply before dividing, since 50 /
    /// 100 * 200 gives 0 while 50 * 200 / 100 gives 100.
    /// </summary>
    public int self_exp, exp_ratio, suit;
    /// <summary>
    /// Stored as text and not evaluated by this class; here it is a string, while SysMapVo.formula
    /// is an int, so the two cannot be exchanged.
    /// </summary>
    public string formula;
}
