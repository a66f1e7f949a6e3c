namespace com.game.module.Skill;

// The buttons of the window.
public sealed partial class SkillNewView
{
    public void OnUpgradeClick(SceneObject? go)
    {
        if (selectItemView != null) Page.OnUpgradeClick();
    }

    public void OnAllUpClick(SceneObject? go)
    {
        if (Page == normal && CheckAllSkill()) SkillControl.Instance.OnSkillAllUpClick();
    }

    /// <summary>Whether it is worth asking to raise all skills; the player is told either way. The server sorts out which it will be.</summary>
    public bool CheckAllSkill()
    {
        var next = MeVo.instance.skills.Select(static id => BaseDataMgr.instance.Find<SysSkillBaseVo>(id + 1)).OfType<SysSkillBaseVo>().ToList();
        var isOldEnough = next.Exists(SkillViewLogic.IsLevelEnough);
        var canPay = next.Exists(SkillViewLogic.IsMoneyEnough);
        MessageManager.Show(Word(!isOldEnough ? "SkillViewLogic_200" : !canPay ? "SkillViewLogic_500" : "SkillViewLogic_300"));
        return isOldEnough && canPay;
    }

    /// <summary>After raising all: says so if a skill has come to its end, or the gold has.</summary>
    public void IsMoneyLittle()
    {
        if (Page.Rows.Any(static row => row.skillVO is SysSkillBaseVo skill && SkillViewLogic.IsLevelEnough(skill)
            && (SkillViewLogic.IsLastLevel(skill) || !SkillViewLogic.IsMoneyEnough(skill)))) MessageManager.Show(Word("SkillNewView_100"));
    }

    // Two further buttons that scripts may add.
    public void OnOneKeyUpGradeClick(SceneObject? go)
    {
        if (Page == pet) pet.OnResetSkillPointClick();
        else if (Page == normal) normal.OnOneKeyUpgradeClick();
    }

    public void OnBuyRefinePoint(SceneObject? go)
    {
        var missing = selectItemView?.skillVO is SysSkillRefineVo skill ? (long)skill.refine_point - MeVo.instance.refinePoint : 0;
        Mode.BuyRefinePoint(missing > 0 ? (int)missing : SkillMode.PointsAtOnce);
    }
}
