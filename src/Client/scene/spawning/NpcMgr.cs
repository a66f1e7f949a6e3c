using com.world.bases.consts;

namespace com.world.bases;

/// <summary>Shows the NPCs: those of the map at once, those that the server sends one after the other.</summary>
public sealed class NpcMgr : BaseMode<NpcMgr>
{
    private readonly Dictionary<string, List<NpcVo>> _serverNpcVoList = [];
    private Pace _pace = new(0.1f);

    public void addServerNpc(string mapId, uint id, uint npcId, float x, float y, uint enterNum)
    {
        if (mapId == "") return;
        if (!_serverNpcVoList.TryGetValue(mapId, out var waiting)) _serverNpcVoList[mapId] = waiting = [];
        var npc = New(id, x, y, DisplayType.SERVER_NPC);
        npc.NpcId = npcId;
        npc.currEnterNum = enterNum;
        npc.enterNumMax = (uint)(BaseDataMgr.instance.GetNpcVoById(npcId)?.enter_num ?? 0);
        waiting.Add(npc);
    }

    /// <summary>Takes an NPC out that is shown. One that still waits is shown all the same.</summary>
    public void RemoveNpc(string id)
    {
        if (id == "" || AppMap.Instance.GetServerNpc(id) is not { } display) return;
        AppMap.Instance.remove(display, true);
        if (_serverNpcVoList.TryGetValue(MapParser.Instance.MapKey, out var waiting)
            && waiting.FindIndex(npc => $"{npc.Id}" == id) is >= 0 and var at) waiting.RemoveAt(at);
    }

    /// <summary>One that the server has sent, once it stands there. The mode speaks then.</summary>
    public NpcVo? Shown(uint id) => AppMap.Instance.GetServerNpc($"{id}")?.Vo as NpcVo;

    /// <summary>Shows an NPC of the map.</summary>
    public void CreateNpc(uint id, float x, float y) => DisplayCreater.CreateNpc(New(id, x, y, DisplayType.NPC));

    public void start() => _pace.Start();

    [At(ClearingScene.Npcs)]
    public void stop()
    {
        _pace.Stop();
        _serverNpcVoList.Clear();
    }

    [At(EveryTick.Npcs)]
    public void execute()
    {
        if (!_pace.IsDue() || !_serverNpcVoList.TryGetValue(MapParser.Instance.MapKey, out var waiting) || waiting is not [var next, ..]) return;
        waiting.RemoveAt(0);
        if (AppMap.Instance.GetServerNpc($"{next.Id}") != null) return;
        try
        {
            if (DisplayCreater.CreateServerNpc(next) is not { } display) return;
            AutoRoad.CheckMoveToServerNPC(display);
            DataUpdate(0);
        }
        catch (Exception error) { Log.Error("-execute() 添加怪物到场景出错,reason:" + error); }
    }

    private static NpcVo New(uint id, float x, float y, int type)
    {
        var npc = new NpcVo { Id = id, X = x, Y = y, Type = type };
        npc.ModelLoadCallBack = display =>
        {
            npc.NpcLoadCallback(display);
            TaskNavigator.Instance.SetNpcTaskEffect(display); // a mark is placed by the height of the body
        };
        return npc;
    }
}
