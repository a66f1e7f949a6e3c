namespace com.game.module.Love;

[At(FirstConnect.LoveControl)]
public sealed partial class LoveControl : BaseControl<LoveControl>
{
    public const byte NormalParting = 1, FreeParting = 2;

    /// <summary>What a request or an answer is about.</summary>
    private const byte Declaration = 1, Parting = 2;

    private const byte No = 0, Yes = 1;

    public LoveControl()
    {
        RoleMode.Instance.AddListenerWithParam(OnRoleModeListener);
        MapMode.Instance.AddListener(OnMapData);
    }

    /// <summary>The server suggests parting from a partner who no longer comes.</summary>
    public bool ShowLoveBreakTips { get; set; }

    private static LoveMode Mode => LoveMode.Instance;

    public void SayLove(ulong roleId) => SendAndWait(Module_77.write_77_1(roleId));

    public void SayGoodBye(byte type, bool isForce) => MarryControl.Instance.CallDivorce(isForce, (MarryControl.DivorceType)type);

    public void AnwserRequestLove(ulong roleID, bool isAgree) => Send(Module_77.write_77_3(Declaration, roleID, isAgree));

    public void AnwserRequestParted(ulong roleID, bool isAgree) => Send(Module_77.write_77_3(Parting, roleID, isAgree));

    public void RequestLoveLog() => SendAndWait(Module_77.write_77_10());

    [At(FirstEntry.LoveRewards)]
    public void RequestLoveRewardInfo() => Send(Module_77.write_77_12());

    public void RequestGetLoveReward(byte id) => Send(Module_77.write_77_13(id));

    public void RequestCallLover() => Send(Module_77.write_77_14());

    public void RequestCallLoverAnswer(byte answer) => Send(Module_77.write_77_15(answer));

    [At(FirstEntry.LoveCalls)]
    public void RequestCallCount() => Send(Module_77.write_77_17());

    public void GetMountInfo() => SendAndWait(Module_77.write_77_18());

    public void BuyMount(uint id) => SendOnce(Module_77.write_77_19(id));

    /// <summary>The suggestion to part has been read.</summary>
    public void request77_22() => Send(Module_77.write_77_22());

    public void requestSkillInfo() => Send(Module_77.write_77_24());

    public void requestSkillFeed(byte skillId, uint num) => Send(Module_77.write_77_25(skillId, num));

    public void requestSkillUpgrade(byte skillId) => Send(Module_77.write_77_26(skillId));

    public void LoveFaithRequest() => Send(Module_77.write_77_30());

    public void LoveDonateRequest() => SendOnce(Module_77.write_77_31());

    public void EnterLoveEnterLoveDungeon() => Send(Module_77.write_77_32());

    [At(FirstEntry.LoveDungeon)]
    public void GetCopyInfo() => Send(Module_77.write_77_33());

    public void GetCopyRankInfo() => Send(Module_77.write_77_34());

    /// <summary>Asks the partner into the dungeon.</summary>
    public void CallLove() => Send(Module_77.write_77_37());

    public void ReturnCallLove(byte reply) => Send(Module_77.write_77_39(reply));

    // ---- the personal zone; the community's control hears the replies too -----------------------------------------

    private static Lifetime Zone => PersonalZoneView.Instance.WhileOpen;

    public void GetInfo(ulong roleId) => Zone.Ask<ZoneInfoMsg_76_1>(Module_76.write_76_1(roleId), Mode.UpdateZoneInfo);

    public void GetMsg(ulong roleId, byte page) =>
        Zone.Ask<ZoneMessageMsg_76_2>(Module_76.write_76_2(roleId, page), static reply => Mode.UpdateMsg(reply.page, reply.pageSum, reply.message));

    public void Sign(string sign) => Zone.Ask<ZoneNoteMsg_76_4>(Module_76.write_76_4(sign), static reply => Mode.UpdateSign(reply.info));

    public void Like(ulong roleId) => Zone.Ask<ZoneLikeMsg_76_5>(Module_76.write_76_5(roleId), static reply =>
    {
        Mode.UpdateLike(reply.hot);
        Mode.UpdateGift(reply.giftNum);
    });

    public void Msg(ulong roleId, string msg) =>
        Zone.Ask<ZoneLeaveMessageMsg_76_6>(Module_76.write_76_6(roleId, 0, msg), static reply => Mode.UpdateMsg(reply.message));

    public void AddGift(uint num) => Zone.Ask<ZonePlaceGiftMsg_76_7>(Module_76.write_76_7(num), static reply => Mode.UpdateGift(reply.num));

    public void Shake() => Send(Module_76.write_76_8());

    public void DelMsg(uint id) => Zone.Ask<ZoneDeleteMessageMsg_76_9>(Module_76.write_76_9(id), static reply => Mode.DelMsg(reply.id));

    public void SetFriLimit(bool isFriLimit) => Send(Module_76.write_76_10(isFriLimit ? Yes : No));

    public void Show(ChatType type, int showType)
    {
        Mode.SendTime = Clock.Time;
        Send(Module_76.write_76_11((byte)type, (byte)showType));
    }

    public void GetZoneLog() => PersonalZoneRecordView.Instance.WhileOpen.Ask<ZoneLogMsg_76_12>(Module_76.write_76_12());

    public void SetSex(LoveMode.ZoneSex sex) => Zone.Ask<ZoneSetSexMsg_76_13>(Module_76.write_76_13((byte)sex), static reply => Mode.UpdateSex(reply.sex));

    /// <summary>Sends nothing: the server's city is the community's region, and has no place for a constellation.</summary>
    public void SetCity(string city) { }

    private void OnRoleModeListener(object sender, int code, object? param)
    {
        if (code == RoleMode.Update_AVATAR_UPLOAD) Show(ChatType.World, LoveMode.SHOW_TYPE_PHOTO);
    }

    private static void OnMapData(object sender, int code)
    {
        if (code == MapMode.CHANGE_MAP_OVER && Mode.InLoveScene()) Send(Module_77.write_77_23());
    }
}
