namespace com.game.module.TeamDungeon;

// Which dungeons the player may enter. A test that fails says why in its tip.
public sealed partial class TeamCopyMode
{
    public bool IsOpen(uint mapId, out string tip) => lvEnough(mapId, out tip) && preMapFinished(mapId, out tip);

    /// <summary>What has been cleared once stays open.</summary>
    public bool IsOpendCopy(uint mapId) =>
        GetStarNum(mapId) > 0 || CopyPointMode.Instance.takePreTask(mapId) && CopyPointMode.Instance.lvEnough(mapId) && preMapFinished(mapId);

    public bool lvEnough(uint mapId, out string tip)
    {
        var level = BaseDataMgr.instance.GetMapVo(mapId)?.lvl ?? 0;
        tip = MeVo.instance.Level < level ? $"[9d7354]{RoleRebornMode.GetRebornAndLv(level)}{Word("TeamCopyMode_500")}" : "";
        return tip == "";
    }

    public bool preMapFinished(uint mapId) => preMapFinished(mapId, out _);

    /// <param name="tip">Names the last of those that are still to be cleared.</param>
    public bool preMapFinished(uint mapId, out string tip)
    {
        var missing = CopyPointMode.MapsBefore(mapId).LastOrDefault(before => GetStarNum(before) < 1);
        tip = missing == 0 ? ""
            : $"[5b3818]{BaseDataMgr.instance.GetMapVo(missing)?.name}[9d7354]{Word("TeamCopyMode_800")}[-][9d7354]{Word("TeamCopyMode_900")}";
        return missing == 0;
    }

    /// <summary>-1 for a dungeon that the server has not listed.</summary>
    public int GetStarNum(uint mapId) => dungeonList.Find(dungeon => dungeon.id == mapId)?.star ?? -1;
}
