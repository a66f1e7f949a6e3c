namespace com.game.module.Mail;

/// <summary>The mailbox: the player's own letters, the guild's, and the announcements, in one list.</summary>
[Guide(UIGuideConst.UI_GUIDE_MAIL)]
public sealed partial class MailView : WindowView<MailView>
{
    public const string Template = "UI/Mail/MailView.assetbundle";

    [Child("right/tab/ckb_mail")] private Toggle ckb_mail;
    [Child("right/tab/ckb_floor")] private Toggle ckb_floor;
    [Child("right/tab/ckb_gongGao")] private Toggle ckb_gongGao;
    [Child("right/bg/btn_close")] private Button btn_close;
    [Child("right/mails/btn_get")] private Button btn_get;
    [Child("right/mails/btn_deleteread")] private Button btn_deleteread;
    [Child("right/mails/content/grid")] private RowList rows;
    [Child] private SceneObject left;

    private TabHost tabs = null!;

    /// <summary>The chosen mail or announcement.</summary>
    private uint mailID;

    public override string url => Template;
    public override int panelID => UIGuideConst.UI_GUIDE_MAIL;
    public override bool IsShowMoney => true;

    private static MailMode Mode => MailMode.Instance;
    private static MailAttachmentView Letter => MailAttachmentView.Instance;
    private static bool IsOnNotices => Mode.SelectedMailType == (byte)MailType.gongGao;

    public override void DataUpdated(object sender, int code)
    {
        if (code == MailMode.UPDATE_MAILLIST) gameObject!.SetActive(true);
        if (IsOnNotices) return;
        switch (code)
        {
            case MailMode.UPDATE_MAILLIST: TakeNewMails(); break;
            case MailMode.UPDATE_CURRENTMAIL: ShowLetter(isNew: true); break;
            case MailMode.GETAWARD_SUCCESS: ShowLetter(isNew: false); break;
            case MailMode.DELETE_MAILSUCCESS or MailMode.UPDATE_ONEKEYATTACHE or MailMode.UPDATE_ONEKEYDEL: SelectAgain(); break;
        }
    }

    protected override void Init()
    {
        Letter.HostIn(left);
        ckb_gongGao.Object.SetActive(Mode.listNotices.Count > 0);
        btn_close.onClick = _ => CloseView();
        btn_get.label!.Text = Word("MailInboxView.onekeyextract");
        btn_get.onClick = static _ => Mode.OneyKeyGetAllAttach();
        btn_deleteread.onClick = static _ => Mode.RequestDeleteAllReads();
        tabs = new(WhileOpen, null,
            new(ckb_mail, new(() => ShowMails(MailType.mail, "MailView_100"))) { Dot = static () => Mode.MailInfoVo.TotalUnReadMailNum > 0 },
            new(ckb_floor, new(() => ShowMails(MailType.guild, "MailView_200"))) { Dot = static () => Mode.MailInfoVo.GuildUnReadMailNum > 0 },
            new(ckb_gongGao, new(ShowNotices, StopPictures)) { Dot = static () => Mode.GetGongGaoShowTips() });
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, DataUpdated);
        WhileOpen.Stop(tabs); // when it is opened again while open, the tab is chosen anew
        Mode.ShowMainViewSmallIconTips = false;
        gameObject!.SetActive(false); // until the list has come
        Mode.SetSelecteMailTypeNum();
        tabs.Show(Mode.IsOpenFirstGongGao ? ckb_gongGao : Mode.SelectedMailType == (byte)MailType.mail ? ckb_mail : ckb_floor);
    }

    protected override void AskServer()
    {
        Mode.GetGongGaoInfo();
        SendAndWait(Module_12.write_12_1());
    }

    protected override void HandleBeforeCloseView()
    {
        Letter.CloseView();
        Mode.ShowMainViewSmallIconTips = false; // what has come meanwhile was in the list
        foreach (var picture in Mode.dictNoticeTextures.Values.SelectMany(static pictures => pictures)) picture.Unload();
        Mode.dictNoticeTextures.Clear();
        Mode.IsOpenFirstGongGao = false;
    }

    private void ShowMails(MailType type, string takeAllKey)
    {
        Turn(type);
        btn_get.label!.Text = Word(takeAllKey);
        setEveryMailItemInfo();
    }

    private void Turn(MailType tab)
    {
        Mode.SelectedMailType = (byte)tab;
        btn_get.SetActive(!IsOnNotices);
        btn_deleteread.SetActive(!IsOnNotices);
        gongGao.SetActive(false);
    }

    private void setEveryMailItemInfo()
    {
        Letter.CloseView();
        Mode.getSelectedList().Sort(MailUtil.SortMailList);
        SelectAgain();
        rows.ScrollToStartIfNew();
    }

    /// <summary>A letter that is being read stays open.</summary>
    private void TakeNewMails()
    {
        Mode.getSelectedList().Sort(MailUtil.SortMailList);
        if (Letter.IsOpened && Mode.getSelectedList().Exists(mail => mail.id == mailID)) Select(mailID);
        else SelectAgain();
    }

    /// <summary>The chosen mail if it is still there, else the first.</summary>
    private void SelectAgain()
    {
        var mails = Mode.getSelectedList();
        if ((mails.Find(mail => mail.id == mailID) ?? mails.FirstOrDefault()) is { } chosen) Select(chosen.id);
        else
        {
            Letter.CloseView();
            DrawMails();
        }
    }

    private void Select(uint id)
    {
        Mode.RequestMailDetail(mailID = id);
        DrawMails();
    }

    private void DrawMails() => rows.Show(Mode.getSelectedList(), (MailItem row, PMailBasicInfo mail) =>
    {
        row.SetItemInfo(mail);
        row.SetItemSelect(mail.id == mailID);
        row.OnClick(() => Select(mail.id));
    });

    private void ShowLetter(bool isNew)
    {
        DrawMails();
        if (Mode.MailInfoVo.CurrentMailItemInfo is not { } detail || detail.mailId != mailID || !Mode.getSelectedList().Exists(mail => mail.id == mailID)) return;
        if (isNew && !Letter.IsOpened) Letter.OpenView();
        Letter.setItemInfo(detail, resetScrollView: isNew);
    }
}
