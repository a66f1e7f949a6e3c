namespace com.game.module.Guild;

/// <summary>What the server says of guilds. Here: belonging to one, and running it.</summary>
public sealed partial class GuildControl : BaseControl<GuildControl>
{
    private static GuildMode Mode => GuildMode.Instance;

    private void Fun_31_1(INetData data)
    {
        var founded = data.Read<GuildCreateMsg_31_1>();
        if (Refused(founded.code)) return;
        if (GameConst.IsKr) Main.MySDKManager.extFunc("Guild", "");
        Me.guildId = founded.guildId;
        Mode.NotifyGuildIdChanged();
        MessageManager.Show(Word("GuildControl_100"));
        AskWhatIsLeftToday();
        Mode.GuildDevotionInfo();
    }

    private void Fun_31_2(INetData data) => Leave(data.Read<GuildDisbandMsg_31_2>().code, "GuildControl_200");
    private void Fun_31_4(INetData data) => Leave(data.Read<GuildQuitMsg_31_4>().code, "GuildControl_400");

    private void Fun_4_34(INetData data)
    {
        var change = data.Read<MapGuildChangeMsg_4_34>();
        var isMe = change.roleId == Me.Id;
        if (!isMe) FollowMembership(change);
        var player = AppMap.Instance.GetPlayer(change.roleId);
        if ((isMe ? Me : player?.Vo) is not PlayerVo vo) return; // the player's own body may still be on its way
        var isAnother = vo.guildId != change.guildId;
        vo.guildId = change.guildId;
        vo.guildName = change.guildName;
        vo.guildPosition = change.guildPosition;
        player?.SetGuildName(change.guildName, change.guildPosition);
        AppMap.Instance.ShowSides();
        if (!isMe) return;
        Mode.GuildDevotionInfo();
        if (isAnother) Mode.NotifyGuildIdChanged();
        if (change.guildId == 0) return;
        Mode.GetGuildBaseInfo(change.guildId);
        Mode.GetGuildMembersInfo(change.guildId, true);
        AskWhatIsLeftToday();
    }

    private void Fun_31_3(INetData data)
    {
        var deal = data.Read<GuildDealMsg_31_3>();
        if (Refused(deal.code)) return;
        MessageManager.Show(Word("GuildControl_300"));
        Mode.UpdateMemberManager(deal.roleId, deal.pos);
    }

    /// <summary>The record has taken the notice already, so after a refusal it is wrong.</summary>
    private void Fun_31_5(INetData data)
    {
        if (Refused(data.Read<GuildModifyAnnouncementMsg_31_5>().code) && Me.guildId != 0) Mode.GetGuildBaseInfo(Me.guildId);
    }

    private void Fun_31_6(INetData data) => IfGranted(data.Read<GuildBasicInfoMsg_31_6>(), Mode.SetGuildItem);
    private void Fun_31_7(INetData data) => IfGranted(data.Read<GuildMemberListMsg_31_7>(), Mode.SetGuildMembersList);
    private void Fun_31_14(INetData data) => data.Read<GuildResignMsg_31_14>();

    private void Fun_31_15(INetData data) => Mode.SetLogList(data.Read<GuildLogMsg_31_15>());

    private void Fun_31_17(INetData data) => data.Read<GuildSettingMsg_31_17>();

    private void Fun_31_42(INetData data)
    {
        Mode.mailRemainNum = data.Read<GuildSendMailTimeMsg_31_42>().remainTime;
        Mode.DataUpdate(GuildMode.UPDATE_Mail_Num);
    }

    private void Fun_31_49(INetData data)
    {
        var raised = data.Read<GuildLvlUpMsg_31_49>();
        if (Refused(raised.code)) return;
        MessageManager.Show(Word("GuildControl_1600"));
        Mode.UpdateGuildLevelUp(raised.newLvl);
    }

    private void Fun_31_53(INetData data) => Mode.UpdateBoxRoleList(data.Read<GuildBoxRoleMsg_31_53>());
    private void Fun_31_60(INetData data) => IfGranted(data.Read<GuildBuyFundMsg_31_60>(), bought => Mode.UpdateBuyFund(bought.fund));
    private void Fun_31_66(INetData data) => Refused(data.Read<GuildChangeNameMsg_31_66>().code);

    /// <summary>Who comes, goes or gets another post may be out of sight.</summary>
    private static void FollowMembership(MapGuildChangeMsg_4_34 change)
    {
        if (Me.guildId == 0 || Mode.OwnMembers is not { } own) return;
        byte? post = change.guildId == Me.guildId ? change.guildPosition : null;
        if (Mode.GetMember(own.list, change.roleId)?.position != post) Mode.RenewMembers();
    }

    private static void Leave(ushort code, string toastKey)
    {
        if (Refused(code)) return;
        Me.guildId = 0;
        Mode.NotifyGuildIdChanged();
        MessageManager.Show(Word(toastKey));
        Mode.GuildDevotionInfo();
    }

    private static void AskWhatIsLeftToday()
    {
        Mode.RequestPrayInfo();
        GuildSlayControl.Instance.GetInfo();
        GuildSlayControl.Instance.GetBossHp();
    }
}
