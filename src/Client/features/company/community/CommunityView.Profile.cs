namespace com.game.module.Community;

// The card that says whose page it is. On the player's own, most of it can be clicked and changed.
public sealed partial class CommunityView
{
    /// <summary>The tag of a photo that waits for its review.</summary>
    private const string UnderReview = "1";

    [Child("diban/title")] private Label labTitle;
    [Child("name")] private Label labName;
    [Child("lvl")] private Label labLvl;
    [Child("guild")] private Label labGuild;
    [Child("constellation")] private Label labConstellation;
    [Child("lover")] private Label labLover;
    [Child("age")] private Label labAge;
    [Child("sex")] private Label labSex;
    [Child("sex/Sprite")] private Sprite spSex;
    [Child("address")] private Label labAddress;
    [Child("desc")] private Label labDesc;
    [Child("desc/tip")] private SceneObject objDescTip;
    [Child] private Button btn_setting, btn_follow, addImage;
    [Child("head/RoleAvatarImg")] private SceneObject roleAvatarImg;
    [Child("head/none")] private SceneObject noneHead;

    /// <summary>The profile has come.</summary>
    private bool isKnown;

    private ZoneInfoMsg_76_1? zoneInfoMsg => Mode.Info?.roleId == roleId ? Mode.Info : null;

    private bool isMySev => zoneInfoMsg?.servId == MeVo.instance.serverId;

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen<ZoneInfoMsg_76_1>(Mode, CommunityMode.UPDATE_INFO, OnProfile);
        WhileOpen.Listen(Mode, UpdateSqIcon, CommunityMode.UPDATE_HEADICON_AFTER_SET);
        WhileOpen.Listen(Mode, UpdateNone, CommunityMode.UPDATE_HEADICON_FAIL_RETURN);
        WhileOpen.Listen(RoleMode.Instance, UpdateAvatar, RoleMode.Update_AVATAR_UPLOAD);
    }

    private void InitProfile()
    {
        ShowPortrait(false);
        btn_setting.SetActive(IsOwn);
        addImage.SetActive(IsOwn);
        btn_follow.SetActive(!IsOwn);
        btn_follow.onClick = _ => Control.SetFollow(roleId);
        addImage.onClick = static _ => OnAvatarOptionClick();
        btn_setting.onClick = labAddress.Get<UIWidgetContainer>()!.onClick = labSex.Get<UIWidgetContainer>()!.onClick = _ => OnSetting();
        labDesc.Get<UIWidgetContainer>()!.onClick = _ => OnSetDesc();
        labLover.Get<UIWidgetContainer>()!.onClick = _ => OnLover();
    }

    /// <summary>Only the first one tells what else may be asked for. When it comes again after a lost link, so does what was lost with it.</summary>
    private void OnProfile(ZoneInfoMsg_76_1 profile)
    {
        if (profile.roleId != roleId) return;
        if (!isKnown) ShowWhatItHas();
        Mode.GetFirstPages(roleId);
    }

    private void ShowWhatItHas()
    {
        isKnown = true;
        ckb_liuyan.Object.SetActive(isMySev);
        tabGrid.Reposition();
        if (initOpenLiuyan && isMySev) WhileOpen.After(0, () => ckb_liuyan.Value = true);
        CommunityLiuYanView.Instance.SetIsMy(IsOwn, isMySev, roleId);
        UpdateAvatar();
    }

    protected override void Fill()
    {
        var level = IsOwn ? MeVo.instance.Level : zoneInfoMsg?.lvl ?? 0;
        if (zoneInfoMsg is not { } profile) return;
        labTitle.Text = IsOwn ? Word("CommunityView_100") : Verbatim(profile.name) + Word("CommunityView_200");
        labName.Text = Verbatim(profile.name);
        labGuild.Text = Verbatim(profile.guildName);
        labLover.Text = profile.loveId == 0 ? Word("CommunityView_1500") : isMySev ? $"[u]{Verbatim(profile.loveName)}[-]" : Verbatim(profile.loveName);
        labLvl.Text = LanguageManager.WithUnit(RoleRebornMode.GetRebornAndLv(level), "CommunityView_1600");
        SetBirthday(labAge, profile.birthday);
        if (profile.birthday != 0) labConstellation.Text = Profile.GetAtomFromBirthday(profile.birthday);
        Profile.ShowSex(labSex, spSex, profile.sex);
        labAddress.Text = Profile.Region(profile.city);
        labDesc.Text = Verbatim(profile.note);
        objDescTip.SetActive(IsOwn && profile.note == "");
        btn_follow.label!.Text = Word(profile.isFollow == 1 ? "CommunityView_1700" : "CommunityView_1800");
    }

    private void UpdateAvatar()
    {
        if (zoneInfoMsg is not { } profile) return;
        var me = MeVo.instance;
        if (IsOwn)
        {
            me.isShowSq = me.isShowSq || profile.customIcon == UnderReview;
            profile.customIcon = me.custom_icon;
        }
        if (IsOwn && me is { MyHeadIconPass: false, isShowSq: true }) UpdateSqIcon();
        else if (ShowPortrait(profile.customIcon != "")) HeadSpriteIcon.On(roleAvatarImg).SetInfo(roleId, profile.job, profile.customIcon, true);
    }

    private void UpdateSqIcon()
    {
        if (IsOwn && zoneInfoMsg != null && ShowPortrait(true)) HeadSpriteIcon.On(roleAvatarImg).SetInfo(roleId, zoneInfoMsg.job, UnderReview, true, true);
    }

    private void UpdateNone()
    {
        if (!IsOwn || zoneInfoMsg == null) return;
        ShowPortrait(false);
        HeadSpriteIcon.On(roleAvatarImg).SetInfo(roleId, zoneInfoMsg.job, zoneInfoMsg.customIcon, true);
    }

    private bool ShowPortrait(bool isShown)
    {
        roleAvatarImg.SetActive(isShown);
        noneHead.SetActive(!isShown);
        return isShown;
    }

    private static void OnAvatarOptionClick()
    {
        if (RoleMode.CheckMayUpload()) AvatarSelectView.Instance.OpenView();
    }

    private void OnSetting()
    {
        if (IsOwn && zoneInfoMsg != null) CommunitySettingView.Instance.OpenView();
    }

    private void OnSetDesc()
    {
        if (IsOwn && zoneInfoMsg != null) CommunitySetDescView.Instance.OpenView(zoneInfoMsg.note);
    }

    private void OnLover()
    {
        if (zoneInfoMsg is { loveId: not 0 } profile && isMySev) CommunityInteractiveView.Instance.SetData(profile.loveId, profile.loveName, (ushort)profile.servId, "");
    }
}
