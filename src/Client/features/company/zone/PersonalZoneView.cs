using static com.game.module.Love.LoveMode;

namespace com.game.module.Zone;

/// <summary>A role's corner of the lovers' window. The owner arranges it; visitors like it, write in it and bring flowers.</summary>
public sealed partial class PersonalZoneView : LoveTab<PersonalZoneView>
{
    public const string Template = "UI/Love/PersonalZoneView.assetbundle";

    private const int GiftStride = 10;
    private const double SecondsBetweenShares = 5;

    [Child("I")] private SceneObject goI;
    [Child("Other")] private SceneObject goOther;
    [Child("Other/Other/btnAddFri")] private Button btnAddFri;
    [Child("Other/Other/btnLike")] private Button btnLike;
    [Child] private Button btnGiftAdd;
    [Child("I/btnHome/red")] private SceneObject hhhdHome;

    private ulong roleId;
    private ZoneInfoMsg_76_1? zoneInfoMsg;
    private bool isMsgGet;

    public override string url => Template;

    private bool IsOwn => roleId == Me.Id;
    private bool IsFriend => FriendMode.Instance.findFriend(roleId) != null;
    private static LoveMode Mode => LoveMode.Instance;
    private static LoveControl Control => LoveControl.Instance;

    /// <summary>It has no frame of its own, so it brings its window along.</summary>
    public override void OpenView() => OpenView(Me.Id);

    public void OpenView(ulong roleId) => LoveView.Instance.OpenView(LoveViewType.PersonalZone, roleId);

    public void OpenView(Panel parentPanel, ulong roleId)
    {
        this.roleId = roleId;
        zoneInfoMsg = null;
        isMsgGet = false;
        OpenView(parentPanel);
    }

    protected override void Init()
    {
        Embed();
        if (roleId == 0) roleId = Me.Id;
        OnClick("I/btnShake", static () => ShakeView.Instance.OpenView());
        OnClick("I/btnShow", onShow);
        OnClick("I/btnHome", onHomeClick);
        OnClick("btnGiftAdd", onGiftAddClick);
        OnClick("Other/Other/btnAddFri", () => FriendControl.Instance.SendFriendAskInfo(roleId));
        OnClick("Other/Other/btnLike", Like);
        OnClick("Other/Other/btnFlower", BringFlowers);
        foreach (var figure in (string[])["popularity", "flower", "gift"])
            FindInChild<UIWidgetContainer>($"{figure}Icon")!.onPress = (_, isHeld) => FindChild($"{figure}Tips")!.SetActive(isHeld);
        InitProfile();
        InitConstellations();
        InitGuestBook();
    }

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, updateMsg, UPDATE_MESSAGE);
        WhileOpen.Listen<ZoneInfoMsg_76_1>(Mode, UPDATE_INFO, info =>
        {
            if (info.roleId == roleId) updateInfo(info);
        });
        WhileOpen.Listen<uint>(Mode, UPDATE_POPULARITY, popularity => labelPopularity.Text = $"{popularity}");
        WhileOpen.Listen<uint>(Mode, UPDATE_GIFT, gifts => labelGift.Text = $"{gifts}");
        WhileOpen.Listen<string>(Mode, UPDATE_SIGN, updateSign);
        WhileOpen.Listen(Mode, delMsg, UPDATE_DEL_MSG);
        WhileOpen.Listen<string>(Mode, UPDATE_CITY, ShowConstellation);
        WhileOpen.Listen<ZoneSex>(Mode, UPDATE_SEX, ShowSex);
        WhileOpen.Listen(RoleMode.Instance, UpdateAvatar, RoleMode.Update_AVATAR_UPLOAD);
    }

    /// <summary>What has come stays, as the player may be writing.</summary>
    protected override void AskServer()
    {
        if (zoneInfoMsg == null) Control.GetInfo(roleId);
        if (!isMsgGet) Control.GetMsg(roleId, 1);
    }

    protected override void HandleAfterOpenView()
    {
        Mode.listMsg.Clear();
        gameObject!.SetActive(false);
        Mode.ZoneMsgTip = false;
    }

    protected override void HandleBeforeCloseView()
    {
        if (selectSex != ZoneSex.Not && selectSex != curSex) Control.SetSex(selectSex);
        Mode.listMsg.Clear();
    }

    public override void Update() => hhhdHome.SetActive(Mode.ShowLoveHomeTips);

    private void OnClick(string path, Action click) => FindInChild<UIWidgetContainer>(path)!.onClick = _ => click();

    /// <summary>Only when both the profile and the guest book have come.</summary>
    private void setVisible()
    {
        if (!isMsgGet || zoneInfoMsg == null) return;
        gameObject!.SetActive(true);
        UpdateAvatar();
    }

    private void resetWho()
    {
        foreach (var part in (SceneObject[])[btn_constSelect.Object, goSexTog, goI, btnGiftAdd.Object]) part.SetActive(IsOwn);
        foreach (var part in (SceneObject[])[labelSex.Object, goOther]) part.SetActive(!IsOwn);
        inputSign.Get<BoxCollider>()!.Enabled = IsOwn;
        goMsgInput.SetActive(false);
        btnAddFri.SetActive(!IsFriend);
        btn_AvatarOption.SetActive(IsOwn && !IsUnderReview);
    }

    private void Like() => Control.Like(roleId);

    private void BringFlowers()
    {
        LoveView.Existing?.CloseView();
        FlowerView.Instance.OpenView(roleId);
    }

    private static void onShow()
    {
        if (Clock.Time - Mode.SendTime <= SecondsBetweenShares) MessageManager.Show(Word("TrumpInfoView_2100"));
        else Audience.AskGuildMember("PersonalZoneView_100", static channel => Control.Show(channel, SHOW_TYPE_SHARE));
    }

    private static void onHomeClick()
    {
        if (Me.IsSingleDog) MessageManager.Show(Word("PersonalZoneView_400"));
        else Mode.EnterLoveScene();
    }

    private static void onGiftAddClick() => CommunityMode.Instance.OfferGifts(GiftStride, Control.AddGift);
}
