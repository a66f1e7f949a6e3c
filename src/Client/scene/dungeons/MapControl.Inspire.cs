using System.Collections;

namespace com.world.bases;

/// <summary>How much more the player deals on a map, for money.</summary>
/// <param name="isUpdate">The player has just bought some.</param>
public sealed record GuWuVO(uint mapID, List<PMapEmbrave> list, bool isUpdate)
{
    /// <summary>The bonus in hundredths of a percent, and the seconds that it lasts.</summary>
    public uint hurtRate { get; set; }
    public int time { get; set; }
}

// Inspiration for a hard fight, and pets that take over from each other.
public sealed partial class MapControl
{
    public void RequestGuWuInfo(int mapID) => AppNet.gameNet.send(Module_4.write_4_30((uint)mapID));

    public void RequestGuWu(int mapID, uint typeId) => SendOnce(Module_4.write_4_31((uint)mapID, (byte)typeId));

    private void Fun_4_30(INetData data)
    {
        var message = data.Read<MapEmbraveInfoMsg_4_30>();
        MapMode.Instance.DataUpdateWithParam(MapMode.UPDATE_GUWU_INFO, new GuWuVO(message.mapId, message.list, false));
    }

    private void Fun_4_31(INetData data)
    {
        var message = data.Read<MapEmbraveMsg_4_31>();
        if (message.code != 0) ErrorCodeManager.ShowError(message.code);
        else MapMode.Instance.DataUpdateWithParam(MapMode.UPDATE_GUWU_INFO, new GuWuVO(message.mapId, message.list, true));
    }

    /// <summary>Buys inspiration by itself, when the player has chosen that for this kind of map. Whom a lost link has brought back has it still.</summary>
    public void AutoGuWu(string key) => Timers.After(1, () =>
    {
        if (LocalVarManager.GetInt(key) == 1 && MapMode.Instance.hurtAdd == 0 && MapParser.Instance.MapVo is { } map) RequestGuWu(map.id, 0);
    });

    /// <summary>When all pets of an opponent's group have fallen, another group that still has a living one comes.</summary>
    public static IEnumerator CheckAuthChangeTrump(PlayerVo? vo)
    {
        yield return Wait.Seconds(1);
        if (vo is not { CurHp: > 0 }) yield break;
        var present = Math.Max(vo.currTrumpGroup, 1) - 1; // the first one until another has taken over
        if (vo.groupTrumpList[present].Exists(IsAlive)) yield break;
        var next = vo.groupTrumpList.FindIndex(static group => group.Exists(IsAlive));
        if (next < 0) yield break;
        vo.ClearLingBaoList();
        foreach (var pet in vo.groupTrumpList[next]) vo.AddLingBaoVO(pet);
        AppMap.Instance.GetPlayer(vo.Id)?.ResetAllPet();
        vo.currTrumpGroup = next + 1;

        static bool IsAlive(TrumpVo pet) => pet.CurHp > 0;
    }
}
