namespace com.game.module.Identify;

/// <summary>What a piece has never comes in these replies, but with the piece's record.</summary>
public sealed partial class IdentifyControl : BaseControl<IdentifyControl>
{
    private static IdentifyMode Mode => IdentifyMode.Instance;

    /// <param name="time">How many rolls: 1 or 5.</param>
    public void Identify(byte repos, uint equipId, bool isAutoBuy, byte time)
    {
        var isFirst = GoodsConst.GetEquipPGoodsInfoById(equipId) is not { } piece || !IdentifyPGoods.IsIdentify(piece);
        Lifetimes.Player.Ask<SmeltAppraiseMsg_14_20>(Module_14.write_14_20(repos, equipId, isAutoBuy, time), reply =>
        {
            if (isFirst) EffectMgr.Instance.CreateUIEffect(EffectId.UI_Success, default, () => Mode.onIdentify(reply.equipId));
            else Mode.UpdateAppraiseInfo([new() { id = reply.equipId, attr = reply.appraiseAttr }]);
        });
    }

    public void Identify(PGoods goods, bool isAutoBuy, byte time) => Identify(GoodsConst.GetGoodsRepos(goods), goods.id, isAutoBuy, time);

    public void AppraiseInfo() => SendOnce(Module_14.write_14_33());

    /// <param name="index">The candidate's position in the server's list, from 1.</param>
    public void AppraiseSave(byte repos, uint equipId, byte index) => SendOnce(Module_14.write_14_34(repos, equipId, index));

    public void AppraiseSave(PGoods equip, byte index) => AppraiseSave(GoodsConst.GetGoodsRepos(equip), equip.id, index);

    private void Fun_14_20(INetData data)
    {
        if (!Refused(data.Read<SmeltAppraiseMsg_14_20>().code)) StatisLog.SendNewbieStep(StatisLog.S_10400);
    }

    private void Fun_14_33(INetData data) => Mode.UpdateAppraiseInfo(data.Read<SmeltAppraiseInfoMsg_14_33>().list);
    private void Fun_14_34(INetData data) => IfGranted(data.Read<SmeltAppraiseSaveMsg_14_34>(), reply => Mode.UpdateAppraiseSave(reply.id));
}
