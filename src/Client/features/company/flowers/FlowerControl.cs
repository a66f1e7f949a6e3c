namespace com.game.module.Flowers;

public sealed partial class FlowerControl : BaseControl<FlowerControl>
{
    private const int MostEggs = 25;
    private const float SecondsBetweenEggs = 0.2f;

    /// <summary>The kind of the gift last sent.</summary>
    private byte type;

    private static FlowerMode Mode => FlowerMode.Instance;

    /// <summary>Gives so many of a kind.</summary>
    /// <param name="useGoods">From the bag; otherwise for diamonds.</param>
    public void request3(ulong roleId, bool useGoods, byte type, uint num, string words) =>
        SendOnce(Module_52.write_52_3(roleId, useGoods, this.type = type, num, words));

    /// <summary>Asks for somebody's flowers and charm. The answer opens the window for giving.</summary>
    public void request4(ulong roleId) => SendAndWait(Module_52.write_52_4(roleId));

    /// <summary>Asks for an unread gift: 1 for flowers, 2 for eggs.</summary>
    public void request6(byte type) => SendAndWait(Module_52.write_52_6(type));

    /// <summary>Asks for the player's own history.</summary>
    public void request7() => Send(Module_52.write_52_7());

    /// <summary>Asks for the latest gifts in the world.</summary>
    public void request8() => Send(Module_52.write_52_8());

    /// <summary>Claims what a caught flower held.</summary>
    public void request10(uint effectId, uint goodsId) => Send(Module_52.write_52_10(effectId, goodsId));

    /// <summary>Asks for a page of the log of a <see cref="LogType"/>.</summary>
    public void request11(byte type, byte page) => FlowerLogView.Instance.WhileOpen.Ask<FlowerFlowerLogMsg_52_11>(Module_52.write_52_11(type, page));

    /// <summary>Starts the next effect, if one waits and may be shown.</summary>
    public void CheckPlayFlowerDrop(bool checkViewOpen)
    {
        if (Mode.FlowerEffectList is not [var next, ..] || MapMode.IsChangingScene) return;
        if (checkViewOpen && FlowerDropView.Existing is { IsOpened: true }) return;
        Mode.FlowerEffectList.RemoveAt(0);
        FlowerDropView.Instance.OpenView(next);
    }

    [At(Reconnecting.Flowers)]
    public void OnReConnect()
    {
        Mode.FlowerEffectList.Clear(); // first, or closing would start the next
        FlowerDropView.Existing?.CloseView();
    }

    /// <summary>An egg lands somewhere on the screen.</summary>
    public void CreateEffect() => EffectMgr.Instance.CreateUIEffect(EffectId.EGG_EFFECT, new(Randomizer.Range(-10, 10) / 10f, Randomizer.Range(-10, 10) / 10f, 0));

    private void Fun_52_1(INetData data) => Mode.UpdateMyFlower(data.Read<FlowerRecvCountMsg_52_1>().count);

    private void Fun_52_2(INetData data) => Mode.UpdateMyCharm(data.Read<FlowerCharmMsg_52_2>().charm);

    private void Fun_52_3(INetData data)
    {
        if (Refused(data.Read<FlowerPresentMsg_52_3>().code)) return;
        MessageManager.Show(Word(type == (byte)FlowerType.eggs ? "FlowerControl_200" : "FlowerControl_100"));
        Mode.FlowerPresentSuccsed();
        if (FlowerView.Existing is { IsOpened: true } window) request4(window.roleId);
        request8();
    }

    private void Fun_52_4(INetData data)
    {
        var reply = data.Read<FlowerRoleFlowerInfoMsg_52_4>();
        if (Refused(reply.code)) return;
        Mode.UpdateTargetFlowerInfo(reply);
        if (!FlowerView.Instance.IsOpened) FlowerView.Instance.OpenView();
    }

    private void Fun_52_5(INetData data)
    {
        var unread = data.Read<FlowerRecvMsgNumMsg_52_5>();
        Mode.UpdateUnReadFlowerMsgCount(unread.num, unread.eggNum);
    }

    private void Fun_52_6(INetData data)
    {
        var reply = data.Read<FlowerReadMsg_52_6>();
        if (Refused(reply.code)) return;
        Mode.UpdateReceiveFlowerInfo(reply);
        FlowerAlertView.Instance.OpenView();
    }

    private void Fun_52_7(INetData data) => Mode.UpdateSelfHistory(data.Read<FlowerSelfHistoryMsg_52_7>());

    private void Fun_52_8(INetData data) => Mode.UpdateGlobalHistory(data.Read<FlowerGlobalHistoryMsg_52_8>());

    private void Fun_52_9(INetData data)
    {
        var effect = data.Read<FlowerEffectMsg_52_9>();
        if (MapParser.Instance.MapVo == null) return;
        Mode.UpdateFlowerEffectData(effect);
        CheckPlayFlowerDrop(checkViewOpen: true);
    }

    private void Fun_52_10(INetData data)
    {
        var reply = data.Read<FlowerCatchFlowerMsg_52_10>();
        if (Refused(reply.code)) return;
        MessageManager.Show(Word("FlowerDropView_100", GoodsNames.Plain(reply.goodsId)));
        Mode.CatchFlowerSuccsed();
    }

    private void Fun_52_11(INetData data) => Mode.GetFlowerLogList(data.Read<FlowerFlowerLogMsg_52_11>());

    private void Fun_52_13(INetData data) => Mode.isShowLogRed = data.Read<FlowerRecvLogUnreadMsg_52_13>().state != 0;

    private void Fun_52_14(INetData data)
    {
        var eggCount = Math.Min(data.Read<FlowerRecvEggMsg_52_14>().num, MostEggs);
        for (var egg = 1; egg <= eggCount; egg++) Timers.After(egg * SecondsBetweenEggs, CreateEffect);
    }
}
