using static com.game.consts.UIGuideConst;

namespace com.game.module.Activities;

// The way from an activity to its feature.
public sealed partial class ExperienceMode
{
    /// <summary>This and a type of task lead to the tasks of that type.</summary>
    private const int TaskEntries = 10000;

    private const uint GuildMap = 42000, QuarryMap = 60020;

    /// <summary>The activities whose opening has been announced in this login.</summary>
    public readonly Dictionary<int, SysDailyActivityVo> ActivityDic = [];

    /// <summary>What has begun before the player had the level for it.</summary>
    private readonly Dictionary<int, Func<bool>> news = [];

    /// <summary>The window has opened by itself after the login; other pop-ups wait for it.</summary>
    public bool isOpenLogview { get; set; }

    private static bool HasGuild => MeVo.instance.guildId != 0;

    /// <summary>For scripts.</summary>
    public static bool CheckShowQuitTips(ClickCallback callBack) => MapMode.AsksToLeave(callBack);

    public void OpenExperieItem(int type)
    {
        if (type is >= TaskEntries and <= TaskEntries + (int)TaskType.Max)
        {
            var task = (TaskType)(type - TaskEntries);
            TaskUtil.LeaveFor(TaskModel.Instance.GetTaskVoByType(task), () =>
            {
                TaskNavigator.Instance.OnClickTask(task);
                CloseHub();
            });
            return;
        }
        if (childViewListId.Contains(type)) SwitchViewId(type); else Remember(type);
        if (type is UI_GUIDE_WORLDBOSS or UI_GUIDE_BOSSRANDOM or UI_GUIDE_WILDBOSS or UI_GUIDE_RAND_EVEL or UI_TEAMDUNGEON) CloseHub();
        Enter(type);
    }

    public void OnSilkRoad(int type)
    {
        if (SilkRoadMode.Instance.IsIng)
        {
            SilkRoadControl.Instance.GetInfo(MeVo.instance.Id, 1);
            return;
        }
        CommonMode.Instance.OpenPanel(type);
        var tables = BaseDataMgr.instance;
        if (tables.Find<SysNpcVo>(tables.Find<SysGuideLimitVo>((uint)type)?.start_npc ?? 0) is not { } npc) return;
        var (x, y) = TileOf(npc);
        MainBottomView.Instance.ShowAutoRoadTo((uint)npc.npcId, npc.mapid, x, y);
    }

    public void OnLevelPlace()
    {
        if (!OpenLevelLimitManager.CheckOpenState(UI_LEVELINGPLACE, true) || LevelingPlaceMode.Instance.Levelmsg is not { } left) return;
        if (left.time == 0) MessageManager.Show(Word("ExperienceMode_800"));
        else if (TeamMode.Instance.MyTeamInfo == null) GoAlone();
        else Lifetimes.Map.Ask(Word("ExperienceMode_900"), GoAlone);

        static void GoAlone()
        {
            CloseHub();
            if (TeamMode.Instance.MyTeamInfo != null) TeamControl.Instance.QuitTeam();
            MapMode.Instance.SetOut(QuarryMap);
        }
    }

    /// <summary>A timed feature has begun: the player hears of it once in a login, unless another is being announced.</summary>
    /// <param name="isOn">The news may have to wait for a quiet moment. What is over by then is told no more.</param>
    public void OpenActivityOpenHintView(int uiguid, Func<bool>? isOn = null)
    {
        if (!OpenLevelLimitManager.CheckOpenState(uiguid, false))
        {
            if (isOn != null) news[uiguid] = isOn;
            return;
        }
        if (ActivityOpenHintView.Existing is { IsOpened: true }) return;
        if (BaseDataMgr.instance.Find<SysDailyActivityVo>((uint)uiguid) is { } activity && ActivityDic.TryAdd(uiguid, activity))
            ActivityOpenHintView.Instance.OpenTheView(activity, isOn);
    }

    [At(LevelGained.RunningActivities)]
    private void BeginForNewLevel()
    {
        foreach (var (type, isOn) in timed)
            if (!experienceState[type] && isOn()) UpdateActBtn(type, true);
        foreach (var (type, isOn) in news.Where(static one => HasLevelFor(one.Key)).ToList())
        {
            news.Remove(type);
            if (isOn()) OpenActivityOpenHintView(type, isOn);
        }
    }

    public void OpenFindBackView()
    {
        if (!OpenLevelLimitManager.CheckOpenState(UI_GUILD_FINDBACK, false)) return;
        if (isshowFindBackTips)
        {
            isOpenLogview = true;
            ExperienceView.Instance.OpenView(ExperienceViewType.FINDBACK);
        }
        else OfferLoveGift();
    }

    internal static void OfferLoveGift()
    {
        if (TaskModel.Instance.rewardsId.Contains(TaskModel.MatchmakersGift)) TaskLoveView.Instance.OpenView();
    }

