namespace com.game.module.WildBoss;

public sealed partial class WildBossControl : BaseControl<WildBossControl>
{
    private static WildBossMode Mode => WildBossMode.Instance;

    /// <summary>Asks who is at the boss of a map.</summary>
    public void RequestBossList(uint mapid) => Send(Module_58.write_58_1(mapid));

    public void RequestBossStates() => SendOnce(Module_58.write_58_4());

    [At(FirstEntry.FollowedBosses)]
    public void RequestFieldBossFollowListMsg() => Send(Module_58.write_58_7());

    public void RequestFieldBossFollowMsg(ushort id, byte type) => Send(Module_58.write_58_8(id, type));

    /// <summary>Offers to try a full map again; while that offer is open, only tells the refusal.</summary>
    /// <param name="next">What the player wanted to do there.</param>
    public void OfferRetry(ushort code, uint mapId, Action? next)
    {
        if (WildBossRetryView.Existing is { IsOpened: true }) ErrorCodeManager.ShowError(code);
        else WildBossRetryView.Instance.OpenView(code, mapId, next);
    }

    private void Fun_58_1(INetData data)
    {
        Mode.infoList = [.. data.Read<FieldBossInfoMsg_58_1>().info.OrderBy(static boss => BaseDataMgr.instance.Find<SysWildBossVo>(boss.id)?.hard)];
        Mode.DataUpdate(WildBossMode.UPDATE_INFO_LIST);
        foreach (var boss in Mode.infoList)
            if (AppMap.Instance.GetMapPointByMapid(boss.mapId) is { } way && AppMap.Instance.GetMapPoint($"{way.id}") is MapPointDisplay portal)
                portal.ShowRoleNum(Word("WildBossControl_100", boss.curNum, boss.maxNum, boss.curGuildNum, boss.maxGuildNum));
    }

    private void Fun_58_2(INetData data) => Mode.DataUpdateWithParam(WildBossMode.UPDATE_ROLE_NUM, (int)data.Read<FieldBossEnemyNumMsg_58_2>().num);

    private void Fun_58_3(INetData data) => Mode.DataUpdateWithParam(WildBossMode.UPDATE_HURT_RATE, (int)data.Read<FieldBossHurtRatioMsg_58_3>().ratio);

    private void Fun_58_4(INetData data)
    {
        Mode.bossStateDic.Clear();
        foreach (var boss in data.Read<FieldBossStatusMsg_58_4>().list) Mode.bossStateDic[boss.key] = boss.val;
        Mode.DataUpdate(WildBossMode.UPDATE_BOSS_STATE);
    }

    private void Fun_58_5(INetData data)
    {
        Mode.isShowIcon = data.Read<FieldBossShowIconMsg_58_5>().show;
        ExperienceMode.Instance.UpdateActBtn(UIGuideConst.UI_GUIDE_WILDBOSS, Mode.isShowIcon);
    }

    private void Fun_58_6(INetData data) => Mode.updateBossTargetName(data.Read<FieldBossTargetMsg_58_6>().name);

    private void Fun_58_7(INetData data) => Mode.UpdateFieldBossFollowListMsg(data.Read<FieldBossFollowListMsg_58_7>().list);

    private void Fun_58_8(INetData data) => Mode.UpdateFieldBossFollowMsg(data.Read<FieldBossFollowMsg_58_8>());

    private void Fun_58_9(INetData data) => Mode.UpdateFieldBossBornNotifyMsg(data.Read<FieldBossBornNotifyMsg_58_9>().list);
}
