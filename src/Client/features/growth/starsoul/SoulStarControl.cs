namespace com.game.module.StarSoul;

/// <summary>The replies say little: changed souls come with the goods, and changed boards with their places.</summary>
public sealed partial class SoulStarControl : BaseControl<SoulStarControl>
{
    private const byte Refined = 1;

    private static SoulStarMode Mode => SoulStarMode.Instance;

    public void requestRefine(uint id, bool isAutoBuy) => SendOnce(Module_14.write_14_51(id, isAutoBuy));
    public void requestPutOn(bool isOn, byte pos, uint id) => Send(Module_14.write_14_52(isOn, pos, id));
    public void requestOneKeyPutOn(byte pos) => Send(Module_14.write_14_53(true, pos));
    public void requestStren(byte pos, List<uint> list) => Send(Module_14.write_14_54(pos, list));
    public void requestLock(uint id, bool isLock) => Send(Module_14.write_14_55(id, isLock));
    public void requestMove(byte pos, uint id, byte shape) => Send(Module_14.write_14_56(pos, id, shape));
    public void requestFumo(uint id, bool isAutoBuy, byte color) => SendOnce(Module_14.write_14_57(id, Mode.getPosById(id), isAutoBuy, color));
    public void requestCarve(uint id, bool isAutoBuy) => SendOnce(Module_14.write_14_58(id, Mode.getPosById(id), isAutoBuy));

    public void updateEquip() => Mode.updateEquip();

    private void Fun_14_51(INetData data)
    {
        var reply = data.Read<SmeltStarSoulSmeltMsg_14_51>();
        if (EndsRun(reply.code)) return;
        if (reply.state == Refined) Celebrate();
        else TellFailure("SoulStarControl_100", reply.id, reply.addRate, findFromEquip: false);
    }

    private void Fun_14_52(INetData data)
    {
        Refused(data.Read<SmeltStarSoulPutOnOffMsg_14_52>().code);
        updateEquip();
    }

    private void Fun_14_53(INetData data) => IfGranted(data.Read<SmeltStarSoulOneKeyPutOnOffMsg_14_53>(), _ => updateEquip());

    private void Fun_14_54(INetData data)
    {
        var reply = data.Read<SmeltStarSoulStrenMsg_14_54>();
        if (Refused(reply.code)) return;
        Mode.clearEquipInfos();
        Mode.updateSoulStarLevel(reply);
    }

    private void Fun_14_55(INetData data)
    {
        var reply = data.Read<SmeltStarSoulLockMsg_14_55>();
        if (!Refused(reply.code)) Mode.updateSoulStarLock(reply.id, reply.isLock);
    }

    /// <summary>The soul stands in its new cells already, and has to go back if it may not.</summary>
    private void Fun_14_56(INetData data)
    {
        if (Refused(data.Read<SmeltStarSoulMovePosMsg_14_56>().code)) updateEquip();
    }

    private void Fun_14_57(INetData data)
    {
        var reply = data.Read<SmeltStarSoulEnchantMsg_14_57>();
        if (EndsRun(reply.code)) return;
        if (reply.replacePos == 0)
        {
            TellFailure("SoulStarControl_200", reply.id, reply.addRate, findFromEquip: true);
            return;
        }
        Celebrate();
        Mode.updateFumoSucc(reply.id, reply.replacePos, reply.newAttr);
    }

    private void Fun_14_58(INetData data)
    {
        var reply = data.Read<SmeltStarSoulCarveMsg_14_58>();
        if (!EndsRun(reply.code)) Mode.updateCarveSucc(reply.id, reply.carveColor);
    }

    private static bool EndsRun(ushort code)
    {
        if (code != 0) Mode.updateAutoStor(code);
        return Refused(code);
    }

    private static void Celebrate() => EffectMgr.Instance.CreateUIEffect(EffectId.UI_Success, new(0, 0.3f, 0));

    /// <summary>A failure makes the next try likelier.</summary>
    private static void TellFailure(string words, uint id, uint addRate, bool findFromEquip)
    {
        MessageManager.Show(Word(words), MessageManager.ShowType.FAST);
        Mode.updateAddRate(id, addRate, findFromEquip);
    }
}
