namespace com.game.module.RefinePlace;

/// <summary>The manor's messages. The other part of the class does what is due on entering a map.</summary>
public sealed partial class ZiFuControl : BaseControl<ZiFuControl>
{
    private static ZiFuMode Mode => ZiFuMode.Instance;
    private static ZifuInfoMsg_60_1 Info => Mode.zifuInfo;

    public void getZifuInfo() => Send(Module_60.write_60_1());

    public void SendStartRefine(List<PTrumpSet> trumpList) => Send(Module_60.write_60_3(trumpList));

    public void SendFinishRefine() => SendOnce(Module_60.write_60_4());

    public void SendGetReward() => Send(Module_60.write_60_5());

    public void SendRefreshAward() => SendOnce(Module_60.write_60_6());

    public void SendUnLockHole(byte num) => SendOnce(Module_60.write_60_7(num));

    public void RequestAttackList() => Send(Module_60.write_60_8());

    public void RequestRefreshAttackList() => SendOnce(Module_60.write_60_9());

    public void RequestAttack(ulong roleId, List<PTrumpSet> trumpList) => SendOnce(Module_60.write_60_10(roleId, trumpList));

    /// <param name="result">1 won, 0 lost.</param>
    public void sendAttackResult(byte result) => Send(Module_60.write_60_11(result));

    public void requestLog(ZiFuLogType type, byte page) => Send(Module_60.write_60_12((byte)type, page));

    /// <summary>The player has seen the defence log.</summary>
    public void sendDefenseTips()
    {
        Mode.showDefenseTips = false;
        Send(Module_60.write_60_13());
    }

    public void BuyAttackNum() => SendOnce(Module_60.write_60_14());

    public void RequestEnterZifuScene() => MapMode.Instance.changeScene(MapTypeConst.ZIFU_SELF);

    /// <summary>The log offers raids by these counts too, but does not ask for them.</summary>
    [At(Moment.NewDay)]
    private void CountRaidsAnew()
    {
        if (Mode.zifuAttackInfo.attackMax != 0) RequestAttackList();
    }

    private static void Patch(ushort code, Action change)
    {
        if (Refused(code)) return;
        change();
        Mode.DataUpdate(ZiFuMode.UPDATE_CODE_1);
    }

    private void Fun_60_1(INetData data) => IfGranted(data.Read<ZifuInfoMsg_60_1>(), Mode.updateZiFuInfo);

    private void Fun_60_2(INetData data)
    {
        var news = data.Read<ZifuStateMsg_60_2>();
        Info.state = news.state;
        Mode.updateLeftTime(news.remainTime);
        Mode.DataUpdate(ZiFuMode.UPDATE_CODE_1);
    }

    private void Fun_60_3(INetData data)
    {
        var reply = data.Read<ZifuRefineMsg_60_3>();
        if (Refused(reply.code)) return;
        Info.state = reply.state;
        Info.refineNum = reply.refineNum;
        Info.refreshCost = reply.refreshCost;
        Mode.updateLeftTime(reply.remainTime);
        Mode.DataUpdate(ZiFuMode.UPDATE_CODE_1);
        MessageManager.Show(Word("ZiFuControl_100"));
    }

    private void Fun_60_4(INetData data)
    {
        var reply = data.Read<ZifuFinishRefineMsg_60_4>();
        Patch(reply.code, () => Info.state = reply.state);
    }

    /// <summary>First the experience and the gold, and after them the goods.</summary>
    private void Fun_60_5(INetData data)
    {
        var reply = data.Read<ZifuGetRewardMsg_60_5>();
        if (Refused(reply.code)) return;
        List<PGoodsSimple> sums = [Rewards.One(GoodsConst.ZIFU_EXP_GOODS_ID, reply.expReward), Rewards.One(GoodsConst.GOLD_GOODS_ID, reply.goldReward)];
        sums.RemoveAll(static sum => sum.count == 0);
        if (sums is []) ShowGoods();
        else
        {
            CommonNewItemsAlertView.Instance.CallBack = ShowGoods;
            CommonNewItemsAlertView.Instance.Show(sums);
        }

        void ShowGoods() => CommonNewItemsAlertView.Instance.Show(reply.goods);
    }

    private void Fun_60_6(INetData data)
    {
        var reply = data.Read<ZifuRefreshPosMsg_60_6>();
        Patch(reply.code, () =>
        {
            Info.posList = reply.posList;
            Info.refreshCost = reply.refreshCost;
        });
    }

    private void Fun_60_7(INetData data)
    {
        var reply = data.Read<ZifuUnlockPosMsg_60_7>();
        Patch(reply.code, () => Info.posList.AddRange(reply.posList));
    }

    private void Fun_60_8(INetData data) => Mode.updateAttackList(data.Read<ZifuAttackListMsg_60_8>());

    private void Fun_60_9(INetData data)
    {
        var reply = data.Read<ZifuRefreshAttackListMsg_60_9>();
        if (Refused(reply.code)) return;
        Mode.zifuAttackInfo.list = reply.list;
        Mode.DataUpdate(ZiFuMode.UPDATE_CODE_3);
    }

    private void Fun_60_10(INetData data)
    {
        var reply = data.Read<ZifuAttackMsg_60_10>();
        if (!Refused(reply.code)) Mode.createEnemyVo(reply);
    }

    private void Fun_60_11(INetData data)
    {
        var verdict = data.Read<ZifuAttackResultMsg_60_11>();
        ZiFuFightHelpClass.Instance.fightResult(verdict.result != 0);
        Mode.updateAttackAwards(verdict.reward);
    }

    private void Fun_60_12(INetData data) => Mode.updateZifuLog(data.Read<ZifuLogInfoMsg_60_12>());
    private void Fun_60_13(INetData data) => Mode.showDefenseTips = true;

    private void Fun_60_14(INetData data)
    {
        var reply = data.Read<ZifuBuyAttackNumMsg_60_14>();
        Patch(reply.code, () => Info.attackMax = reply.attackMax);
    }
}
