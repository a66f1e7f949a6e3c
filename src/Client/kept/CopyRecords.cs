/*
 * Holds the data of maps, worlds, rewards and prices in types that are nearly all bare public
 * fields, with no checks on what is written. Text and collections start empty instead of null, so
 * a fresh record can be read or added to at once. The one piece of logic is the static helper at
 * the end, which reads a scene object and writes its points to the log.
 */
namespace com.game.module.Copy;

// Plain records that only scripts make and read.

public sealed class SelectedCopyPoint { public uint mapId; public int copyType; public bool isFirst; }

public sealed class SelectedWorldInfo { public uint worldId; public string name = ""; }

public sealed class SelectedSubworldInfo { public uint subworldId; public bool isFirst, isPassed; }

public sealed class SubworldPointVo { public uint subworldId; public int x, y; public bool hasBox, unLock; public string name = ""; }

public sealed class CopyGroupPointVo
{
    public uint MapId;
    public string icon = "";
    public int needVigour;
    public bool hasBox, unLock;
    public List<uint> rewardGoodsIdList = [];
}

public sealed class CopyMapInfo { public uint curGroupId, curWorldId, curSubworldId; public Dictionary<uint, List<uint>> hasBoxDic = []; }

public sealed class WorldMapInfo { public List<CopyVo> WorldPointInfoList = []; }

public sealed class CopyPointVo { public uint id; public string icon = "", name = ""; }

public sealed class StarRewardVo { public uint groupId, mapId; public ushort grade; public bool IsGetReward; }

public sealed class CopyConst;

public sealed class CopyDamageRate;

/// <summary>
/// The number of stars follows AwardMode.BestGrade at compile time, so a change there carries over
/// here when the code is built again.
/// </summary>
public static class CopyConstVo { public const int WORLD_POINT_NAME_COVER_ICON = 0, GET_REWARD_NEED_STAR_NUM = AwardMode.BestGrade; }

public sealed class CopyVo
{
    public uint mapId, unikey;
    public string subIdlist = "", name = "", icon = "", anim = "", remark = "";
    public int parentId, x, y, lvl, vigour, goodsId1, goodsId2, goodsId3;
}

/// <summary>A price, and the row that it came from.</summary>
public sealed record PriceVO(SysPriceVo vo, uint price);

/// <summary>For designers: logs where the points of a drawn map stand.</summary>
public static class CopyPointTestClass
{
    public static void OutputPoints(SceneObject? go)
    {
        // Without an object, or without a child of exactly this name, nothing is logged.
        if (go?.Find("pointContianer") is not { } points) return;
        var places = points.Children.Select(static point => point.Transform.LocalPosition);
        // Coordinates are rounded to whole numbers, halves to the even one, and joined into one
        // flat list: points at (1.6, 2.5) and (-3, 0.2) give "posList:2,2,-3,0". Z is dropped.
        Log.Error("posList:" + string.Join(',', places.Select(static at => $"{(int)MathF.Round(at.X)},{(int)MathF.Round(at.Y)}")));
    }
}
