namespace com.game.module.Community;

/// <summary>The guest book. Visitors write, like and bring flowers; its owner tidies it, leaves gifts in it and shows it around.</summary>
[InTemplate(CommunityView.Template, "liuyan")]
public sealed partial class CommunityLiuYanView : CommunityPage<CommunityLiuYanView>
{
    private const int GiftStride = 5;

    [Child] private SceneObject top_def, top_reply;
    [Child("top/xin")] private Label labXin;
    [Child("top/hua")] private Label labHua;
    [Child("top/liwu")] private Label labLiuyan;
    [Child("top/liwu/btnGiftAdd")] private Button btnGiftAdd;
    [Child("top_def/btn_frend")] private Button btn_frend;
    [Child("top_def/btn_fenxiang")] private Button btn_fenxiang;
    [Child("top_def/btn_guanli")] private Button btn_guanli;
    [Child("top_def/btn_songhua")] private Button btn_songhua;
    [Child("top_def/btn_dianzan")] private Button btn_dianzan;
    [Child("top_reply/desc")] private TextInput inputReply;
    [Child("list/gride")] private RowList grid;

    private bool isMy, showRm;
    private ulong roleId;

    /// <summary>The message that is being answered.</summary>
    private PZoneMessage? reZone;

    private static FlowerMode Flowers => FlowerMode.Instance;

    public void SetIsMy(bool isMy, bool isMySev, ulong uroleId)
    {
        this.isMy = isMy;
        roleId = uroleId;
        foreach (var button in (Button[])[btn_songhua, btn_dianzan]) button.SetActive(!isMy);
        foreach (var button in (Button[])[btn_fenxiang, btn_guanli, btnGiftAdd]) button.SetActive(isMy);
        top_def.SetActive(isMySev);
        Fill();
    }

    public void OnReplyZone(PZoneMessage zone)
    {
        if (zone.roleId == Me.Id) MessageManager.Show(Word("CommunityLiuYanView_200"));
        else Write(zone);
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Flowers, DataUpdatedHander);

    protected override void Init()
    {
        btnGiftAdd.onClick = static _ => Mode.OfferGifts(GiftStride, Control.AddGift);
        btn_frend.onClick = static _ => FriendControl.Instance.SendFriendAskInfo(Mode.RoleId);
        btn_songhua.onClick = static _ => FlowerView.Instance.OpenView(Mode.RoleId);
        btn_dianzan.onClick = static _ => Control.ZoneLike(Mode.RoleId);
        btn_fenxiang.onClick = static _ => Audience.AskGuildMember("PersonalZoneView_100", Control.Share);
        btn_guanli.onClick = _ => OnGl();
        OnClick("top_def/btn_liuyan", () => Write(null));
        WireBar(inputReply, back: StopWriting, send: OnReply);
        StopWriting();
    }

    protected override void Fill()
    {
        if (Mode.Info is not { } page || page.roleId != roleId) return;
        btn_frend.SetActive(!isMy && FriendMode.Instance.findFriend(roleId) == null);
        labXin.Text = $"{page.hot}";
        labHua.Text = $"{page.flower}";
        labLiuyan.Text = $"{page.giftNum}";
        grid.Show(Mode.messagelist, (LiuYanItem row, PZoneMessage message) => row.SetData(message, isMy, showRm),
            more: Mode.HasMoreMessages ? CommunityView.Instance.GetNextMessagePage : null);
    }

    /// <summary>Flowers are counted for the player and for whoever gets some; only the owner's count belongs here.</summary>
    private void DataUpdatedHander(object sender, int code)
    {
        if (Mode.Info is not { } page) return;
        if (code == FlowerMode.UPDATE_CODE_1 && isMy) page.flower = Flowers.MyFlowerCount;
        if (code == FlowerMode.UPDATE_CODE_4 && Flowers.TargetFlowerInfo.roleId == page.roleId) page.flower = Flowers.TargetFlowerInfo.flower;
        Fill();
    }

    private void Write(PZoneMessage? answered)
    {
        reZone = answered;
        inputReply.Caption = answered == null ? Word("CommunityLiuYanView_100") : Word("CommunityLiuYanView_300") + answered.name;
        top_def.SetActive(false);
        top_reply.SetActive(true);
    }

    private void StopWriting()
    {
        reZone = null;
        top_def.SetActive(true);
        top_reply.SetActive(false);
    }

    private void OnReply()
    {
        Control.AddZoneMessage(Mode.RoleId, reZone?.id ?? 0, inputReply.Text.ReplaceLineEndings(""));
        inputReply.Text = "";
        Write(null);
    }

    private void OnGl()
    {
        showRm = !showRm;
        Fill();
    }
}
