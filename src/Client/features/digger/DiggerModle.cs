namespace com.game.module.Digger;

/// <summary>A place to which treasure maps lead: a map and a tile there.</summary>
public sealed record CurRunPathVo(uint mapId, float x, float y);

/// <summary>Digging for treasure, and what comes out of the ground.</summary>
public sealed partial class DiggerModle : BaseMode<DiggerModle>
{
    public const int GOLDTREE_NPC_ID = 980001, BOX_NPC_ID = 980002;

    /// <summary>NPCs that stand before mystical dungeons.</summary>
    public static List<uint> list_NpcId { get; } = [];

    /// <summary>Where the player is to dig, for each grade of maps.</summary>
    public CurRunPathVo? CurRunPathVo_low { get; set; }
    public CurRunPathVo? CurRunPathVo_High { get; set; }

    /// <summary>The item with which to dig; the hint mark of this mode tells that the place is reached.</summary>
    public uint goodsId { get; set; }

    /// <summary>The box that the player has dug out.</summary>
    public ulong myBoxId { get; set; }

    /// <summary>How many boxes a day give twice as much, and how many were opened.</summary>
    public byte doubleLimitTimes { get; set; }
    public ushort boxTimes { get; set; }

    public void Request67_3(uint treeId) => AppNet.gameNet.send(Module_67.write_67_3(treeId));

    public void Request67_6(uint boxId) => AppNet.gameNet.send(Module_67.write_67_6(boxId));

    [Unbuilt] public static List<uint> list_DiggerId { get; } = [GoodsConst.WabaoItemId, GoodsConst.WabaoRareId];
    [Unbuilt] public bool isFirstRequest_low, isFirstRequest_high;
    [Unbuilt] public bool listDiggerPosCountsId(uint goodsId) => false;
    [Unbuilt] public void AutoWabao(uint goodsId) { }
    [Unbuilt] public void Request67_2() { }
}

[Unbuilt]
public sealed partial class MysticalFBView : BaseView<MysticalFBView>
{
    public void OpenView(BaseDisplay display) { }
}
