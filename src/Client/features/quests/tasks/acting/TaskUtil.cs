using System.Collections;
using static com.game.module.Tasks.TaskAction;

namespace com.game.module.Tasks;

/// <summary>Tells what a task asks for, and does it.</summary>
public static partial class TaskUtil
{
    private const int Tries = 15;
    private const uint Pedlar = 100115, GuildClerk = 100101;
    private const float BetweenTries = 0.3f;

    /// <summary>The task that was last acted on.</summary>
    [OfPlayer] public static TaskVo? m_CurrTask;

    /// <summary>The next progress of a task does not set the hero walking.</summary>
    [OfPlayer] public static bool m_IsNoAutoTask;

    /// <summary>The task that goes on when the player has read what is open.</summary>
    private static readonly object Waiting = new();

    private static CoroutineTask? task;

    [OfPlayer] private static bool goesByHimself;

    /// <summary>The hero is on his way to another map, and nobody has sent him there.</summary>
    internal static bool IsLedAway => goesByHimself && AutoRoad.rolePaths.Count > 0 && AutoRoad.targetPoint is { isTask: true };

    /// <summary>
    /// The hero goes on with a task by himself. He does what a click on it does, but without a word: what cannot be done now he leaves
    /// alone, and what this step has opened once (a window, a talk, a dungeon) opens again only for a click. Whoever steers him by the keys is
    /// only shown where to click, and led through that task alone; who has sent him somewhere is left alone, and who reads a window is waited for.
    /// </summary>
    public static void GoOn(TaskVo? vo)
    {
        if (vo is not { IsLeftToPlayer: false } || MeVo.instance.CheckTeamFollowState(false) || !IsWithinReach(vo)) return;
        if (!BattleMode.Instance.IsLedBy(vo.TaskId)) TaskNavigator.Instance.Offer(vo);
        else if (ViewManager.IsReading) Lifetimes.Map.Run(Waiting, GoOnAfterReading(vo));
        else if (!AutoRoad.IsOnErrand && !CostsEscort(vo))
        {
            DoTask(vo);
            goesByHimself = true;
        }
    }

    private static IEnumerator GoOnAfterReading(TaskVo vo)
    {
        while (ViewManager.IsReading || ViewManager.IsLoading) yield return Wait.Seconds(BetweenTries); // one window may lead to the next
        yield return Wait.Seconds(BetweenTries); // a lesson that has waited too comes first
        if (TaskModel.Instance.GetTaskVoById(vo.TaskId) == vo) GoOn(vo);
    }

    /// <summary>The player has chosen a task from a list. Whoever loses something by going there is asked first.</summary>
    /// <param name="closeList">Unless he would rather stay.</param>
    public static void ChooseTask(TaskVo? vo, Action? closeList = null) => LeaveFor(vo, () =>
    {
        DoTask(vo);
        closeList?.Invoke();
    });

    internal static void LeaveFor(TaskVo? vo, ClickCallback go)
    {
        if (GoalOf(vo) is { } map) AutoRoad.LeaveFor(map, go);
        else go();
    }

    /// <summary>The map that he has to be on for it, if it leads him anywhere.</summary>
    private static uint? GoalOf(TaskVo? vo) => vo == null || !MayBegin(vo) || IsHandedInHere(vo) ? null : TraceOf(vo) switch
    {
        { Kind: Protect } way => way.EscortsWay.Map,
        { Kind: Item } way when IsAtThePedlars(way.Goods) => ToThePedlar.Map,
        var way when way.IsWalk || way.Kind is MapEnter or FBT => way.Map,
        _ => null,
    };

    private static bool CostsEscort(TaskVo vo) =>
        ConvoyMode.Instance.IsConvoying && GoalOf(vo) is { } map && !ConvoyMode.Instance.LeadsTo(map);

