using com.game.module.Map;

namespace com.game.module.Digger;

/// <summary>What comes out of the ground.</summary>
public enum DiggerType : byte { Item = 1, BossMin, BossMax, GoldTree, box, MysticalFB }

/// <summary>Where the treasure maps lead, and what the last dig has brought. The other part of the class walks from dig to dig.</summary>
public sealed partial class DiggerModle : BaseMode<DiggerModle>
{
    public const int UPDATE_DIGGEREWARD = 1;
    public const int GOLDTREE_NPC_ID = 980001, BOX_NPC_ID = 980002;
    public const uint FB_SMALL_NPC_ID = 100135, FB_BIG_NPC_ID = 100136;

    /// <summary>The items that stand for finds which are none.</summary>
    public const uint
        BOSSMIN_ID = 610280,
        BOSSMAX_ID = 610281,
        GOLDTREE_ID = 900016,
        MysticalFB_ID = 900017,
        BOX_ID = 900018;

    public const uint LowMap = GoodsConst.WabaoItemId, HighMap = GoodsConst.WabaoRareId;

    /// <summary>The player sets out as soon as the server has named the place.</summary>
    public bool isFirstRequest_low, isFirstRequest_high;

    /// <summary>Their use is worth no toast.</summary>
    public static List<uint> list_DiggerId { get; } = [100019, 100020];

    /// <summary>The entrances of the hidden dungeons.</summary>
    public static List<uint> list_NpcId { get; } = [FB_SMALL_NPC_ID, FB_BIG_NPC_ID, 100137];

    /// <summary>None until the server has told.</summary>
    public List<PDiggerPos>? listDiggerPos { get; private set; }

    /// <summary>Where the player is to dig, for each grade of maps.</summary>
    public RunPathVo? CurRunPathVo_low { get; set; }
    public RunPathVo? CurRunPathVo_High { get; set; }

    /// <summary>The map with which to dig; the hint mark of this mode tells that its place is reached.</summary>
    public uint goodsId { get; set; }

    /// <summary>What the wheel shows, and where in it the find lies.</summary>
    public List<PDiggerTreasure> listDiggerResult { get; private set; } = [];
    public int pos { get; private set; }

    /// <summary>A <see cref="DiggerType"/>.</summary>
    public byte rewardType { get; private set; }
    public uint rewardGoodsId { get; private set; }
    public uint rewardNum { get; private set; }

    /// <summary>The player does without the wheel.</summary>
    public bool isSkip { get; set; }

    /// <summary>How many boxes a day give twice as much, and how many were opened.</summary>
    public byte doubleLimitTimes { get; private set; }
    public ushort boxTimes { get; private set; }

    public static uint FaceOf(DiggerType type, uint item) => type switch
    {
        DiggerType.BossMin => BOSSMIN_ID,
        DiggerType.BossMax => BOSSMAX_ID,
        DiggerType.GoldTree => GOLDTREE_ID,
        DiggerType.box => BOX_ID,
        DiggerType.MysticalFB => MysticalFB_ID,
        _ => item,
    };

    public void Request67_1() => Send(Module_67.write_67_1());

    /// <summary>Digs.</summary>
    public void Request67_2() => Send(Module_67.write_67_2(goodsId));

    /// <summary>Shakes a money tree.</summary>
    public void Request67_3(uint tree_id) => Send(Module_67.write_67_3(tree_id));

    /// <summary>Takes the find.</summary>
    public void Request67_4() => Send(Module_67.write_67_4());

    /// <summary>Opens a box.</summary>
    public void Request67_6(uint boxId) => SendOnce(Module_67.write_67_6(boxId));

    public bool listDiggerPosCountsId(uint goodsId) => listDiggerPos?.Exists(place => place.goods == goodsId) == true;

    /// <summary>An item is being used. If it is a treasure map, the player sets out when its place is known, whatever else he uses meanwhile.</summary>
    public void FollowNext(uint item)
    {
        isFirstRequest_low |= item == LowMap;
        isFirstRequest_high |= item == HighMap;
    }

    public void UpdateBoxTimes(ushort times, byte doubleLimitTimes)
    {
        boxTimes = times;
        this.doubleLimitTimes = doubleLimitTimes;
    }

    public void GetDiggerInfo(DiggerInfoMsg_67_1 msg)
    {
        listDiggerPos = msg.list;
        foreach (var place in msg.list)
        {
            if (place.goods == LowMap) CurRunPathVo_low = WayTo(place);
            else if (place.goods == HighMap) CurRunPathVo_High = WayTo(place);
        }
        if (msg.list is not []) SetOutIfAsked();
    }

    public void GetListDiggerResult(DiggerDoMsg_67_2 msg)
    {
        if (msg.list is not [var find, ..]) return;
        rewardType = find.type;
        rewardGoodsId = find.id;
        rewardNum = find.num;
        listDiggerResult = msg.list;
        addShowItemToList();
        listDiggerResult = listSort(listDiggerResult);
        if (msg.goods == LowMap) CurRunPathVo_low = null; else CurRunPathVo_High = null;
        ShowTips = false;

        if (MapView.Existing is { IsOpened: true } map) map.CloseView();
        if (isSkip) Request67_4(); else DiggerView.Instance.OpenView();
        DataUpdate(UPDATE_DIGGEREWARD);
    }

    /// <summary>Fills the wheel with what might have been.</summary>
    public void addShowItemToList()
    {
        _ = uint.TryParse(BaseDataMgr.instance.getGoodsVo(goodsId)?.other.Trim('[', ']'), out var kind);
        var rows = BaseDataMgr.instance.GetDataListByType<SysDigger>();
        var decoys = (rows.FindLast(row => row.type == kind && row.lvl >= MeVo.instance.Level) ?? rows.LastOrDefault())?.show ?? [];
        listDiggerResult.AddRange(decoys.Chunk(3).Select(static one => new PDiggerTreasure { type = (byte)one[0], id = one[1], num = one[2] }));
    }

    public List<PDiggerTreasure> listSort(List<PDiggerTreasure> list)
    {
        var shuffled = Shuffle.ByInsertion(list, out var first);
        pos = first;
        return shuffled;
    }

    private static RunPathVo WayTo(PDiggerPos place)
    {
        var point = MapControl.Instance.getWabaoNewPoint(place.mapId, new(place.x, 0, place.y));
        return new(place.mapId, point.X, point.Z, "", "", 1, false);
    }
}
