namespace com.game.module.Muse;

public sealed partial class MuseMode
{
    /// <summary>What a muse answers to an application.</summary>
    public const byte Accept = 0, Refuse = 1;

    /// <summary>In place of an id: any muse, or all who have applied.</summary>
    public const ulong Anybody = 0;

    public void RefreshState() => Send(Module_117.write_117_0());

    public void RefreshMuseList() => Send(Module_117.write_117_1());

    public void RefreshMuseInfo(ulong id) => Send(Module_117.write_117_2(id));

    public void ApplyMuse() => Send(Module_117.write_117_3());

    public void ApplyKnight(ulong id) => Send(Module_117.write_117_4(id));

    public void RefreshKnightList() => Send(Module_117.write_117_5());

    public void KnightApplyDispose(ulong id, byte type) => Send(Module_117.write_117_6(id, type));

    public void RemoveKnight(ulong id) => Send(Module_117.write_117_7(id));

    public void UpKnight(ulong id) => Send(Module_117.write_117_8(id));

    public void InviteKnight(ulong id)
    {
        if (knightList.Count >= LevelRow(hotLvl).nub) MessageManager.Show(Word("MuseMode_100"));
        else Send(Module_117.write_117_9(id));
    }

    public void InviteKnightReply(ulong id) => Send(Module_117.write_117_11(id));

    /// <summary>A knight leaves.</summary>
    public void RemoveMuse() => Send(Module_117.write_117_12());

    public void SendGift(ulong id, List<PKeyValue> list) => SendOnce(Module_117.write_117_13(id, list));

    public void RefreshGiftLog(ulong id) => Send(Module_117.write_117_14(id));

    public void RefreshFansList(ulong id, ushort page) => SendOnce(Module_117.write_117_15(id, page));

    public void RefreshPassReward() => SendAndWait(Module_117.write_117_16());

    public void DessolveKnight() => Send(Module_117.write_117_17());

    public void CreatKnight() => Send(Module_117.write_117_18());

    public void FindMuse(string name) => Send(Module_117.write_117_19(name));

    public void RefreshLastWeekRank(byte type) => Send(Module_117.write_117_20(type));

    public void RefreshRank(byte type, byte page) => SendAndWait(Module_117.write_117_21(type, page));

    public void UpdateReturnGift() => Send(Module_117.write_117_23());

    public void BuySendGift() => SendOnce(Module_117.write_117_24());

    public void ReturnGift() => Send(Module_117.write_117_25());

    public void WorldInvite() => Send(Module_117.write_117_26());

    [At(RoleEntered.MuseGifts)]
    public void RefreshOwnGiftLog() => RefreshGiftLog(MeVo.instance.Id);

    [At(FirstEntry.Muse)]
    private void AskFirst()
    {
        RefreshState();
        RefreshKnightList();
    }
}
