namespace com.game.module.Rings;

[At(FirstConnect.MarryRingControl)]
public sealed partial class MarryRingControl : BaseControl<MarryRingControl>
{
    private static MarryRingMode Mode => MarryRingMode.Instance;

    /// <summary>One step of training. Where the ring lies is looked up, whatever <paramref name="repos"/> says.</summary>
    public void sendStrength(uint id, byte isAutoBuy, byte repos = 0)
    {
        var place = RoleMode.Instance.getEquipById(id) != null ? GoodsConst.REPOS_EQUIP : GoodsConst.REPOS_MARRAYRING;
        SendOnce(Module_14.write_14_43(place, id, isAutoBuy));
    }

    public void sendRefresh() => Send(Module_14.write_14_44());

    public void sendDraw() => Send(Module_14.write_14_45());

    private void Fun_5_1(INetData data)
    {
        var message = data.Read<GoodsInfoMsg_5_1>();
        if (message.repos == GoodsConst.REPOS_MARRAYRING) Mode.UpdateMarryRingList(message);
        else if (message.repos == GoodsConst.REPOS_EQUIP && message.goodsInfo.Find(static worn => worn.pos == GoodsConst.POS_MARRY_RING) is { } ring)
            Mode.UpdateMarryRingList(new GoodsInfoMsg_5_1 { repos = message.repos, goodsInfo = [ring] });
    }

    private void Fun_5_2(INetData data) => Delete(data.Read<GoodsDeleteMsg_5_2>());

    internal void Delete(GoodsDeleteMsg_5_2 message)
    {
        if (message.repos == GoodsConst.REPOS_MARRAYRING) Mode.UpdateMarryRingList(message);
    }

    private void Fun_14_43(INetData data)
    {
        if (Refused(data.Read<SmeltStrenRingMsg_14_43>().code)) return;
        Mode.isTrain = true;
        Mode.DataUpdate(MarryRingMode.STRAIN);
    }

    private void Fun_14_44(INetData data) => Refused(data.Read<SmeltRefeshRingAttrMsg_14_44>().code);

    private void Fun_14_45(INetData data) => Refused(data.Read<SmeltDrawRingAttrMsg_14_45>().code);
}
