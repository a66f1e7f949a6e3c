namespace com.game.module.ZeroGift;

public sealed partial class ZeroGiftController : BaseControl<ZeroGiftController>
{
    /// <summary>The gift is the player's, but came by mail.</summary>
    private const int BagFull = 501;

    private static ZeroGiftMode Mode => ZeroGiftMode.Instance;

    public void GetGiftZeroInfoMsg() => Send(Module_29.write_29_105());

    public void GetGiftZeroRewardInfoMsg(ushort id) => Send(Module_29.write_29_106(id));

    public void GetGiftZeroBuyMsg(ushort id) => SendOnce(Module_29.write_29_107(id));

    public void GetGiftZeroGetActiveRewardMsg(ushort id) => SendOnce(Module_29.write_29_108(id));

    public void GetGiftZeroGetReturnRewardMsg(ushort id, ushort day) => SendOnce(Module_29.write_29_109(id, day));

    private void Fun_29_104(INetData data)
    {
        Mode.isShow = data.Read<GiftZeroIconMsg_29_104>().isShow;
        GetGiftZeroInfoMsg();
        foreach (var id in ZeroGiftMode.GiftIds[1..].Append(ZeroGiftMode.FreeGift)) GetGiftZeroRewardInfoMsg(id);
    }

    private void Fun_29_105(INetData data) => IfGranted(data.Read<GiftZeroInfoMsg_29_105>(), Mode.UpdateGiftInfo);
    private void Fun_29_106(INetData data) => IfGranted(data.Read<GiftZeroRewardInfoMsg_29_106>(), Mode.UpdateGiftReturnInfo);

    /// <summary>If the claim that follows is lost, the panel's button makes it again.</summary>
    private void Fun_29_107(INetData data) => IfGranted(data.Read<GiftZeroBuyMsg_29_107>(), reply => GetGiftZeroGetActiveRewardMsg(reply.id));

    private void Fun_29_108(INetData data)
    {
        var reply = data.Read<GiftZeroGetActiveRewardMsg_29_108>();
        if (reply.code == BagFull)
        {
            MessageManager.Show(Word("ZeroGiftController_100"));
            Mode.updateActiveRewardInfo(reply.id, isMsg: false);
        }
        else if (!Refused(reply.code))
        {
            Mode.updateActiveRewardInfo(reply.id, isMsg: true);
            GetGiftZeroRewardInfoMsg(reply.id);
        }
    }

    private void Fun_29_109(INetData data) => IfGranted(data.Read<GiftZeroGetReturnRewardMsg_29_109>(), Mode.updateReturnRewardInfo);
}
