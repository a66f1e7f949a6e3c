using com.game;
using com.game.Public.core;

namespace Lanternvale.Tests.Framework;

/// <summary>
/// The order in which the controls come to life, those of features to come included. Several may hear one message, so it must not hang
/// on chance: a new control finds its number here.
/// </summary>
public class ControlOrderTests
{
    private const string OnConnect = """
        BaseLuaControl MapControl LoginControl GoodsControl WarehouseControl RoleControl EquipSetControl FightAwakeControl HalidomControl
        LordTreasureControl Equip1Control AwardControl ChatControl MailControl StoreControl SystemSettingControl ArenaControl BossControl
        GoldBoxControl GoldHitControl LuckWandControl TreasureControl ActivityControl GuildControl GuildRedPacketControl VIPControl
        LuckDrawControl BuffControl ClimbTowerControl PVPDuelControl AdventureControl TrumpChoiceControl GuardControl DailyGoalControl
        LoginAwardControl RankControl QuizControl GuildBossControl BossRandomControl FiveRefineControl BraveDuelControl
        GiftLuckyRouletteControl TeamCopyControl WingControl MountAdvanceControl ShenBingControl RuneControl FlowerControl TrumpControl
        TeamControl LingBaoGroupControl RedPacketControl GuildBattleControl ExplorationControl ChangeNameControl MarkControl
        TrumpMarkControl GuardSpriteControl GuildSlayControl TaskControl RecycleShopControl ExperienceControl KingWarControl ClosetControl
        MallControl DiggerControl ConstellationControl LoveControl StarMazeControl GoodsSendControl LoveMissionControl MarryRingControl
        ResourceFightControl MeditationControl PVPPKControl FameControl EquipZhuanXiControl SoulControl RedTowerControl CrossBossControl
        RedPacketReplayControl InvestPlanControl SilkRoadControl MedicineControl AchievementControl PartyControl StarWarControl
        TeamDungeonControl PrisonControl GiftSevenDayControl CommunityControl CampControl FoodShopControl SiegeControl MuseControl
        ElfControl HpMpFlowControl DragonSpiritViewControl SurpriseChestControl LevelingPlaceControl TreasureBagControl RechangeAddControl
        GodTreeControl ChapterControl DancerControl GiftLotteryControl LimitTimeChallengeControl HolidayCelebrationsControl
        GemRefineControl ZeroGiftController HellBossControl GuildRiftControl SoulStarControl ContractControl MagicLoopControl
        JobDuelControl RebornMaskControl TwelveHolyWarControl
        """;

    /// <summary>These are made when the player first sees the world, between the first requests of the features.</summary>
    private static readonly Dictionary<string, int> OnFirstEntry = new()
    {
        ["CopyControl"] = 400, ["TaskControl"] = 401, ["SkillControl"] = 402, ["FriendControl"] = 403, ["ExchangeControl"] = 404,
        ["PolishControl"] = 405, ["ShenMoDianControl"] = 406, ["PVPLuanDouControl"] = 407, ["PowerControl"] = 408,
        ["PrimordialSpiritControl"] = 409, ["SynthesisControl"] = 410, ["ZiFuControl"] = 411, ["MarryControl"] = 412,
        ["CollectControl"] = 413, ["MountControl"] = 414, ["RebornControl"] = 600, ["DailyDungeonControl"] = 601,
        ["GoddessLightControl"] = 602, ["WildBossControl"] = 603, ["ConvoyControl"] = 604, ["BossBookControl"] = 605,
        ["MPAutomaticKillControl"] = 606, ["MarrySeekControl"] = 607, ["SpellbookControl"] = 608, ["BreakfastControl"] = 609,
        ["CrossTeamDuelControl"] = 1000, ["GitCornucopiaControl"] = 1100,
    };

    [Fact]
    public void Every_control_has_its_place()
    {
        var places = OnConnect.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
        foreach (var type in typeof(Main).Assembly.GetTypes())
        {
            foreach (MadeOnConnectAttribute made in type.GetCustomAttributes(typeof(MadeOnConnectAttribute), false))
                Assert.Equal((type.Name, Array.IndexOf(places, type.Name)), (type.Name, made.Order));
            foreach (AtAttribute made in type.GetCustomAttributes(typeof(AtAttribute), false))
                if (made.Moment == Moment.FirstEntry) Assert.Equal((type.Name, OnFirstEntry.GetValueOrDefault(type.Name, -1)), (type.Name, made.Order));
        }
    }
}
