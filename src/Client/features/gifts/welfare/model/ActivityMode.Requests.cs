namespace com.game.module.Welfare;

public sealed partial class ActivityMode
{
    public void ApplyDayInfo() => Send(Module_29.write_29_0());
    public void ApplyAward(byte day) => SendOnce(Module_29.write_29_1(day));
    public void GetLoginReward() => SendOnce(Module_29.write_29_55());

    // These three gifts are claimed by their place in their group, from 1.
    [At(FirstEntry.OnlineGift)]
    public void ApplyOnlineGiftInfo() => Send(Module_29.write_29_5());
    public void ApplyGetOnlineGift(byte type) => SendOnce(Module_29.write_29_6(type));

    [At(FirstEntry.LevelGift)]
    public void ApplyLevelGiftInfo() => Send(Module_29.write_29_7());
    public void ApplyGetLevelGift(byte type) => SendOnce(Module_29.write_29_8(type));

    [At(FirstEntry.PowerGift)]
    public void ApplyZhanliGiftInfo() => Send(Module_29.write_29_41());
    public void ApplyGetZhanliGift(uint type) => SendOnce(Module_29.write_29_42(type));

    [At(FirstEntry.TestMode)]
    public void QueryTestMode() => Send(Module_29.write_29_20());
    public void ApplyGetGongGao(byte type) => Send(Module_29.write_29_40(type));

    public void ApplyLoginLimitTimeInfo() => Send(Module_29.write_29_43());
    public void ApplyGetLoginLimitTimeGift(uint id, byte day) => SendOnce(Module_29.write_29_44(id, day));

    public void ApplyReturnLandingInfo() => Send(Module_29.write_29_59());
    public void ApplyGetReturnLandingGift(uint id, byte day, byte type) => SendOnce(Module_29.write_29_60(id, day, type));
    public void GetGiftReturn(uint id, byte pos) => SendOnce(Module_29.write_29_57(id, pos));

    public void ApplySDKBindAcountAward(uint id) => SendOnce(Module_29.write_29_46(id));
    public void SendhpflInfo() => Send(Module_29.write_29_52());
    public void SendGethpflReward() => SendOnce(Module_29.write_29_53());

    [At(FirstEntry.HundredGift)]
    public void GetHundredInfo() => Send(Module_29.write_29_72());
    public void GetHundredGift(uint id) => SendOnce(Module_29.write_29_73(id));

    public void ApplyQQInviteInfo() => SendAndWait(Module_29.write_29_39());
    public void SendInviteUsers(List<string> list) => Send(Module_29.write_29_48(list));
    public void GetFbInviteReward(ushort id) => SendOnce(Module_29.write_29_50(id));
    public void GetInviteCodeReward(uint id) => SendOnce(Module_89.write_89_3(id));
    public void SetInviteCode(string code) => SendOnce(Module_89.write_89_4(code));

    public void ApplyFbInviteInfo()
    {
        if (GameConst.IsVantorTw) Send(Module_29.write_29_49());
    }

    [At(FirstEntry.Announcements)]
    private void AskForNotices()
    {
        ApplyGetGongGao(Announcements);
        ApplyGetGongGao(ActivityNotices);
    }
}
