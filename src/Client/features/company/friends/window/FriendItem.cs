namespace com.game.module.Friends;

/// <summary>The row of a friend, a recent contact or a suggestion.</summary>
public sealed class FriendItem : ListRow
{
    public const string Brown = "9d7354", White = "ffffff";
    private const string NameInk = "5b3818", Grey = "7c7c7c";

    /// <param name="ink">The colour of the line below the name, for somebody who is here.</param>
    public void SetTalkVo(TalkVo data, bool isSearching, string ink)
    {
        Show("hhhd", PrivateChatMode.Instance.checkMsgUnRead(data.roleId));
        Show("isLover", data.roleId == MeVo.instance.loveId);
        Text("lvl", VoUtils.GetLevelString(data.lvl, false).First);
        Get<Label>("lvl").Color = data.isOnline ? ColorConst.Color4_color : ColorConst.GRAY_COLOR;
        UIUtils.SetVipSprite(Get<Sprite>("vip"), data.vip);
        Text("name", $"[{(data.isOnline ? NameInk : Grey)}]{Verbatim(data.name)}[-]");
        FramedHead.Show(FindChild("head")!, data.roleId, data.job, data.customIcon, data.photoFrame, isGrey: !data.isOnline);
        Text("desc", data.dataType switch
        {
            TalkVo.Stranger => isSearching ? $"[{White}]{Word("PrivateChatView_900")}[-]" : Power("PrivateChatView_1000"),
            TalkVo.Applicant => $"[{White}]{Word("PrivateChatView_800")}[-]",
            TalkVo.Friend => isSearching ? Word("PrivateChatView_600") : Power("PrivateChatView_700"),
            _ => "",
        });

        string Power(string key) => $"[{(data.isOnline ? ink : Grey)}]{Word(key, VoUtils.GetStringValue(data.fightpoint))}[-]";
    }
}