    [Guide(UI_LEVELINGPLACE)]
    private static void LeadToQuarry() => Instance.OpenExperieItem(UI_LEVELINGPLACE);

    private void Enter(int type)
    {
        switch (type)
        {
            case UI_GUIDE_ELITE_COPY: CopyMainView.Instance.OpenNavView(UI_JUQINGFUBEN, CopyType.Elite); break;
            case UI_GUIDE_DIFFICULT_COPY: CopyMainView.Instance.OpenNavView(UI_JUQINGFUBEN, CopyType.Hard); break;
            case var _ when CheckIsCopy(type): CopyMainView.Instance.OpenNavView(type, CopyType.Common); break;
            case UI_GUIDE_CLIMB_TOWER: ClimbTowerView.Instance.OpenView(false); break;
            case UI_GUIDE_ADVENTURE: AdventureView.Instance.OpenView(); break;
            case UI_GUIDE_EXPLORATION: ExplorationControl.Instance.OpenView(); break;
            case UI_GUIDE_WORLDBOSS or UI_GUIDE_BOSSRANDOM: DungeonBossView.Instance.OpenView(type); break;
            case UI_GUIDE_GUARD_SHENGZONG when !HasGuild: MessageManager.ShowError(Word("ExperienceMode_100")); break;
            case UI_GUIDE_GUARD_SHENGZONG: GuardMainView.Instance.OpenView(); break;
            case UI_GUIDE_QUIZ when !QuizMode.Instance.IsReady && !QuizMode.Instance.IsStart: MessageManager.ShowError(Word("ExperienceMode_200")); break;
            case UI_GUIDE_QUIZ: MapMode.LeaveFor(QuizMode.GoThere); break;
            case UI_GUIDE_PVPDUEL: PVPDuelView.Instance.OpenView(); break;
            case UI_GUILD_ROBBER: TreasureRobView.Instance.OpenView(type, static () => MapMode.Instance.changeScene(GuildMap)); break;
            case UI_SILK_ROAD: OnSilkRoad(type); break;
            case UI_STAR_MAZE_CHALLENGE_MMO when !StarMazeMode.Instance.ShowTips: RulesView.instance.ShowWindow(type); break;
            case UI_STAR_MAZE_CHALLENGE_MMO: StarMazeActivityView.Instance.OpenView(); break;
            case UI_CONVOY: TreasureRobView.Instance.OpenView(type, GoToConvoy); break;
            case UI_MTASK: TreasureRobView.Instance.OpenView(type, GoToGuildTask); break;
            case UI_TEAMDUNGEON: openByUIGuideID2(type); break;
            case UI_GUILD_SIEGEVIEW when !HasGuild: MessageManager.Show(Word("ExperienceMode_1000")); break;
            case UI_GUILD_SIEGEVIEW when SiegeMode.Instance.state is 1 or SiegeIsOn: SiegeReadyView.Instance.OpenView(); break;
            case UI_GUILD_SIEGEVIEW: SiegeView.Instance.OpenView(); break;
            case UI_LEVELINGPLACE: MapMode.LeaveFor(OnLevelPlace); break;
            case UI_ZEROGIFT: ZeroGiftView.Instance.OpenView(); break;
            default: openByUIGuideID(type); break;
        }
    }

    private static void GoToConvoy() => MapMode.Instance.changeScene(MapTypeConst.FirstCityMap, toX: 93, toY: 48, func: static () => openByUIGuideID(UI_CONVOY));

    private static void GoToGuildTask()
    {
        if (GuildMode.Instance.IsMTaskOpened) MapMode.Instance.changeScene(GuildMap);
        else MessageManager.ShowError(Word("Common.NotActivityTime"));
    }

    /// <summary>Where it is seen to stand; on another map, where that map's data put it.</summary>
    private static (ushort X, ushort Y) TileOf(SysNpcVo npc)
    {
        if (MeVo.instance.mapId == npc.mapid && AppMap.Instance.GetNpc($"{npc.npcId}")?.GoBase?.Transform.Position is { } at)
            return ((ushort)(at.X * TileConstant.TILE_SIZE3D), (ushort)(at.Z * TileConstant.TILE_SIZE3D));
        var tables = BaseDataMgr.instance;
        if (tables.GetMapVo(npc.mapid) is not { } map || StringUtils.GetArrayStringToInt(map.resource) is not [var resource, ..]) return default;
        var placed = Array.Find(tables.GetMapDataVo((uint)resource)?.elements ?? [], one => one.itemType == ItemTypeConstant.NPC && one.id == npc.npcId);
        return ((ushort)(placed?.tx ?? 0), (ushort)(placed?.ty ?? 0));
    }

    private static void CloseHub() => ExperienceView.Existing?.CloseView();
}
