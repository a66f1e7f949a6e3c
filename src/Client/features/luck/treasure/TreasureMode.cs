namespace com.game.module.Treasure;

public sealed class TreasureInfo
{
    public byte remainFindTimes;

    /// <summary>The three offers. Their names are for a script to fill in.</summary>
    public string treasure1 = "", treasure2 = "", treasure3 = "", treasure1Name = "", treasure2Name = "", treasure3Name = "";

    public uint takedTreasure1Id, takedTreasure2Id, takedTreasure3Id;
}

/// <summary>A search among three treasures. It has no panel unless a script brings one.</summary>
public sealed partial class TreasureMode : BaseMode<TreasureMode>
{
    public const int UPDATE_TREASURE_INFO = 1, UPDATE_GETTED_TREASURE = 2;

    public TreasureInfo TreasureInfo { get; } = new();

    /// <summary>What the last search has brought.</summary>
    public List<uint> GetTreasureList { get; private set; } = [];

    public uint AwardId { get; private set; }

    /// <summary>0 for none.</summary>
    public uint AdditionalAwardId { get; private set; }

    public void ApplyTreasureInfo() => Send(Module_27.write_27_0());

    public void ApplyGetTreasure(uint takedId) => Send(Module_27.write_27_1(unchecked((byte)takedId)));

    public void ApplyFreshTreasureInfo() => Send(Module_27.write_27_2());

    public void UpdateTreasureInfo(TreasInfoMsg_27_0 msg)
    {
        var info = TreasureInfo;
        info.remainFindTimes = msg.remainTimes;
        info.treasure1 = $"{msg.refresh1}";
        info.treasure2 = $"{msg.refresh2}";
        info.treasure3 = $"{msg.refresh3}";
        info.takedTreasure1Id = msg.take1;
        info.takedTreasure2Id = msg.take2;
        info.takedTreasure3Id = msg.take3;
        DataUpdate(UPDATE_TREASURE_INFO);
    }

    public void GetNewTreasure(uint goodId, uint additionalgoodId)
    {
        AwardId = goodId;
        AdditionalAwardId = additionalgoodId;
        GetTreasureList = additionalgoodId == 0 ? [goodId] : [goodId, additionalgoodId];
        DataUpdate(UPDATE_GETTED_TREASURE);
    }
}
