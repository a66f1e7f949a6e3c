using com.game.module.Goods;
using com.game.module.Tasks;

namespace com.world.bases;

// The fly shoe takes the player anywhere at once; some flights a day are free.
public sealed partial class MapControl
{
    public const uint FlyShoe = 100240;
    private const float NearEnough = 100, NearEnoughToWalk = 500;
    private const float SecondThoughts = 3, AlmostAtOnce = 0.2f;

    /// <summary>Where the automatic flight goes; a later one takes its place.</summary>
    public uint faymapId, faynpcId;
    public ushort fayx, fayy;

    /// <summary>The flight was for a task: after it the task goes on.</summary>
    public bool isfly { get; private set; }

    /// <summary>What the player does after the flight just asked for, if it takes place.</summary>
    private Action? OnLanding { get; set; }

    /// <summary>The automatic flight only begins if the player is still on the way when it is due.</summary>
    private bool WaitingFly { get; set; }

    /// <summary>The player still has time for second thoughts.</summary>
    internal bool IsFlightDue { get; private set; }

    /// <param name="next">What he does there, also if he is there already.</param>
    public void FlyToMap(uint mapId, uint x, uint y, bool needRandom, Action? next = null)
    {
        TaskNavigator.Instance.flyType = 0;
        OnLanding = next;
        if (IsHeldBy("MapControl_1600")) return;
        var (toX, toY) = needRandom ? Scatter(mapId, x, y) : ((ushort)x, (ushort)y);
        if (IsNear(mapId, toX, toY, NearEnough))
        {
            if (next == null) MessageManager.Show(LanguageManager.GetWord("MapControl_1200"));
            else next();
            Timers.After(0, Moments.Run<Landed>); // if it was for a task, that goes on
            return;
        }
        if (MapMode.Instance.FlyShoeFreeCount > 0 || GoodsMode.Instance.getGoodsCountInBag(FlyShoe) > 0) Fly();
        else AskToBuy(Fly);

        void Fly()
        {
            AppMap.HeroAi?.SetHalfAi2(value: false, updateValue: true);
            AppNet.gameNet.send(Module_4.write_4_48(mapId, toX, toY));
        }
    }

    /// <summary>To a person, whom the player then walks up to.</summary>
    internal void FlyToNpc(uint npc, uint mapId, uint x, uint y) =>
        FlyToMap(mapId, x, y, needRandom: true, () => AutoRoad.MoveToNpc(npc, isTask: false));

    private static void AskToBuy(Action fly)
    {
        var price = BaseDataMgr.instance.GetSysPriceVos(PriceConst.FlyShoe)?.diam is [var first, ..] ? (ulong)first : 0;
        var question = MeVo.instance.bindingDiamond < price ? "MapControl_1400" : "MapControl_1500";
        var name = BaseDataMgr.instance.getGoodsVo(FlyShoe)?.name ?? "";
        Lifetimes.Map.Ask(LanguageManager.GetWord(question, name, $"{price}"), fly, tick: "BUY_FLY_SHOE");
    }

    private void Fun_4_48(INetData data)
    {
        var code = data.Read<MapFlyShoeMsg_4_48>().code;
        if (code != 0)
        {
            ErrorCodeManager.ShowError(code);
            return;
        }
        isfly = true;
        if (OnLanding != null) MapMode.Instance.changeMapFunc = OnLanding;
    }

    private void Fun_4_49(INetData data) => MapMode.Instance.UpdateFlyShoeFreeCount(data.Read<MapFlyShoeFreeCountMsg_4_49>().num);

    [At(MapLoaded.Flight)]
    private void EndFlight()
    {
        if (!isfly) return;
        AutoRoad.rolePaths.Clear(); // but he may have set out for somebody here
        isfly = false;
        Moments.Run<Landed>();
    }

    // ---- the flight of a task ----------------------------------------------------------------------------------------

    public void FlyToMap2(uint mapId, uint x, uint y, bool needRandom, bool Waiting)
    {
        if (!Waiting) TaskNavigator.Instance.flyType = 0; // the shoe of a task sets it again
        if (IsHeldBy("MapControl_1700")) return;
        var (toX, toY) = needRandom ? Scatter(mapId, x, y) : ((ushort)x, (ushort)y);
        faymapId = mapId;
        fayx = toX;
        fayy = toY;
        if (AppMap.Instance.me == null) return;
        var isHere = mapId == MapParser.Instance.MapId;
        if (isHere && IsNear(mapId, toX, toY, NearEnoughToWalk)) return;
        if (!isHere) WaitingFly = Waiting;
        IsFlightDue = isHere || Waiting;
        if (IsFlightDue) MainBottomView.Instance.ShowAutoFly();
        Lifetimes.Map.After(IsFlightDue ? SecondThoughts : AlmostAtOnce, taskFly);
    }

    /// <summary>On another map the time begins anew, unless it is not far now.</summary>
    internal void FlyOn() => FlyToMap2(faymapId, fayx, fayy, needRandom: false, Waiting: true);

    public void taskFly()
    {
        if (WaitingFly && ViewManager.IsReading) // a flight closes all windows
        {
            Lifetimes.Map.After(AlmostAtOnce, taskFly);
            return;
        }
        if (MapMode.IsChangingScene) return; // behind the gate the countdown begins anew
        IsFlightDue = false;
        if (WaitingFly && !AutoRoad.isRoading) return;
        isfly = !WaitingFly && TaskNavigator.Instance.flyType != 0; // by the shoe of a task
        if (WaitingFly && faymapId == MeVo.instance.mapId)
            MapMode.Instance.changeMapFunc = static () => AutoRoad.rolePaths.Insert(0, MeVo.instance.mapId); // from the landing he walks on
        AppMap.HeroAi?.SetHalfAi2(value: false, updateValue: true);
        AppNet.gameNet.send(Module_4.write_4_1(faymapId, fayx, fayy, faynpcId));
        MapMode.IsChangingScene = true; // no further step counts, and no gate
    }

    /// <summary>The player walks somewhere else: the flight was to shorten the walk before.</summary>
    public void WithdrawFlight()
    {
        if (!WaitingFly) return;
        IsFlightDue = false;
        Lifetimes.Map.Stop(taskFly);
        MainBottomView.Existing?.HideAutoFly();
    }

    /// <summary>Nobody leaves the own wedding procession.</summary>
    private static bool IsHeldBy(string reason)
    {
        if (!MeVo.instance.IsMarryCruise) return false;
        MessageManager.Show(LanguageManager.GetWord(reason));
        return true;
    }

    /// <summary>Not everybody lands on the same tile.</summary>
    private static (ushort X, ushort Y) Scatter(uint mapId, uint x, uint y)
    {
        if (x == 0 || y == 0) return ((ushort)x, (ushort)y);
        var dx = Randomizer.Range(-1, 2);
        var dy = dx == 1 ? Randomizer.Range(-1, 2) : -1;
        var (toX, toY) = ((int)x + dx, (int)y + dy);
        return MapParser.Instance.isCanMoveByTile(mapId, toX, toY) ? ((ushort)toX, (ushort)toY) : ((ushort)x, (ushort)y);
    }

    private static bool IsNear(uint mapId, ushort x, ushort y, float squared)
    {
        if (mapId != MapParser.Instance.MapId || AppMap.Instance.me?.Controller is not { } me) return false;
        var dx = me.Transform.Position.X - TileConstant.ToWorld(x);
        var dz = me.Transform.Position.Z - TileConstant.ToWorld(y);
        return x == 0 && y == 0 || dx * dx + dz * dz <= squared;
    }
}
