using System.Numerics;

namespace com.game.module.Refine;

public sealed partial class RefineControl : BaseControl<RefineControl>
{
    private const byte Succeeded = 1;
    private const string Sparkle = "30002";
    private static readonly Vector3 SparkleAt = new(0, 0.3f, 0);

    public void Request14_3(byte pos, bool autoBuy, bool isUseMyjz) => SendOnce(Module_14.write_14_3(pos, autoBuy, isUseMyjz));

    [At(FirstEntry.RefineRates)]
    public void GetAddRateList() => Send(Module_14.write_14_35());

    public void Request14_46(byte pos) => SendOnce(Module_14.write_14_46(pos));

    private void Fun_14_3(INetData data)
    {
        var reply = data.Read<SmeltRefineMsg_14_3>();
        if (reply.code != 0) RefineView.Existing?.StopAutoRefine();
        if (Refused(reply.code)) return;
        if (reply.state == Succeeded) EffectMgr.Instance.CreateUIEffect(Sparkle, SparkleAt);
        else MessageManager.Show(Word("RefineControl_100"), MessageManager.ShowType.FAST);
        RefineMode.Instance.Refined(reply.pos, reply.addRate);
    }

    private void Fun_14_35(INetData data) => RefineMode.Instance.UpdateAddRateList(data.Read<SmeltRefineAddRateMsg_14_35>().list);

    private void Fun_14_46(INetData data) => Refused(data.Read<SmeltUpgradeRefineMsg_14_46>().code);
}
