/*
 * Gives questions fixed names, which can be handed to the methods of ConfirmMgr as cmd. From there
 * the name goes to ConfirmView.Request, which keeps it as Cmd and, only for the window with a box
 * to tick, makes it the Tick of the Question. When the player ticks the box and says yes,
 * ConfirmView2 adds the name to NotTipsList. Two questions that use one name there therefore share
 * that entry, and a question that is to be remembered by itself needs a name of its own. Buttons,
 * texts and callbacks do not depend on the name; they come with the request.
 */
namespace com.game.module.Confirm;

/// <summary>Names of questions. They matter where the player may ask not to be asked again.</summary>
public static class ConfirmCommands
{
    /// <summary>
    /// Where nameof is used, the value is the constant's own spelling, so renaming the constant
    /// changes the string as well. The literals differ from their constants and survive a rename:
    /// CONVOY_REFRESH_ITEM is "CONVOY_ITEM", RingAdvancde is "RingAdvanced". Case counts when
    /// strings are compared, so Polish_Item and POLISH_ITEM are two names. For example,
    /// ShowOkAlert2 with SoulEat makes a Question whose Tick is "SoulEat", and a ticked yes adds
    /// that string to the list; ShowOkAlert with the same word leaves Tick null, and nothing is
    /// remembered.
    /// </summary>
    public const string OK_CANCEL = nameof(OK_CANCEL), OK = nameof(OK), SELECT_ONE = nameof(SELECT_ONE), DEAD = nameof(DEAD),
        BUY_VIGOUR = nameof(BUY_VIGOUR), BUY_TRUMP_SKILLPOINT = nameof(BUY_TRUMP_SKILLPOINT), DAMIN_SD = nameof(DAMIN_SD),
        RESET_COPY_COUNT = nameof(RESET_COPY_COUNT), STROE_REFRESH = nameof(STROE_REFRESH), CONNECT_SERVER_ERROR = nameof(CONNECT_SERVER_ERROR),
        WantedTaskRefresh = nameof(WantedTaskRefresh), Polish = nameof(Polish), Flower_send_by_diam = nameof(Flower_send_by_diam),
        Power_Up = nameof(Power_Up), Equip_Destory = nameof(Equip_Destory), Mark_Recycle = nameof(Mark_Recycle), RedPacket = nameof(RedPacket),
        BuyMountEvolutionGoods = nameof(BuyMountEvolutionGoods), GUARD_ACTIVE = "guardActive", Fireworks = nameof(Fireworks),
        Sprinkle = nameof(Sprinkle), ClosetStrenBuy = nameof(ClosetStrenBuy), BuyDoubleReward = nameof(BuyDoubleReward),
        Refine_equip = nameof(Refine_equip), Polish_up = nameof(Polish_up), Polish_Item = nameof(Polish_Item), stren_Item = nameof(stren_Item),
        stren_upgrade_Item = nameof(stren_upgrade_Item), ActExchange_Item = nameof(ActExchange_Item), Identify_Item = nameof(Identify_Item),
        DIGGER_BOX = nameof(DIGGER_BOX), MARK_TEN = nameof(MARK_TEN), TaskQuickFinishUseItem = nameof(TaskQuickFinishUseItem),
        TaskQuickFinishUseDiam = nameof(TaskQuickFinishUseDiam), MAIN_QUICK_FINISH = "mainQuickFinish", RESOURCE_FIGHT = nameof(RESOURCE_FIGHT),
        Revive_item = nameof(Revive_item), VipBossTips = nameof(VipBossTips), DelGuildDepotItem = nameof(DelGuildDepotItem),
        DelGuildMember = nameof(DelGuildMember), GuildFeed = nameof(GuildFeed), SoulEat = nameof(SoulEat), SoulCombine = nameof(SoulCombine),
        SoulOneKeyEat = nameof(SoulOneKeyEat), SoulCatch = nameof(SoulCatch), WingAdvanced = nameof(WingAdvanced),
        MountAdvanced = nameof(MountAdvanced), RingAdvancde = "RingAdvanced", GuardAdvanced = nameof(GuardAdvanced),
        ShenBingAdvanced = nameof(ShenBingAdvanced), CONVOY_REFRESH_ITEM = "CONVOY_ITEM", ADVENTURE_DAMIN_SD = nameof(ADVENTURE_DAMIN_SD),
        SHENSHOU_QIFU = nameof(SHENSHOU_QIFU), SHENSHOU_QIFU_3 = nameof(SHENSHOU_QIFU_3), WING_AWAKEN = nameof(WING_AWAKEN),
        GEM_CUTTING = nameof(GEM_CUTTING), BuyFightAwakeSkillGoods = nameof(BuyFightAwakeSkillGoods), DIVINATION_FLASH = nameof(DIVINATION_FLASH),
        DIVINATION_RESET = nameof(DIVINATION_RESET), GUILD_GUILDSLAY_BUYROUNDTIMES = nameof(GUILD_GUILDSLAY_BUYROUNDTIMES),
        USE_FLY_SHOE = nameof(USE_FLY_SHOE), BUY_FLY_SHOE = nameof(BUY_FLY_SHOE), POLISH_12 = nameof(POLISH_12), POLISH_ITEM = nameof(POLISH_ITEM),
        POLISH_LOCK_ITEM = nameof(POLISH_LOCK_ITEM), TASK_STAR_UPDATE = nameof(TASK_STAR_UPDATE), BRAVEDUEL_AUTO = nameof(BRAVEDUEL_AUTO),
        CONVOY_CONVOY = nameof(CONVOY_CONVOY), TRUMP_EVOLVE = nameof(TRUMP_EVOLVE), TRUMP_RELECT = nameof(TRUMP_RELECT),
        TRUMP_ADVANCED = nameof(TRUMP_ADVANCED), DANCER_ADVANCED = nameof(DANCER_ADVANCED), SPELLBOOK_ADVANCED = nameof(SPELLBOOK_ADVANCED),
        CLIMB_REWARD = nameof(CLIMB_REWARD), FIVER_REFINE_ITEM = nameof(FIVER_REFINE_ITEM), MOUNT_EVOLVE = nameof(MOUNT_EVOLVE),
        GODTREE_WATER = nameof(GODTREE_WATER), BUY_DOUBLE_MOUNT = nameof(BUY_DOUBLE_MOUNT), EXIT_COPY = nameof(EXIT_COPY),
        CHANGE_TEAM_TARGET = nameof(CHANGE_TEAM_TARGET), GEM_REFINE_BACK = "GEMREFINEBACK", GEM_REFINE_START = "GEMREFINESTART",
        GUILDSLAYFIGHT_START = "GUILDSLAYFIGHT", magic_loop_upgrade = nameof(magic_loop_upgrade), magic_loop_awaken = nameof(magic_loop_awaken),
        soul_star_refine = nameof(soul_star_refine), soul_star_fumo = nameof(soul_star_fumo), soul_star_carve = nameof(soul_star_carve),
        JOB_DUEL_BET = nameof(JOB_DUEL_BET), NewDownLoad_CommunityView = "CommunityView_ToNewDownLoad", BOSS_HOME_GO = nameof(BOSS_HOME_GO),
        CROSS_SERVER_BOSS_OK = "CROSS_SERVER_BOSSOK", CROSS_SERVER_BOSS_NO = "CROSS_SERVER_BOSSNO",
        TEAMCOPY_SINGLE_ENTER = nameof(TEAMCOPY_SINGLE_ENTER), FIELD_BOSS = nameof(FIELD_BOSS), LTC_BUY_TIME = nameof(LTC_BUY_TIME),
        MALL_PUY = "MALLPUY", TAOBAO_PUY = "TAOBAOPUY";
}
