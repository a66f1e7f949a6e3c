namespace com.game.module.main;

/// <summary>The corner where the player is: portrait, level, power, health and mana. The target beside it is in the other parts of the class.</summary>
[InMain(MainPart.Head), InTemplate(MainView.Template, "topleft")]
public sealed partial class MainTopLeftView : BaseView<MainTopLeftView>
{
    private const float MoneyY = 55, MoneyAwayY = 95;

    /// <summary>Nobody is to die in the opening fight.</summary>
    private const uint OpeningMap = 30001;

    private readonly Pulse second = new();

    [Child] public Button btn_head;
    [Child("btn_bq")] public Button btnBianQiang;
    [Child("btn_marrry")] public Button btnMarry;
    [Child("juese")] private SceneObject goJuese;
    [Child("juese/zhujiemian_zl/zhujiemian_zl (1)")] private Sprite zhujiemian_zl;
    [Child("juese/hp")] private ProgressBar hpImg;
    [Child("juese/mp")] private ProgressBar mpImg;
    [Child("juese/hp/value")] private Label hpValue;
    [Child("juese/mp/value")] private Label mpValue;
    [Child("juese/level")] private Label labLevel;
    [Child("juese/level/zhuan")] private Label labZhuan;
    [Child("juese/zhanli/zhanli")] private Label labZhanli;
    [Child("zhanliItem")] private SceneObject zhanliAdd;
    [Child("money")] private SceneObject moneyObj;
    [Child("money/lingshi")] private Button _btnAddLingShi;
    [Child("money/huangjin")] private Button _btnAddJinbi;

    private MenuButtons buttons = null!;
    private (ulong Now, ulong Most) hpShown, mpShown;
    private ushort photoFrameid;

    protected override void Init()
    {
        buttons = new(MenuPlace.Head, gameObject!);
        btn_head.onClick = HeadOnClick;
        _btnAddLingShi.onClick = static _ => UIGuideConst.openByUIGuideID(UIGuideConst.UI_GUIDE_CHONZHI);
        _btnAddJinbi.onClick = static _ => CommonMode.Instance.OpenPanel(UIGuideConst.UI_FORTUNECAT);
        InitTarget();
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(RoleMode.Instance, updateDataHandler);
        WhileOpen.Listen(VIPModel.Instance, updateVipHandler);
        VipTips.SetActive(Vip is { isShowSup: true, enjoyVipRemainTime: not 0 });
        updateInfo();
        updateWealth();
        buttons.Refresh();
        if (!AttributeTipsView.Instance.IsOpened) AttributeTipsView.Instance.OpenView();
        AttributeTipsView.Instance.Start();
        MainParts.Open(MainPart.PkMode);
        if (MainView.IsQuizMap) gameObject!.SetActive(false);
        if (MapParser.Instance.MapVo is { type: MapTypeConst.WILD_BOSS_MAP, subtype: 1 or 2 }) MainParts.Open(MainPart.Trailer);
    }

    protected override void HandleBeforeCloseView()
    {
        MainParts.Close(MainPart.PkMode, MainPart.Trailer);
        CloseMenu();
        Tweens.Stop(zhanliAdd);
        zhanliAdd.SetActive(false);
    }

    public override void Update()
    {
        if (otherCurHp == 0) HideTarget();
        if (second.IsDue()) buttons.Refresh();
        ShowHealth();
        ShowMana();
        LoseFarTarget();
        StepTrialVip();
        ShowPhotoFrame();
        moneyObj.SetActive(MoneyView.Existing is not { IsOpened: true }); // a window's purses stand in the same strip
    }

    public void updateDataHandler(object sender, int code)
    {
        if (code == RoleMode.PLAYER_UPGRADE_INFO) updateGrade(true);
        else if (code == RoleMode.UPDATE_FORTUNE) updateWealth();
        else if (code == RoleMode.UPDATE_ROLE_ATTR)
        {
            UpdateRoleFight(false);
            updateVipInfo();
        }
    }

    // Places for scripts to hang their own behaviour on.
    public void ChongzhiOnClick(SceneObject? go) { }
    public void PanaceaOnClick(SceneObject? go) { }

    public void updateInfo()
    {
        HeadSpriteIcon.On(FindChild("btn_head/background")!).SetInfo(Me.Id, Me.job, Me.custom_icon);
        updateVipInfo();
        updateGrade(false);
        UpdateRoleFight(true);
    }

