namespace com.game.module.Copy;

// How far the player has come.
public sealed partial class CopyPointMode
{
    /// <summary>For each difficulty the node of every chapter, 0 where it has none.</summary>
    public Dictionary<CopyType, List<uint>> DicCopyTypeId =>
        field ??= Enum.GetValues<CopyType>().ToDictionary(static type => type, static type => DungeonTree.Chapters.Select(id => DungeonTree.NodeOf(id, type)).ToList());

    /// <summary>What has been cleared once stays open.</summary>
    public bool IsOpendCopy(uint mapId) => GetStarNum(mapId) > 0 || takePreTask(mapId) && lvEnough(mapId) && preMapFinished(mapId);

    public bool takePreTask(uint mapId) =>
        BaseDataMgr.instance.GetMapVo(mapId) is { pre_taskid: var task }
        && (task == 0 || TaskModel.Instance.CurrentMainTaskVo is { Statu: TaskStatu.StatuAccepted } main && main.TaskId == task);

    public bool lvEnough(uint mapId) => MeVo.instance.Level >= BaseDataMgr.instance.GetMapVo(mapId)?.lvl;

    public bool preMapFinished(uint mapId) => MapsBefore(mapId).All(before => GetStarNum(before) >= 1);

    public static IEnumerable<uint> MapsBefore(uint mapId) =>
        from id in StringUtils.GetStringToInt(BaseDataMgr.instance.GetMapVo(mapId)?.pre_mapid) where id != 0 select (uint)id;

    /// <summary>Whether every point has so many stars. Even for none the server must have told of it.</summary>
    public bool sectionAllCopyClear(uint section, CopyType copyType, int start) =>
        DungeonTree.NodeOf(section, copyType) is not (not 0 and var node) || DungeonTree.Below(node).All(point => GetStarNum(point) >= start);

    /// <summary>The first chapter with a point that the player has not come to.</summary>
    public uint getSectionIdByProgress(CopyType copyType)
    {
        var chapters = DungeonTree.Chapters;
        if (copyPointsInfo.Count == 0) return chapters.FirstOrDefault();
        return chapters.FirstOrDefault(chapter => !sectionAllCopyClear(chapter, copyType, 0), chapters.LastOrDefault());
    }

    public bool CopyEliteIsOpen() => IsOpen(CopyType.Elite);

    public bool CopyHardIsOpen() => IsOpen(CopyType.Hard);

    private bool IsOpen(CopyType type) => DungeonTree.NodeOf(getSectionIdByProgress(CopyType.Common), type) != 0;
}