    /// <summary>The player wants a task done; the hero acts on it as soon as he can move.</summary>
    public static void DoTask(TaskVo? vo)
    {
        if (GuideModel.Instance.IsShowGuide || GuideScriptManager.IsReadyRunScript || CommonGetTreasureView.Existing is { IsOpened: true }) return;
        m_CurrTask = vo;
        goesByHimself = false;
        Lifetimes.Map.Stop(Waiting);
        BattleMode.Instance.FightsByHand = false;
        if (!MapParser.Instance.IsShowQuitTips) BattleView.Existing?.clickedEntrust = true; // in a dungeon he would fight on with the next bite
        BattleMode.Instance.BeLedBy(vo?.TaskId ?? 0);
        StopTask();
        RoleMode.Instance.GetUp();
        task = CoroutineManager.StartCoroutine(AutoClikTask(vo));
    }

    /// <summary>Goes on with a task, unless the player is busy with a guide or with cards.</summary>
    public static void AutoTask(uint taskId, bool checkLv)
    {
        if (GuideModel.Instance.IsShowGuide || TaskModel.Instance.GetTaskVoById(taskId) is not { } vo) return;
        if (vo is { SubType: TaskSubType.gm, CanCommit: true }) ShopView.Existing?.CloseView();
        if (TaskDrawView.Existing is not { IsOpened: true }) GoOn(vo);
    }

    public static void StopTask()
    {
        task?.Stop();
        task = null;
    }

    public static IEnumerator AutoClikTask(TaskVo? vo)
    {
        if (AppMap.Hero is not { } hero || OnTaskClick(vo, hero.isCanMove())) yield break;
        for (var tries = 0; tries < Tries; tries++)
        {
            yield return Wait.Seconds(BetweenTries);
            if (hero.IsDestroyed) yield break;
            if (!hero.isCanMove()) continue;
            if (goesByHimself && (ViewManager.IsReading || !BattleMode.Instance.IsLedBy(vo!.TaskId))) GoOn(vo); // once that is over, or at a click
            else if (!goesByHimself || !AutoRoad.IsOnErrand) OnTaskClick(vo, true); // or the player has sent him somewhere meanwhile
            yield break;
        }
    }

    /// <summary>False when the task needs the hero to move, and it cannot just now.</summary>
    public static bool OnTaskClick(TaskVo? taskVo, bool isCanMove)
    {
        if (taskVo == null || MapMode.IsChangingScene || MeVo.instance.CheckTeamFollowState(true) || taskVo is { IsMain: true, IsOffered: true }) return true;
        if (taskVo.TaskId is TaskModel.SnacksId or TaskModel.SpecialTaskId || TaskModel.Instance.dailyTaskIdList.Contains(taskVo.TaskId))
        {
            if (isCanMove) OpenActivity(taskVo.TaskId);
            return isCanMove;
        }
        if (taskVo.SysTaskVo == null) return true;

        if (IsChangeTask(taskVo) && (_isChangingBody || CheckNeedChange(AppMap.Instance.me))) DoChangeBody(taskVo);
        else if (MeVo.instance.Level < taskVo.OwnLevel) NeedLevelUpPanel.Instance.ShowPanel(taskVo.OwnLevel);
        else if (taskVo.type == TaskType.Guild && MeVo.instance.guildId == 0) UIGuideConst.openByUIGuideID(UIGuideConst.UI_GUIDE_GUILD);
        else if (IsHandedInHere(taskVo))
        {
            taskVo.IsLeftToPlayer = true;
            TaskModel.Instance.CommitTask(taskVo.TaskId, 0);
        }
        else return Follow(TraceOf(taskVo), taskVo, isCanMove);
        return true;
    }

    private static bool IsHandedInHere(TaskVo vo) =>
        vo is { SysTaskVo.auto_com: true, CanCommit: true, SubType: not (TaskSubType.gm or TaskSubType.npc or TaskSubType.sr) };

    /// <summary>The way to the guild's clerk, while a task of the guild is on offer.</summary>
    public static string? GetTaskIsGuildFirst(TaskVo taskVo) => taskVo is { type: TaskType.Guild, IsOffered: true } ? $"n.10001.{GuildClerk}" : null;

    /// <summary>Before the first task for the guild the dialog is turned to its clerk.</summary>
    public static bool IsTaskGuildFirst(TaskVo taskVo)
    {
        if (taskVo is not { type: TaskType.Guild, IsOffered: true } || TaskModel.Instance.taskGuildCount != 0) return false;
        NpcDialogModel.Instance.CurrentNpcId = GuildClerk;
        return true;
    }

