namespace com.game.module.Role;

/// <summary>The right half of a character sheet: who somebody is on one side of the card, the attributes on the other.</summary>
public abstract partial class PropertyPage<T> : BaseView<T> where T : PropertyPage<T>, new()
{
    /// <summary>The room that the medal's name leaves to its picture.</summary>
    private const string BesideMedal = "        ";

    [Child("right/function/left")] protected Toggle showsInfo;
    [Child("right/info")] private SceneObject info;
    [Child("right/info/RoleAvatarImg")] private SceneObject avatar;
    [Child("right/info/RoleAvatarImg/touxiangdi")] protected Sprite photoFrame;
    [Child("right/info/name")] private Label labName;
    [Child("right/info/name/lvl")] private Label labLvl;
    [Child("right/info/side")] private Label labSide;
    [Child("right/info/side/icon")] private Sprite sprSide;
    [Child("right/info/lover")] private Label labLover;
    [Child("right/info/fight")] private Label labFight;
    [Child("right/info/charm")] private Label labCharm;
    [Child("right/info/achieveLvl")] private Label labAchieve;
    [Child("right/info/medal")] private Label labMedal;
    [Child("right/info/medal/icon")] private Sprite sprMedal;
    [Child("right/info/fameLvl")] private Sprite sprFame;
    [Child("right/info/fameLvl/labfml/none")] private Label labNone;
    [Child("right/info/fml")] protected Label lab_fml;
    [Child("right/info/fml/btn")] protected Button btnGuild;
    [Child("right/info/btn_ly")] protected Button btnFriend;
    [Child("right/info/btn_personalZone")] protected Button btn_personalZone;
    [Child("right/info/btn_flower")] protected Button btnFlower;
    [Child("btn_hm")] protected Button btnEvil;

    protected abstract SheetWords Words { get; }

    /// <summary>Follows a guide id, if its feature is open.</summary>
    public void openOtherView(int panelId, bool closeSlefView)
    {
        if (!OpenLevelLimitManager.CheckOpenState(panelId, true)) return;
        if (closeSlefView) RoleView.Existing?.CloseView();
        UIGuideConst.openByUIGuideID(panelId);
    }

    protected override void Init()
    {
        showsInfo.OnChange.Add(TurnCard);
        showElementTips.onClick = _ => elementTips.SetActive(true);
        closeElementTips.onClick = behindElementTips.onClick = _ => elementTips.SetActive(false);
    }

    protected override void HandleBeforeCloseView() => elementTips.SetActive(false);

    protected void Show(RoleFacts who)
    {
        TurnCard();
        HeadSpriteIcon.On(avatar).SetInfo(who.Id, who.Job, who.Picture);
        labName.Text = Label.Verbatim(who.Name);
        labLvl.Text = Words.LevelText(who.Level);
        labFight.Text = $"{who.Power}";
        labCharm.Text = $"{who.Charm}";
        labLover.Text = who.Lover == "" ? Word("RolePropView.NoLover") : Label.Verbatim(who.Lover);
        labSide.Text = Word(who.Camp switch { 0 => Words.NoCamp, 1 => Words.Sugar, _ => Words.Salt });
        sprSide.SpriteName = who.Camp switch { 0 => "", 1 => "LT_tangpai", _ => "LT_yanpai" };
        lab_fml.Text = who.GuildId == 0 ? Word("RolePropView.NoAssist") : $"{Label.Verbatim(who.GuildName)}({who.GuildId})";
        btnGuild.SetActive(who.GuildId != 0);
        ShowHonours(who);
        ShowAttributes(who);
    }

    private void ShowHonours(RoleFacts who)
    {
        var data = BaseDataMgr.instance;
        labAchieve.Text = data.Find<SysAchievementTitleVo>(who.Achievement)?.title_name ?? Word(Words.NoAchievement);
        var medal = data.Find<SysMedal>(who.Medal);
        (labMedal.Text, sprMedal.SpriteName) = medal == null ? (Word(Words.NoMedal), "") : (BesideMedal + medal.name, medal.mini_icon);
        FameBadge.Show(sprFame, FameModel.Rank(who.Fame));
        labNone.Text = who.Fame == 0 ? Word(Words.NoFame) : "";
    }

    private void TurnCard()
    {
        info.SetActive(showsInfo.Value);
        property.SetActive(!showsInfo.Value);
    }
}
