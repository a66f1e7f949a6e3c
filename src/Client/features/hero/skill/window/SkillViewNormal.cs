/*
 * Lists the skills the player has now and raises the chosen one, by one level or in one go. The
 * base class calls ResetSkillList and UpdateSkillInfo; the window's buttons lead to the click
 * methods. Those check what they can here, then leave the raising to SkillControl.
 */
namespace com.game.module.Skill;

/// <summary>The skills of the player's calling, raised for gold.</summary>
public sealed partial class SkillViewNormal : SkillBaseView
{
    private const ushort TooLittleGold = 4;

    /// <summary>
    /// Lines reads both arrays by position: level, cooldown, need_value, percentage, fixed value.
    /// Their order must stay the same in each.
    /// </summary>
    private static readonly string[] Now = ["SkillViewNormal_100", "SkillViewNormal_200", "SkillViewNormal_300", "SkillViewNormal_400", "SkillViewNormal_500"];
    private static readonly string[] Next = ["SkillViewNormal_600", "SkillViewNormal_700", "SkillViewNormal_800", "SkillViewNormal_900", "SkillViewNormal_1000"];

    public override SkillViewType skillViewType => SkillViewType.Normal;

    private SysSkillBaseVo? Chosen => selectItemView?.skillVO as SysSkillBaseVo;

    public override void ResetSkillList()
    {
        btn_upgrade.Transform.LocalPosition = new(-ButtonX, 0, 0);
        btn_oneKeyUpGrade.SetActive(true);
        // A price of 0 leaves the label empty, as nothing can be raised.
        priceOfAll.Text = SkillControl.Instance.PriceOfAllUp() is > 0 and var price ? Word("SkillNewView.PriceOfAll", price) : "";
        Fill(SkillMode.Instance.CurrentSkills().OfType<SysSkillBaseVo>(), static (row, skill) => row.SetInfo(SkillViewType.Normal, skill));
    }

    public override void UpdateSkillInfo(object? skillObj)
    {
        if (skillObj is not SysSkillBaseVo skill) return;
        ShowHeading(skill.skill_lvl, skill.name, skill.desc);
        // The price stands in the present row, not in the next. At the last level Compare hides
        // the cost again.
        ShowCost(GoodsConst.GOLD_GOODS_ID, (uint)skill.beiley, SkillViewLogic.IsMoneyEnough(skill));
        if (SkillViewListItem.NextOf(skill) is { } next) Compare(Lines(skill, Now), Lines(next, Next), ("SkillViewNormal_1100", next.lvl));
        else Compare(Lines(skill, Now), [Word("SkillViewNormal_1200")], null);
    }

    public override void OnUpgradeClick()
    {
        // CheckSkillCanUpgrade has already told the player the reason when it returns false, so
        // nothing more is said here.
        if (Chosen is not { } skill || !SkillViewLogic.CheckSkillCanUpgrade(skill)) return;
        SkillControl.Instance.LearnSkill((uint)skill.id);
        StatisLog.SendNewbieStep(StatisLog.S_10340);
    }

    /// <summary>Raises the chosen skill as far as it goes.</summary>
    public void OnOneKeyUpgradeClick()
    {
        // Gold is checked before level, so a player who lacks both is told only about the gold.
        if (Chosen is not { } skill) return;
        if (!SkillViewLogic.IsMoneyEnough(skill)) ErrorCodeManager.ShowError(TooLittleGold);
        else if (SkillViewLogic.CheckSkillCanUpgrade(skill)) SkillControl.Instance.OneKeyLearnSkill((uint)skill.id);
    }

    /// <summary>A skill that brings a buff tells of that first. What an upgrade gains is mostly damage.</summary>
    private static IEnumerable<string> Lines(SysSkillBaseVo skill, string[] captions)
    {
        yield return Line(captions[0], skill.skill_lvl);
        yield return Line(captions[1], $"{skill.cd / 1000}{Word("SkillTipsView.Seconds")}");
        yield return Line(captions[2], skill.need_value);
        // The line appears only if buff_id has an id and a level, the buff is found and its
        // valueArray has three entries. A second entry other than 0 makes the third a percentage:
        // 1, 1250 reads as 12.5%, while 0, 80 reads as 80.
        if (skill.buff_id is [var id, var level, ..]
            && BaseDataMgr.instance.GetSysBuffVo((uint)id, (uint)level) is { valueArray: [_, var isShare, var value, ..] } buff)
            yield return Captioned(buff.name, isShare != 0 ? Percent(value) : value);
        yield return Line(captions[3], Percent(skill.data_per));
        yield return Line(captions[4], skill.data_fixed);
    }
}
