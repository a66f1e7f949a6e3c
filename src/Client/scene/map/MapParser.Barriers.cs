using System.Numerics;

namespace com.world.bases;

// The barriers between the waves of a dungeon. One stands while its object is active; then its tiles are closed in the path grid.
public sealed partial class MapParser
{
    private const string BarrierEffect = "20057";

    /// <summary>The barriers of this map by the wave that they belong to, in the order of their making.</summary>
    public OrderedDictionary<int, SceneObject> barrierObjects { get; } = [];

    public void ShowBarrier()
    {
        var (asked, made) = (mapDataVo, 0);
        foreach (var barrier in asked?.barriers ?? [])
        {
            EffectMgr.Instance.CreateSkillEffect(new() { URL = UrlUtils.GetMainEffectUrl(BarrierEffect), NeedCache = true, CreatedCallback = wall =>
            {
                if (wall == null) return;
                if (asked != mapDataVo) { wall.Destroy(); return; }
                Raise(barrier, wall);
                if (++made == asked!.barriers!.Length && MeVo.instance.monWave != 0) DoTileDataByBarrier(MeVo.instance.monWave, false, false);
            } }, checkCache: false, exec: false);
        }
    }

    /// <summary>Stretches the barrier between its two ends and closes it.</summary>
    private void Raise(MapElementVo barrier, SceneObject wall)
    {
        Vector3 from = new(barrier.barrierPt1X, 0, barrier.barrierPt1Z), to = new(barrier.barrierPt2X, 0, barrier.barrierPt2Z);
        wall.SetActive(false);
        wall.Name = $"barrier{barrier.monsterBarrierGroup}";
        wall.Transform.Position = (from + to) / 2;
        wall.Transform.Right = to - from;
        wall.Transform.LocalScale = new(Vector3.Distance(from, to) * 0.25f, 1, 1);
        barrierObjects[barrier.monsterBarrierGroup] = wall;
        DoTileDataByBarrier(barrier, value: true, force: false);
    }

    public MapElementVo? GetBarrierVo(byte monsterWave) =>
        Array.Find(mapDataVo?.barriers ?? [], barrier => barrier.monsterBarrierGroup == monsterWave);

    /// <summary>Closes the barrier of a wave, or opens it. Opened without force, all barriers of earlier waves close, so only this one stands open.</summary>
    public void DoTileDataByBarrier(byte monsterWave, bool value, bool force)
    {
        if (monsterWave != 0 && !value && !force)
            for (byte earlier = 0; earlier < monsterWave; earlier++) DoTileDataByBarrier(GetBarrierVo(earlier), value: true, force: false);
        DoTileDataByBarrier(GetBarrierVo(monsterWave), value, false);
    }

    public void DoTileDataByBarrier(MapElementVo? barrier, bool value, bool force)
    {
        if (barrier == null || WallOf(barrier) is not { } wall || wall.ActiveSelf == value) return;
        wall.SetActive(value);
        SetTiles(barrier, !value);
    }

    /// <summary>The first barrier that is down.</summary>
    public MapElementVo? GetCurrentOpenBarrier()
    {
        foreach (var (wave, wall) in barrierObjects)
            if (wall is { IsDestroyed: false, ActiveSelf: false }) return GetBarrierVo((byte)wave);
        return null;
    }

    /// <summary>Lets a search for a way pass through all barriers for a moment; afterwards they close it again as they stand.</summary>
    public void UnLockAllBarrier(bool unlock)
    {
        foreach (var barrier in mapDataVo?.barriers ?? []) SetTiles(barrier, unlock || WallOf(barrier) is not { ActiveSelf: true });
    }

    private SceneObject? WallOf(MapElementVo barrier) =>
        barrierObjects.TryGetValue(barrier.monsterBarrierGroup, out var wall) && wall.Exists ? wall : null;

    private static void SetTiles(MapElementVo barrier, bool isWalkable)
    {
        for (var i = 0; i < barrier.barriersX.Length; i++)
            AutoRoad.GetAstar().setTileWalkable(barrier.barriersX[i], barrier.barriersZ[i], isWalkable);
    }
}
