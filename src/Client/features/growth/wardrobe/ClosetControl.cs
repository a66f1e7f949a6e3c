namespace com.game.module.Wardrobe;

public sealed partial class ClosetControl : BaseControl<ClosetControl>
{
    /// <summary>The mode must hear of the first arrival in a town, which comes before its first message.</summary>
    public ClosetControl() => Mode.RegistHandler();

    private static ClosetMode Mode => ClosetMode.Instance;

    public void request1(ClosetDataType type) => Send(Module_72.write_72_1((byte)type));

    /// <summary>Puts a look on.</summary>
    public void request2(uint id) => Send(Module_72.write_72_2(id));

    /// <summary>Takes it off.</summary>
    public void request3(uint id) => Send(Module_72.write_72_3(id));

    /// <summary>Renews it.</summary>
    public void request4(uint id) => SendOnce(Module_72.write_72_4(id));

    /// <summary>Strengthens it.</summary>
    public void request5(uint id, byte times, bool isAutoBuy) => SendOnce(Module_72.write_72_5(id, times, isAutoBuy));

    /// <summary>Enchants it: with diamonds, when no goods are named.</summary>
    public void request6(uint id, List<byte> lockPos, List<PKeyValue> goodsCost) => SendOnce(Module_72.write_72_6(id, lockPos, goodsCost));

    public void Infuse(uint id, byte type) => SendAndWait(Module_72.write_72_7(id, type));

    public void GetCostInfo() => SendAndWait(Module_72.write_72_8());

    [At(FirstEntry.Wardrobe)]
    private void AskForAll() => request1(ClosetDataType.all);

    private void Fun_72_1(INetData data) => Mode.UpdateInfo(data.Read<WardrobeInfoMsg_72_1>());

    private void Fun_72_2(INetData data)
    {
        var reply = data.Read<WardrobePutonMsg_72_2>();
        if (Refused(reply.code)) return;
        if (IsFrame(reply.id)) MeVo.instance.photoFrameID = (ushort)reply.id;
        Mode.UpdateEquiped(reply.id, true);
        MessageManager.Show(Word("ClosetControl_400"));
    }

    private void Fun_72_3(INetData data)
    {
        var reply = data.Read<WardrobeTakeoffMsg_72_3>();
        if (Refused(reply.code)) return;
        if (IsFrame(reply.id)) MeVo.instance.photoFrameID = 0;
        Mode.UpdateEquiped(reply.id, false);
        if (ClosetView.Existing is { IsOpened: true }) MessageManager.Show(Word("ClosetControl_500"));
    }

    private void Fun_72_4(INetData data) => IfGranted(data.Read<WardrobeRenewMsg_72_4>(), reply => Mode.UpdateExpire(reply.id, reply.expire));

    private void Fun_72_5(INetData data)
    {
        var reply = data.Read<WardrobeStrenMsg_72_5>();
        if (Refused(reply.code)) return;
        TrackEffects.Doubled(reply.isDouble);
        Mode.UpdateStren(reply);
    }

    private void Fun_72_6(INetData data) => IfGranted(data.Read<WardrobeEnchantMsg_72_6>(), reply => Mode.UpdateFumo(reply.id, reply.enchantAttr));
    private void Fun_72_7(INetData data) => IfGranted(data.Read<WardrobePourMsg_72_7>(), reply => Mode.UpdateInfuse(reply.id, reply.pourList));
    private void Fun_72_8(INetData data) => Mode.UpdateInfuseCostInfo(data.Read<WardrobePourCostMsg_72_8>().list);

    private static bool IsFrame(uint id) => ClosetMode.RowOf(id)?.Kind == ClosetDataType.photoframe;
}
