namespace com.game.module.Community;

/// <summary>What the player can do about somebody met on a page. Who is on another server can only be visited, blocked or reported.</summary>
[InTemplate(CommunityView.Template, "interactive")]
public sealed partial class CommunityInteractiveView : CommunityPage<CommunityInteractiveView>
{
    [Child] private Grid grid;
    [Child("photo/name")] private Label labClickName;
    [Child("photo/lvl")] private Label labClickLvl;
    [Child("photo")] private SceneObject clickPhoto;

    private ulong roleId;
    private string roleName = "", content = "";

    private static ChatMode Chat => ChatMode.Instance;

    /// <param name="content">The words for which the role would be reported.</param>
    /// <param name="name">Without it, the server is asked who this is.</param>
    public void SetData(ulong roleId, string roleName, ushort servId, string content, uint lvl = 0, string name = "", string photo = "", byte job = 0)
    {
        this.roleId = roleId;
        this.roleName = roleName;
        this.content = content;
        IsShown = true;
        var isNear = servId == Me.serverId;
        foreach (var button in (string[])["btn_siliao", "btn_xiangxi", "btn_flower"]) grid.SetActive(button, isNear);
        grid.SetActive("btn_add", isNear && FriendMode.Instance.findFriend(roleId) == null);
        grid.Reposition();
        labClickName.Text = Verbatim(roleName);
        labClickLvl.Text = "";
        if (name == "")
            WhileOpen.Ask<ChatBasicInfoReqMsg_10_10>(Module_10.write_10_10(roleId), role => ShowHead(role.roleName, role.roleLvl, role.roleJob, role.customIcon));
        else ShowHead(name, lvl, job, photo);
    }

    protected override void Init()
    {
        OnClick("btn_close", Hide);
        OnClick("grid/btn_jubao", ReportOnClick);
        Offer("btn_siliao", OnPrivateChatClick);
        Offer("btn_xiangxi", () => OtherInfoView.Instance.OpenView(roleId));
        Offer("btn_add", () => FriendControl.Instance.SendFriendAskInfo(roleId));
        Offer("btn_flower", () => FlowerView.Instance.OpenView(roleId));
        Offer("btn_pingbi", BlockOnClick);
        Offer("btn_PersonalZone", () => CommunityView.Instance.OpenView(roleId, false));
        Offer("btn_fuzhi", CopyOnClick);
    }

    private void Offer(string button, Action deed) => OnClick($"grid/{button}", () =>
    {
        Hide();
        deed();
    });

    private void Hide() => IsShown = false;

    private void ShowHead(string name, uint level, byte job, string photo)
    {
        labClickName.Text = Verbatim(name);
        labClickLvl.Text = VoUtils.GetLevelString(level, false).First;
        HeadSpriteIcon.On(clickPhoto).SetInfo(roleId, job, photo);
    }

    private void OnPrivateChatClick()
    {
        CommunityView.Instance.CloseView();
        Chat.TalkTo(roleId);
    }

    private void BlockOnClick() => WhileOpen.Ask(Word("ChatView_5600", Verbatim(roleName)), () => Chat.SendBlockPlayer(roleId, roleName, true));

    private void ReportOnClick() => WhileOpen.Ask(Word("ChatView_5800", Verbatim(roleName)), () =>
    {
        Chat.SendReportPlayer(roleId, content);
        Hide();
    }, "", Hide);

    private void CopyOnClick()
    {
        AppNet.main.CopyToClickboard(roleName);
        MessageManager.Show(Word("CommunityInteractiveView_100"));
    }
}
