namespace com.game.module.Copy;

/// <summary>What the player has done in the chapter and material dungeons: stars, entries and resets.</summary>
public sealed partial class CopyPointMode : BaseMode<CopyPointMode>
{
    public const int BuysResetsFromVip = 4;
    public const uint FreeResets = 37;
    public const int UPDATE_COPYS_INFO = 1, UPDATE_FAST_FIGHT_AWARDS = 2, UPDATE_COPY_INFO = 3, UPDATE_SUPER_HARD_COUNT = 4;
    public const int MaterialEntries = 2;

    /// <summary>The record under this id counts the resets of the material dungeons.</summary>
    private const uint AllMaterials = 0;

    /// <summary>The nodes of the material dungeons, by <see cref="CopyPointType"/>.</summary>
    public static readonly uint[] materCopyId = [101, 201, 301, 401, 501, 601];

    /// <summary>Entries left and bought, by <see cref="CopyType"/>.</summary>
    private (uint Left, uint Bought)[] entries = new (uint, uint)[3];

    public List<PDungeonMapInfo> copyPointsInfo { get; private set; } = [];
    public uint selectedCopyPoint { get; set; } = 20001;

    /// <summary>No list of points is on its way.</summary>
    public bool bCopyInfoComplete { get; private set; }
    public int ResetNum { get; private set; }

    /// <summary>Some material dungeon can still be entered. Until the server has told what was played today, nobody knows.</summary>
    public bool ShowMaterialHHHd => TimesSpoken > 0 && ShowCopyPointTips();

    public uint NormalRemainTimes => EntriesOf(CopyType.Common).Left;
    public uint SuperRemainTimes => EntriesOf(CopyType.Elite).Left;
    public uint HardRemainTimes => EntriesOf(CopyType.Hard).Left;
    public uint NormalAddTimes => EntriesOf(CopyType.Common).Bought;
    public uint SuperAddTimes => EntriesOf(CopyType.Elite).Bought;
    public uint HardAddTimes => EntriesOf(CopyType.Hard).Bought;

    public (uint Left, uint Bought) EntriesOf(CopyType type) => entries[(int)type];

    public PDungeonMapInfo? GetPointInfo(uint mapid) => copyPointsInfo.Find(point => point.mapid == mapid);

    /// <summary>-1 for a point that the server has not told of.</summary>
    public int GetStarNum(uint copyPointId) => GetPointInfo(copyPointId)?.grade ?? -1;

    public int GetTimes(uint copyPointId) => GetPointInfo(copyPointId)?.enterCount ?? 0;

    /// <summary>Today's entries left at a chapter's point; none where there is no limit.</summary>
    public int? EntriesLeftAt(SysMapVo map) => map.enter_count == 0 ? null : Math.Max(0, map.enter_count - GetTimes((uint)map.id));

    /// <summary>How often it can still be played today: its difficulty has entries of its own.</summary>
    public int RunsLeftAt(SysMapVo map) => (int)Math.Min(
        EntriesOf(CopyMode.isEliteCopy(map) ? CopyType.Elite : CopyMode.isHardCopy(map) ? CopyType.Hard : CopyType.Common).Left, EntriesLeftAt(map) ?? byte.MaxValue);

    public int MaterialEntriesLeft(uint mapId) => Math.Max(0, MaterialEntries - GetTimes(mapId));

    public bool ShowCopyPointTips() => materCopyId.SelectMany(DungeonTree.Below).Any(map => lvEnough(map) && MaterialEntriesLeft(map) > 0);

    public bool isMaterialCopy(uint mapId) => CopyMode.isCopyMap(BaseDataMgr.instance.GetMapVo(mapId));

    public void ApplyCopyInfo(uint subWordlId)
    {
        bCopyInfoComplete = false;
        Send(Module_8.write_8_3(subWordlId));
    }

    public void DungeonMapInfo(uint mapid) => Send(Module_8.write_8_2(mapid));

    /// <param name="type">The difficulty, from 1.</param>
    public void AddCopyTimes(byte type) => SendOnce(Module_8.write_8_63(type));

    public void ResetCopyCount(uint mapid) => SendOnce(Module_8.write_8_25(mapid));

    public void ActiveGirl(uint subworldId) => Send(Module_8.write_8_19(subworldId));

    /// <summary>All points, or a run of them from the first one named.</summary>
    public void UpdateCopysInfo(DungeonGroupInfoMsg_8_3 copysInfo)
    {
        if (copysInfo.sublayerid == 0) copyPointsInfo = copysInfo.group;
        else if (copysInfo.group is [var first, ..] run && copyPointsInfo.FindIndex(point => point.mapid == first.mapid) is >= 0 and var start)
        {
            copyPointsInfo.RemoveRange(start, Math.Min(run.Count, copyPointsInfo.Count - start));
            copyPointsInfo.InsertRange(start, run);
        }
        Tell(UPDATE_COPYS_INFO);
        bCopyInfoComplete = true;
    }

    public void UpdateCopyInfo(PDungeonMapInfo msg)
    {
        if (GetPointInfo(msg.mapid) is { } point)
        {
            point.grade = msg.grade;
            point.enterCount = msg.enterCount;
            point.resetCount = msg.resetCount;
        }
        else copyPointsInfo.Add(msg);
        Tell(UPDATE_COPY_INFO);
    }

    public void UpdateSuperHardCount(DungeonDungeonCountMsg_8_13 msg)
    {
        entries = [(msg.normalRemain, msg.normalBuy), (msg.superRemain, msg.superBuy), (msg.hardRemain, msg.hardBuy)];
        DataUpdate(UPDATE_SUPER_HARD_COUNT);
    }

    public void UpdateTimes(DungeonBuyEnterCountMsg_8_63 msg)
    {
        entries[(int)(msg.type switch { 1 => CopyType.Common, 2 => CopyType.Elite, _ => CopyType.Hard })] = (msg.remain, msg.buy);
        DataUpdate(UPDATE_SUPER_HARD_COUNT);
    }

    private void Tell(int code)
    {
        ResetNum = GetPointInfo(AllMaterials)?.resetCount ?? ResetNum;
        DataUpdate(code);
    }
}
