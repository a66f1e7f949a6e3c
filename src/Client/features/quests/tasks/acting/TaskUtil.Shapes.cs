using System.Numerics;

namespace com.game.module.Tasks;

// Tasks that need a model first: the hero in somebody else's shape, or somebody to walk behind the hero.
public static partial class TaskUtil
{
    public const uint EscortId = 999999;

    private const string Puff = "999";
    private const float CloseBy = 1.5f;

    /// <summary>A shape or an escort is being loaded; until it has come, no other is asked for.</summary>
    [OfPlayer] private static bool _isChangingBody;

    /// <summary>What goes on when the shape, or the escort, has come.</summary>
    [OfPlayer] private static TaskVo? _taskVo;
    [OfPlayer] private static TaskTrace? _items;

    private static MeDisplay? FreeHero => !_isChangingBody && AppMap.Instance.me is { GoBase.IsDestroyed: false } me ? me : null;

    /// <summary>Whom the hero escorts comes through the gate with him.</summary>
    [At(EnterScene.TaskTrace)]
    public static void ResetStatus()
    {
        _isChangingBody = false;
        _items = null;
        if (FreeHero is { } me && MapParser.Instance.IsWildMap && IsProtectTask()) Bring(TraceOf(TaskModel.Instance.CurrentMainTaskVo)[1], me);
    }

    /// <param name="taskVo">The main task, unless another is named.</param>
    public static bool IsChangeTask(TaskVo? taskVo)
    {
        taskVo ??= TaskModel.Instance.CurrentMainTaskVo;
        if (MeVo.instance.FollowLove != null || taskVo?.SysTaskVo?.change is not { } change) return false;
        return change.StartsWith("change_accept", StringComparison.Ordinal) ? !taskVo.IsOffered : change.StartsWith("change", StringComparison.Ordinal);
    }

    public static bool CheckNeedChange(MeDisplay? me) => me?.Vo is { ChangedBody: false };

    public static void DoChangeBody(TaskVo taskVo)
    {
        if (FreeHero is not { } me) return;
        _isChangingBody = true;
        _taskVo = taskVo;
        DisplayCreater.SetMeVoChange(MeVo.instance, new TaskTrace(taskVo.SysTaskVo?.change)[1], ChangeBodyCallback);
        me.ChangeBody(MeVo.instance, true, 0, 1);
    }

    /// <summary>Back to the hero's own shape, or to the one that a card gives it.</summary>
    public static void DoCancelChangeBody()
    {
        if (FreeHero is not { } me || IsChangeTask(null) || !MeVo.instance.ChangedBody) return;
        _isChangingBody = true;
        _taskVo = null;
        MeVo.instance.ChangedBody = false;
        DisplayCreater.CheckChangeCard(MeVo.instance, ChangeBodyCallback);
        me.ChangeBody(MeVo.instance, MeVo.instance.ChangedBody, -1, 1);
    }

    public static void ChangeBodyCallback(BaseDisplay player)
    {
        _isChangingBody = false;
        PlayerMgr.InitPlayerHud((PlayerDisplay)player);
        if (!MeVo.instance.ChangedBody) return;
        EffectMgr.Instance.CreateMainFollowEffect(Puff, player.GoBase);
        OnTaskClick(_taskVo, true);
    }

    /// <summary>The main task is to escort somebody.</summary>
    public static bool IsProtectTask() => GetTraceInfo(TaskModel.Instance.CurrentMainTaskVo).StartsWith(TaskAction.Protect, StringComparison.Ordinal);

    /// <summary>Nobody follows yet, and there is still a way to go to that NPC.</summary>
    public static bool CheckNeedProtect(MeDisplay me, uint npcId) => AppMap.Instance.GetMonster($"{EscortId}") == null
        && (AppMap.Instance.GetNpcDisplay(npcId) is not { GoBase: { IsDestroyed: false } npc }
            || Vector3.Distance(me.GoBase.Transform.Position, npc.Transform.Position) > CloseBy);

    /// <param name="items">The walk.</param>
    /// <param name="npcId">Who comes along.</param>
    public static void DoCreateProtectNpc(TaskTrace items, uint npcId)
    {
        if (FreeHero is not { } me) return;
        if (!CheckNeedProtect(me, items.Target))
        {
            CreateMoveTask(items);
            return;
        }
        _isChangingBody = true;
        _items = items;
        Bring(npcId, me);
    }

    private static void Bring(uint npcId, MeDisplay me)
    {
        var here = me.GoBase.Transform.Position;
        DisplayCreater.CreateNpcToMonster(new MonsterVo
        {
            isProtectTaskNpc = true, job = 10, monsterId = npcId, Id = EscortId, Name = $"npc_{npcId}", X = here.X - 0.5f, Y = here.Z + 0.5f,
            CurHp = 100000, ModelLoadCallBack = LoadProtectNpcCallback,
        });
    }

    public static void LoadProtectNpcCallback(BaseDisplay display)
    {
        EffectMgr.Instance.CreateMainFollowEffect(Puff, display.GoBase);
        if (_items != null) CreateMoveTask(_items);
        _isChangingBody = false;
    }
}
