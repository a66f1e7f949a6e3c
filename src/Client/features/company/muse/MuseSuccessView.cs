namespace com.game.module.Muse;

/// <summary>A muse's page: the player's own, that of the muse served, or that of one who is only looked at.</summary>
[InTemplate(MuseView.Template, "knightSuccess")]
public sealed partial class MuseSuccessView : MusePage<MuseSuccessView>
{
    public static readonly uint[] giftID = [100092, 100093, 100094, 100095];

    [Child("left/apply")] private Button btn_apply;
    [Child("left/rule")] private Button btn_rule;
    [Child("left/privilege")] private Button btn_privilege;
    [Child("left/invite")] private Button btn_invite;
    [Child("right/log")] private Button btn_log;
    [Child("right/return")] private Button btn_return;
    [Child("left/lvl")] private Label lab_lvl;
    [Child("left/zhi/value")] private Label lab_value;
    [Child("left/name")] private Label lab_name;
    [Child("left/num")] private Label lab_popularNum;
    [Child("left/sum")] private Label lab_popularSum;
    [Child("left/zhi")] private ProgressBar sli_zhi;
    [Child("left/photo/photo")] private SceneObject photo;
    [Child("right/grid")] private RowList grid_knight;
    [Child("right/giftGrid/{0}", 4)] private ItemContainer[] gifts;

    public override int panelID => UIGuideConst.UI_GUILD_MUSE;

    /// <summary>Its own two dots, and that of its tab.</summary>
    public void UpdateTips()
    {
        btn_log.SetActive("tips", Mode.CheckGiftLogTips());
        btn_apply.SetActive("tips", Mode.CheckApplyTips());
        MuseView.Instance.UpdateTips();
    }

    public void UpdateInfo()
    {
        MuseView.Instance.UnlockLater();
        ShowPage();
    }

    private void ShowPage()
    {
        ShowButtons();
        UpdateAvatar();
        lab_lvl.Text = Word("MuseSuccessView_500") + Mode.hotLvl;
        lab_name.Text = Verbatim(Mode.museName);
        lab_popularNum.Text = $"{Mode.hotWeek}";
        lab_popularSum.Text = $"{Mode.hotSum}";
        ShowHeat(sli_zhi, lab_value, Mode.hotLvl);
    }

    /// <summary>One who was opened by her name alone has her face from her page.</summary>
    public void UpdateAvatar()
    {
        if (Mode.checkMuse is { job: > 0 } other) ShowFace(photo, other.id, other.job, other.customIcon);
        else if (Mode.ShownId == MeVo.instance.Id) ShowFace(photo, Mode.ShownId, MeVo.instance.job, MeVo.instance.custom_icon);
        else if (Mode.Page.id == Mode.ShownId) ShowFace(photo, Mode.ShownId, Mode.museJob, Mode.customIcon);
    }

    public void UpdateButton()
    {
        MuseView.Instance.UnlockLater();
        ShowButtons();
    }

    private void ShowButtons()
    {
        btn_apply.label!.Text = Word(Mode.IsOwnGroup ? "MuseSuccessView_400" : "MuseSuccessView_300");
        btn_return.SetActive(Mode.checkMuse != null);
        btn_log.SetActive(Mode.checkMuse == null);
        btn_invite.SetActive(Mode.IsOwnGroup);
    }

    public void UpdateRank()
    {
        var seats = Math.Max(Mode.knightList.Count, (int)Mode.SysMuseList.Max(static level => level.nub));
        grid_knight.Show(Enumerable.Range(0, seats).Select(Mode.knightList.ElementAtOrDefault), ShowSeat);
    }

    public void UpdateGiftInfo()
    {
        foreach (var (slot, gift) in gifts.Zip(giftID))
        {
            var held = GoodsMode.Instance.getGoodsCountInBag(gift);
            slot.setTipsActive(false);
            slot.ShowWith(gift, $"{held}");
            slot.onClick = held > 0 ? _ => MuseGivingView.Instance.MyOpenView(gift) : _ => GoodsGuideToGetView.Instance.OpenTheView(gift);
        }
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, MuseView.Instance.UnlockLater, MuseMode.UPDATE_MUSE_INFO);

    protected override void Init()
    {
        MuseApplyView.Instance.HostIn(FindChild("knightApply")!);
        MuseTipsView.Instance.HostIn(FindChild("tips")!);
        MusePrivilegeView.Instance.HostIn(FindChild("privilegeView")!);
        MuseGiftLogView.Instance.HostIn(FindChild("Rank")!);
        btn_apply.onClick = static _ => OnApply();
        btn_rule.onClick = _ => RulesView.instance.ShowWindow(panelID);
        btn_privilege.onClick = static _ => MusePrivilegeView.Instance.OpenView();
        btn_invite.onClick = static _ => Mode.WorldInvite();
        btn_log.onClick = static _ => OnLog();
        btn_return.onClick = _ => OnReturn();
    }

    protected override void AskServer() => Mode.RefreshMuseInfo(Mode.ShownId);

    protected override void HandleAfterOpenView() => MuseView.Instance.UnlockLater();

    protected override void Fill()
    {
        ShowPage();
        if (Mode.Page.id == Mode.ShownId) UpdateRank(); // else it is somebody else's until the answer comes
        UpdateGiftInfo();
        UpdateTips();
    }

    protected override void HandleBeforeCloseView()
    {
        Mode.checkMuse = null;
        foreach (var popUp in (IView[])[MuseTipsView.Instance, MuseApplyView.Instance, MusePrivilegeView.Instance, MuseGiftLogView.Instance]) popUp.CloseView();
    }

    private static void OnApply()
    {
        if (!Mode.IsOwnGroup)
        {
            CommunityView.Instance.OpenView(Mode.ShownId, false);
            return;
        }
        MuseApplyView.Instance.OpenView();
        Mode.RefreshKnightList();
    }

    private static void OnLog()
    {
        MuseGiftLogView.Instance.OpenView();
        if (Mode.museID == 0) Mode.UpdateReturnGift();
        Mode.RefreshFansList(Mode.ShownId, 1);
    }

    private void OnReturn()
    {
        Mode.checkMuse = null;
        if (Mode.GetMeState() != MuseMode.MuseState.None)
        {
            Mode.RefreshMuseInfo(Mode.ShownId);
            return;
        }
        CloseView();
        MuseStartView.Instance.OpenView();
        if (Mode.musePassReward.Count == 0) Mode.RefreshPassReward();
    }

    private static void ShowSeat(ListRow seat, PMuseFan? knight)
    {
        var opensAt = seat.Index == 0 ? 0 : Mode.SysMuseList.Find(level => level.nub > seat.Index)?.lvl ?? 0;
        var isLocked = knight == null && Mode.hotLvl < opensAt;
        foreach (var part in (string[])["photo", "name", "num"]) seat.Show(part, knight != null);
        seat.Show("lock", isLocked);
        seat.Show("crown", knight != null && seat.Index == 0);
        seat.Text("player", knight != null ? Verbatim(knight.name) : isLocked ? Word("MuseSuccessView_200", opensAt) : Word("MuseSuccessView_100"));
        seat.OnClick(() =>
        {
            if (knight != null) MuseTipsView.Instance.MyOpenView(knight, true);
        });
        if (knight == null) return;
        seat.Text("num", knight.repu);
        ShowFace(seat.FindChild("photo")!, knight.id, knight.job, knight.customIcon);
    }
}
