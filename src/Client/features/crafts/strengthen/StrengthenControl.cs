namespace com.game.module.Strengthen;

/// <summary>The replies only tell how it went; the new level comes with the place's record.</summary>
public sealed partial class StrengthenControl : BaseControl<StrengthenControl>
{
    private const string Success = "30002", Failure = "30010", Anvil = "3001";

    public void startStren(byte pos, byte n, bool isAutoBuy) => SendOnce(Module_14.write_14_1(pos, n, isAutoBuy));

    public void requestUpgrade(byte pos, byte isAutoBuy) => SendOnce(Module_14.write_14_6(pos, isAutoBuy));

    private void Fun_14_1(INetData data)
    {
        var reply = data.Read<SmeltStrenMsg_14_1>();
        StrengthenMode.Instance.OnStren(reply.code == 0);
        if (Refused(reply.code)) return;
        EffectMgr.Instance.CreateUIEffect(reply.result ? Success : Failure, default);
        RoleMode.Instance.GetEquipPos(reply.pos)?.strenRate = reply.strenRate;
        SoundMgr.Instance.PlayUIAudio(Anvil);
    }

    private void Fun_14_6(INetData data)
    {
        if (Refused(data.Read<SmeltStrenUpgradeMsg_14_6>().code)) return;
        MessageManager.Show(Word("AlchemyControl_100"));
        SoundMgr.Instance.PlayUIAudio(Anvil);
    }
}
