namespace com.game.module.Trump;

/// <summary>The card that tells of a treasure's skill. A panel binds it to an object of its own, where it stays whatever place is asked for.</summary>
public sealed class TrumpSkillTips : Singleton<TrumpSkillTips>
{
    private SceneObject? skillGo;
    private uint skillId;

    public void init(SceneObject? _skillGo)
    {
        skillGo = _skillGo;
        CloseView();
        skillGo?.Get<Button>("btn_close")?.onClick = _ => CloseView();
        skillGo?.Get<Button>("btn_details")?.onClick = _ => ShowDetails();
    }

    public void clear() => skillGo = null;

    public void CloseView()
    {
        if (skillGo.Exists) skillGo.SetActive(false);
    }

    public void ShowLearnSkillTips(SysSkillBaseVo? skill, int x, int y) => Show(skill, hasDetails: false);
    public void ShowNormalSkill3Tips(SysSkillBaseVo? skill, int index, int x, int y) => Show(skill, hasDetails: false);
    public void ShowNormalSkillTips(TrumpNormalSkillVo skill, int index, int x, int y) => Show(skill.skillInfo, hasDetails: false);
    public void ShowRebirthSkillTips(TrumpNormalSkillVo skill, int x, int y) => Show(skill.skillInfo, hasDetails: false);
    public void ShowTransSkillTip(TrumpNormalSkillVo skill, int index, int x, int y) => Show(skill.skillInfo, hasDetails: false);

    public void ShowTalentSkillTips(TrumpVo trump, int x, int y) => Show(trump.Talent(), hasDetails: true);

    private void Show(SysSkillBaseVo? skill, bool hasDetails)
    {
        if (!skillGo.Exists || skill == null) return;
        skillId = skill.unikey;
        skillGo.Get<Label>("txt1")!.Text = ColorUtils.GetEquipColor(skill.color, skill.name);
        skillGo.Get<Label>("txt3")!.Text = skill.desc;
        skillGo.Get<Label>("open_condition")?.Text = "";
        skillGo.Find("btn_details")?.SetActive(hasDetails);
        skillGo.SetActive(true);
    }

    private void ShowDetails()
    {
        UIGuideConst.openByUIGuideID(UIGuideConst.UI_GUIDE_SKILL_PET, skillId);
        TrumpView.Existing?.CloseView();
        TrumpOperationView.Existing?.CloseView();
    }
}

/// <summary>Three lines about a suit, which a script writes.</summary>
public sealed class TrumpSuitTips(SceneObject go)
{
    public readonly Label? txt1 = go.Get<Label>("txt1"), txt2 = go.Get<Label>("txt2"), txt3 = go.Get<Label>("txt3");

    private SceneObject? gameObect = go;

    public void SetAcitve(bool value) => gameObect?.SetActive(value);
    public void hide() => SetAcitve(false);
    public void destroy() => gameObect = null;
}
