using com.game.module.Copy;

namespace com.world.bases;

/// <summary>What lies on the map: traps and things to pick up, and the barriers that close round each wave of monsters.</summary>
public sealed partial class MapElemsMgr : BaseMode<MapElemsMgr>
{
    private readonly Dictionary<ulong, TrapVo> _trapList = [];

    /// <summary>Reported before the scene began.</summary>
    private readonly List<TrapVo> waitList = [];

    public bool IsStart { get; private set; }

    public TrapVo? GetTrapVO(ulong id) => _trapList.GetValueOrDefault(id);

    public void AddTrap(TrapVo trap)
    {
        if (!_trapList.TryAdd(trap.Id, trap)) return;
        if (IsStart) DisplayCreater.CreateTrap(trap);
        else waitList.Add(trap);
    }

    public void RemoveTrap(ulong id)
    {
        if (_trapList.Remove(id)) AppMap.Instance.remove(AppMap.Instance.GetTrapDisplay(id), true);
        waitList.RemoveAll(trap => trap.Id == id);
    }

    public void start()
    {
        IsStart = true;
        foreach (var trap in waitList) DisplayCreater.CreateTrap(trap);
        waitList.Clear();
    }

    [At(ClearingScene.MapElements)]
    public void stop()
    {
        IsStart = false;
        foreach (var id in _trapList.Keys) AppMap.Instance.remove(AppMap.Instance.GetTrapDisplay(id), true);
        _trapList.Clear();
        waitList.Clear();
        foreach (var barrier in MapParser.Instance.barrierObjects.Values)
            if (barrier.Exists) barrier.Destroy();
        MapParser.Instance.barrierObjects.Clear();
    }

    /// <summary>The server has agreed that the player picks something up: its effect shows on the player, and it sounds.</summary>
    public void PlayEffect(uint id)
    {
        if (Json.TryParse(BaseDataMgr.instance.GetDataById<SysTrapVo>(id)?.data) is not { IsList: true, Count: > 2 } data) return;
        var me = AppMap.Instance.me;
        if (me?.GoCloth is { } body)
            EffectMgr.Instance.CreateSkillEffect(new()
            {
                URL = UrlUtils.GetSkillEffectUrl($"{data[1].Text}"), BasePosition = body.Transform.Position, Target = body, NeedCache = true,
                SkillController = me.Controller?.SkillController, CreatedCallback = effect => effect?.Transform.LocalScale = body.Transform.LocalScale,
            }, checkCache: false, exec: false);
        SoundMgr.Instance.PlaySkillAudio($"{data[2].Text}");
    }
}

// The barriers. Raised, one closes the way; the one of the present wave is down until the player has come in.
public sealed partial class MapElemsMgr
{
    /// <summary>The wave begins when the player reaches its barrier.</summary>
    public bool isWaitingMonsterBorn { get; private set; }

    [At(MapLoaded.MapElements)]
    public void Reset() => isWaitingMonsterBorn = false;

    public bool CheckCanStartMonsterBorn()
    {
        if (MapParser.Instance.GetBarrierVo(MeVo.instance.monWave) is not { } barrier || AppMap.Instance.me?.Controller is not { } me) return false;
        return System.Numerics.Vector3.Distance(me.Transform.Position, new(barrier.openPtX, 0, barrier.openPtZ)) <= barrier.openPtDistance;
    }

    /// <summary>A stage begins.</summary>
    public void DoBarriersLogic()
    {
        isWaitingMonsterBorn = false;
        var wave = MeVo.instance.monWave;
        if (wave == 0) CopyMode.Instance.StartCopyMonsterBorn();
        else if (CheckCanStartMonsterBorn()) CloseIn(wave);
        else
        {
            MapParser.Instance.DoTileDataByBarrier(wave, value: false, force: false);
            isWaitingMonsterBorn = true;
        }
    }

    [At(EveryTick.MapElements)]
    public void execute()
    {
        if (!isWaitingMonsterBorn || !CheckCanStartMonsterBorn()) return;
        isWaitingMonsterBorn = false;
        CloseIn(MeVo.instance.monWave);
        if (MeVo.instance.monWave == 1) StatisLog.SendNewbieStep(StatisLog.S_10110);
    }

    private static void CloseIn(byte wave)
    {
        MapParser.Instance.DoTileDataByBarrier(wave, value: true, force: false);
        CopyMode.Instance.StartCopyMonsterBorn();
    }
}
