using static com.game.consts.UIGuideConst;

namespace com.game.module.Activities;

// What asks for the player's attention: the red dots and the bubble.
public sealed partial class ExperienceMode
{
    private const byte SiegeIsOn = 2, LastOpenStateOfAdventure = 2;

    /// <summary>These want attention until they have brought all their liveness.</summary>
    public readonly uint[] dailyLivenessLimits = [UI_GUIDE_ARENA, UI_JUQINGFUBEN, UI_GUIDE_WUXINGSHILIAN, UI_GUIDE_TEAMCOPY, UI_TEAMDUNGEON, UI_CONVOY, UI_SILK_ROAD];

    public bool onceRedPoint_XSHD = true;
    public uint limitLevel = 70;

    /// <summary>The bubble comes once in a login.</summary>
    private bool One = true;

    public bool ShowQiPao { get; set; } = true;

    /// <summary>These want attention until their row has been clicked.</summary>
    public Dictionary<int, bool> OnlyClicks { get; } =
        new() { [UI_GUIDE_BOSSRANDOM] = true, [UI_CRYSTAL] = true, [UI_GUIDE_CLIMB_TOWER] = true, [UI_GUILD_CAMP_WAR] = true };

    /// <summary>These want attention while they run. The features are asked once; later changes come with the buttons' updates.</summary>
    public Dictionary<int, bool> dailyXianshiLimitHhhds => field ??= new()
    {
        [UI_STAR_WAR] = StarWarMode.Instance.IsStart,
        [UI_GUIDE_QUIZ] = QuizMode.Instance.ShowTips,
        [UI_GUILD_ROBBER] = GuildMode.Instance.RobberIsOpen,
        [UI_GUIDE_DALUANDOU] = PVPLuanDouMode.Instance.ShowTips,
        [UI_GUIDE_GUILD_BATTLE] = GuildBattleMode.Instance.ShowTips,
        [UI_BRAVE_DUEL] = BraveDuelMode.Instance.isStart,
        [UI_GUIDE_PVPDUEL] = PVPDuelMode.Instance.ShowTips,
        [UI_GUILD_SIEGEVIEW] = SiegeMode.Instance.state == SiegeIsOn,
        [UI_SKY_DROP_ITEM] = ResourceFightMode.Instance.IsSkyDropItemOpen,
    };

    /// <summary>A chest can be claimed.</summary>
    public bool IsShowTips
    {
        get
        {
            if (CurLivenessValue == 0) return false;
            foreach (var chest in ls)
                if (CanClaim(chest)) return true;
            return false;
        }
    }

    /// <summary>Liveness feeds the stone long before its tab opens; no dot points at it until then.</summary>
    public bool CanRaiseStone => IsShowStoneTips && HasLevelFor(UI_GODSTONE);

    public bool IsShowTipsNew => GetActList().Exists(activity => HasLevelFor(activity.id) && WantsAttention(activity)) || IsShowTips || IsShowStoneTips;

    public bool IsClaimed(SysLivenessVo chest) => RewardInfo.ContainsKey((ushort)chest.unikey);

    public bool CanClaim(SysLivenessVo chest) => chest.unikey <= CurLivenessValue && !IsClaimed(chest);

    public bool CheckRedPoint() => (datas ?? GetActList()).Find(static activity => CheckIsOpen(activity.id)) is { } first && (first.type != Timed || onceRedPoint_XSHD);

    [At(LevelGained.Activities)]
    public void checkQiPqoTips()
    {
        var hasWork = MeVo.instance.Level >= limitLevel
            && Table.Exists(static activity => BringsLiveness(activity) && GameConfig.isFuncOpen(activity.id) && !CheckIsOver((uint)activity.id));
        if (!hasWork) ShowQiPao = false;
        else if (One)
        {
            ShowQiPao = true;
            One = false;
        }
    }

    [At(MainDot.Activities)]
    private bool HasNews() => IsShowTips || isshowFindBackTips || CanRaiseStone;

    private bool WantsAttention(SysDailyActivityVo activity)
    {
        var (id, done) = (activity.id, ProgressOf(activity));
        if (dailyLivenessLimits.Contains((uint)id) && (done?.value ?? 0) < activity.max) return true;
        if (OnlyClicks.GetValueOrDefault(id) && id switch
            {
                UI_GUIDE_BOSSRANDOM or UI_CRYSTAL => (done?.count ?? 0) < activity.limit,
                UI_GUIDE_CLIMB_TOWER => MayClimbOn(),
                _ => true,
            }) return true;
        if (id == UI_SILK_ROAD && TaskModel.Instance.GetTaskSilkRoad() is [{ Statu: TaskStatu.StatuUnAccept }, ..]) return true;
        if (dailyXianshiLimitHhhds.GetValueOrDefault(id)) return true;
        return id == UI_GUIDE_ADVENTURE && AdventureMode.Instance.SortActiveAdventures is [{ status: <= LastOpenStateOfAdventure }, ..];
    }

    private static bool MayClimbOn() =>
        BaseDataMgr.instance.GetTower(ClimbTowerMode.Instance.MapId) is not { } floor
        || MeVo.instance.Level >= (BaseDataMgr.instance.GetMapVo((uint)floor.map_id)?.lvl ?? 0);
}
