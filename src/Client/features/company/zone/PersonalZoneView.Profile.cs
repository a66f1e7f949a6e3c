using static com.game.module.Love.LoveMode;

namespace com.game.module.Zone;

// The card that says whose zone it is.
public sealed partial class PersonalZoneView
{
    [Child("popularity")] private Label labelPopularity;
    [Child("flower")] private Label labelFlower;
    [Child("gift")] private Label labelGift;
    [Child("fight")] private Label labelFight;
    [Child("lv")] private Label labelLv;
    [Child("faction")] private Label labelFaction;
    [Child("title")] private Label labelTitle;
    [Child("titleName")] private Label labelTitleName;
    [Child("name")] private Label labelName;
    [Child("sex")] private Label labelSex;
    [Child("vip")] private Sprite spVip;
    [Child("sexTog")] private SceneObject goSexTog;
    [Child("sexTog/male")] private Toggle togMale;
    [Child("sexTog/female")] private Toggle togFemale;
    [Child("signInput")] private TextInput inputSign;
    [Child("RoleAvatar")] private ModelStage stage;
    [Child("RoleAvatarImg")] private SceneObject roleAvatarImg;
    [Child] private Button btn_AvatarOption, btn_AvatarReturn;

    private ZoneSex curSex;

    private ZoneSex selectSex => !IsOwn ? ZoneSex.Not : togMale.Value ? ZoneSex.Male : togFemale.Value ? ZoneSex.Female : ZoneSex.Not;
    private static bool IsUnderReview => GameConfig.FuncMode == FUNCTION_MODE.TW_CHECK;

    private void InitProfile()
    {
        OnClick("title", goLover);
        OnClick("btn_AvatarOption", static () =>
        {
            if (RoleMode.CheckMayUpload()) AvatarSelectView.Instance.OpenView();
        });
        OnClick("btn_AvatarReturn", () => ShowPhoto(!roleAvatarImg.ActiveSelf));
        inputSign.onSubmit = _ => Control.Sign(inputSign.Text);
    }

    private void updateInfo(ZoneInfoMsg_76_1 info)
    {
        zoneInfoMsg = info;
        curSex = (ZoneSex)info.sex;
        labelPopularity.Text = $"{info.hot}";
        labelFlower.Text = $"{info.flower}";
        labelGift.Text = $"{info.giftNum}";
        labelName.Text = Verbatim(info.name);
        labelLv.Text = Word("PersonalZoneView.Level", RoleRebornMode.GetRebornAndLv(info.lvl));
        labelFaction.Text = info.guildName == "" ? Word("PersonalZoneView.NoGuild") : Verbatim(info.guildName);
        labelSex.Text = Word(curSex switch { ZoneSex.Male => "PersonalZoneView_2400", ZoneSex.Female => "PersonalZoneView_2500", _ => "PersonalZoneView_2600" });
        ShowSex(curSex);
        ShowStanding();
        ShowLover(info);
        ShowConstellation(curConstName);
        updateSign(info.note);
        resetWho();
        setVisible();
    }

    /// <summary>The profile tells neither power nor rank: they show for the player and for friends.</summary>
    private void ShowStanding()
    {
        var friend = FriendMode.Instance.findFriend(roleId);
        labelFight.Text = (IsOwn ? Me.fightPoint : friend?.fightpoint) is { } power ? Word("ShakePersonView_100") + power : "";
        spVip.SpriteName = IsUnderReview ? "" : UIUtils.GetVipSpriteName(IsOwn ? Me.vip : friend?.vip ?? 0) ?? "";
    }

    /// <summary>Only of the player and the player's partner is it known whether they are married.</summary>
    private void ShowLover(ZoneInfoMsg_76_1 info)
    {
        var loveState = info.loveId == 0 ? LoveState.SingleDog : IsOwn || info.loveId == Me.Id ? Me.loveState : LoveState.Love;
        (labelTitleName.Text, labelTitle.Text) = loveState == LoveState.SingleDog
            ? (Word("PersonalZoneView_800"), Word("PersonalZoneView_900"))
            : (StringUtils.Capital(Mode.GetLoveCallName(loveState)), $"[u]{Verbatim(info.loveName)}[/u]");
    }

    private void ShowSex(ZoneSex sex)
    {
        if (sex is ZoneSex.Male or ZoneSex.Female) (sex == ZoneSex.Male ? togMale : togFemale).Value = true;
    }

    private void updateSign(string text)
    {
        if (text != "" || !IsOwn) inputSign.Text = text;
        if (!IsOwn) inputSign.Caption = "";
    }

    private void UpdateAvatar()
    {
        if (zoneInfoMsg is not { } info || !gameObject!.ActiveSelf) return;
        if (IsOwn) info.customIcon = Me.custom_icon;
        var hasPhoto = !string.IsNullOrEmpty(info.customIcon);
        btn_AvatarReturn.SetActive(hasPhoto && !IsOwn && !IsUnderReview);
        ShowPhoto(hasPhoto);
        if (hasPhoto) HeadSpriteIcon.On(roleAvatarImg).SetInfo(roleId, info.job, info.customIcon, isRect: true);
    }

    private void ShowPhoto(bool isShown)
    {
        roleAvatarImg.SetActive(isShown);
        stage.Object.SetActive(!isShown);
        if (isShown || stage.Display != null) return;
        if (IsOwn) stage.ShowRole(Me.job, Me.WeaponId, Me.fashionId);
        else stage.ShowRole(zoneInfoMsg!.job);
    }

    private void goLover()
    {
        if (zoneInfoMsg is not { loveId: not 0 and var lover }) return;
        LoveView.Existing?.CloseView();
        LoveView.Instance.OpenView(LoveViewType.PersonalZone, lover);
    }
}