    public void updateGrade(bool upgrade)
    {
        if (upgrade)
        {
            if (TaskControl.Instance.IsFinishEfffectPlaying) TaskControl.Instance.hasLevelUp = true;
            else TaskControl.Instance.LevelUp();
            ReportLevel();
        }
        SetName();
    }

    /// <summary>Shows the level within its rebirth.</summary>
    public void SetName()
    {
        if (gameObject == null) return;
        labLevel.Text = $"{RoleRebornMode.GetLv(Me.Level)}";
        labZhuan.Text = $"{RoleRebornMode.GetReborn(Me.Level)}";
        labZhuan.Object.SetActive(RoleRebornMode.IsReborn(Me.Level));
    }

    public void UpdateRoleFight(bool bForce)
    {
        if (IsOpened) labZhanli.Text = StringUtils.formatFight(Me.fightPoint);
    }

    public void updateWealth() => Purses.Show(moneyObj);

    public void ShowJuese(bool isShow)
    {
        goJuese.SetActive(isShow);
        MainParts.PanelOf(MainPart.PkMode)?.gameObject?.SetActive(isShow);
    }

    /// <param name="active">The menu is put away, and the purses go with it.</param>
    public void SetMoneyActive(bool active) => Slide.Upwards(moneyObj, !active, MoneyY, MoneyAwayY);

    public void HeadOnClick(SceneObject? go)
    {
        ViewManager.CloseAllView(false);
        UIGuideConst.openByUIGuideID2(UIGuideConst.UI_SHOW_PROPERTY);
    }

    public void AddVigourBtnClick(SceneObject? go) => RoleControl.Instance.OpenBuyVigourTips();

    [Guide(UIGuideConst.UI_GUIDE_BUY_ENERGY)]
    private static void OfferVigour() => Instance.AddVigourBtnClick(null);

    public void ChengHaoBtnClick(SceneObject? go)
    {
        ViewManager.CloseAllView(false);
        StateLevelMenuView.Instance.OpenViewStateLevel();
    }

    private void ShowHealth()
    {
        const float inDanger = 0.2f, rescued = 0.25f;
        if (hpShown == (Me.CurHp, Me.Hp)) return;
        if (Me.mapId == OpeningMap && Me.CurHp < Me.Hp * inDanger) Me.CurHp = (ulong)(Me.Hp * rescued);
        hpShown = (Me.CurHp, Me.Hp);
        hpImg.Value = Share(Me.CurHp, Me.Hp);
        hpValue.Text = VoUtils.GetHpStringValue(Me.CurHp, Me.Hp);
    }

    private void ShowMana()
    {
        if (mpShown == (Me.CurMp, Me.Mp)) return;
        mpShown = (Me.CurMp, Me.Mp);
        mpImg.Value = Share(Me.CurMp, Me.Mp);
        mpValue.Text = $"{Me.CurMp}/{Me.Mp}";
    }

    private void ShowPhotoFrame()
    {
        if (photoFrameid == Me.photoFrameID) return;
        photoFrameid = Me.photoFrameID;
        zhujiemian_zl.SetPhotoFrameIcon(BaseDataMgr.instance.Find<SysWardrobeVo>(photoFrameid)?.resource_id ?? 0);
    }

    private static float Share(ulong part, ulong whole) => whole == 0 ? 0 : (float)part / whole;

    private static void ReportLevel() => Main.MySDKManager.SDKRoleUpgrade(new Json
    {
        ["serverId"] = Me.serverId, ["roleName"] = Me.Name, ["level"] = Me.Level, ["roleId"] = $"{Me.Id}", ["serverName"] = LoginMode.Instance.serverName,
        ["diamond"] = (double)Me.diamond, ["vipLevel"] = (int)Me.vip, ["gold"] = (double)Me.gold, ["guildName"] = Me.guildName, ["regTime"] = Me.regTime,
        ["serverTime"] = ServerTime.Instance.Timestamp,
    }.ToString());
}

/// <summary>The function menu puts this button away whenever it opens or closes, so only scripts and guides ever click it.</summary>
internal sealed class StrongerButton() : MenuButton(MenuEntry.btn_bq)
{
    protected override bool IsWanted => false;

    protected override void Open()
    {
        RoleMode.Instance.ShowBQTips = false;
        base.Open();
    }
}