    /// <summary>Whoever is too young or has no guild is only told so.</summary>
    private static bool MayBegin(TaskVo vo) => MeVo.instance.Level >= vo.OwnLevel && (vo.type != TaskType.Guild || MeVo.instance.guildId != 0);

    private static bool IsWithinReach(TaskVo vo) =>
        MayBegin(vo) && (TraceOf(vo) is not { Kind: MapEnter or FBT } way || MeVo.instance.vigour >= BaseDataMgr.instance.GetMapVo(way.Map)?.withhold_vigour);

    private static void OpenActivity(uint id)
    {
        if (id is TaskModel.SnacksId or TaskModel.SpecialTaskId) UIGuideConst.openByUIGuideID((int)id);
        else ExperienceMode.Instance.OpenExperieItem((int)id);
    }

    private static bool Follow(TaskTrace trace, TaskVo taskVo, bool isCanMove)
    {
        AppMap.HeroAi?.SetHalfAi(false);
        if (!isCanMove && (trace.IsWalk || trace.Kind is MapEnter or FBT or Protect) || trace.Kind == FBT && MapMode.InStory) return false;
        if (trace.IsWalk) SetOut(trace, taskVo);
        else if (trace.Kind == Protect) DoCreateProtectNpc(trace.EscortsWay, trace[1]);
        else if (trace.Kind != TaskAction.Guide || CommonNewItemsAlertView.Existing is not { IsOpened: true })
        {
            taskVo.IsLeftToPlayer = true;
            Open(trace);
        }
        return true;
    }

    private static void Open(TaskTrace trace)
    {
        switch (trace.Kind)
        {
            case MapEnter or FBT: MapMode.Instance.SetOut(trace.Map); break;
            case TaskAction.Guide: GuideScriptManager.Instance.BeginScript((int)trace[1]); break;
            case OpenUI or HouDong: UIGuideConst.openByUIGuideID((int)trace[1]); break;
            case FB:
                MapMode.NeedGuideMainTask = true;
                CopyControl.Instance.OpenCopyById(trace.Map);
                break;
            case FB_Normal: CopyControl.Instance.RunAndOpenCopy(CopyType.Common); break;
            case FB_Elite: CopyControl.Instance.RunAndOpenCopy(CopyType.Elite); break;
            case FB_Hard: CopyControl.Instance.RunAndOpenCopy(CopyType.Hard); break;
            case Draw: UIGuideConst.openByUIGuideID(UIGuideConst.UI_GUIDE_SHOP); break;
            case QiangHua: AlchemyView.Instance.OpenStrengthenView((int)trace[1]); break;
            case Mall_Limit: MallShopView.Instance.OpenView(MallShopView.OpenType.Limit, StoreShopConst.StoreType.SHOPTYPE_PVPDUEL); break;
            case Item: GoShopping(trace.Goods, (byte)trace[2]); break;
            case TaskAction.SilkRoad: SilkRoadControl.Instance.GetInfo(MeVo.instance.Id, 1); break;
            case Flower_Recive: MessageManager.Show(Word("TaskNavigator_700")); break;
            case Flower_Give: MessageManager.Show(Word("TaskNavigator_600")); break;
        }
    }

    /// <summary>Walks to the pedlar for what she sells; for anything else tells where it is had.</summary>
    private static void GoShopping(uint goodsId, byte count)
    {
        if (IsAtThePedlars(goodsId))
        {
            ShopView.Instance.BuyItem = goodsId;
            ShopView.Instance.BuyCount = count;
            AutoRoad.MoveToNpc(Pedlar, isTask: true);
        }
        else GoodsGuideToGetView.Instance.OpenTheView(goodsId);
    }

    private static bool IsAtThePedlars(uint goodsId) =>
        StringUtils.GetArrayStringToInt(BaseDataMgr.instance.Find<SysGuideProduct>(goodsId)?.guide_to ?? "") is [UIGuideConst.UI_SHOP, _, ..];
}
