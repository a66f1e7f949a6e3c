/*
 * Lists the player's refinements and compares the chosen one with its next level. UpdateSkillInfo
 * first finds the skill that is sharpened, if the type calls for one, and Lines then writes either
 * that skill's values with the gain or the attribute. Devotion is shown twice: what is held by
 * ResetSkillList, what is needed by RefinePointUpdate.
 */
namespace com.game.module.Skill;

/// <summary>Practice, paid with devotion to a guild: it sharpens a skill, or adds to an attribute.</summary>
public sealed partial class SkillViewRefine : SkillBaseView
{
    private const byte SharpensSkill = 1;

    /// <summary>
    /// Lines reads these by position: level, percentage, fixed value. An attribute uses only the
    /// first and takes its other caption from its own name.
    /// </summary>
    private static readonly string[] Now = ["SkillViewRefine_100", "SkillViewRefine_200", "SkillViewRefine_400"];
    private static readonly string[] Next = ["SkillViewRefine_500", "SkillViewRefine_600", "SkillViewRefine_800"];

    public override SkillViewType skillViewType => SkillViewType.Refine;

    public override void ResetSkillList()
    {
        btn_upgrade.Transform.LocalPosition = new(ButtonX, 0, 0);
        // Sorted by id, so the rows keep their order between refreshes; ids without a row are left
        // out.
        var known = MeVo.instance.refineSkills.Order().Select(BaseDataMgr.instance.Find<SysSkillRefineVo>).OfType<SysSkillRefineVo>();
        Fill(known, static (row, skill) => row.SetRefineInfo(SkillViewType.Refine, skill));
        guildvalue.SetActive(true);
        guilditem.Show(Devotion);
        labelvalue.Text = $"{GuildMode.Instance.Devotion}";
    }

    public override void UpdateSkillInfo(object? skillObj)
    {
        if (skillObj is not SysSkillRefineVo skill) return;
        // Null is expected for other types. For this one it means missing data, which is why the
        // check below asks for the type again.
        var sharpened = skill.type == SharpensSkill ? SkillMode.Instance.GetSkillByGroup(skill.skill_group) : null;
        if (skill.type == SharpensSkill && sharpened == null)
        {
            Log.Error("数据错误：找不到修炼技能对应的基础技能");
            return;
        }
        ShowHeading(skill.skill_lvl, skill.name, skill.desc);
        RefinePointUpdate();
        var now = Lines(skill, sharpened, Now);
        // Both columns use the same sharpened skill, so they differ only in what the refinement
        // adds.
        if (SkillViewListItem.NextOf(skill) is { } next) Compare(now, Lines(next, sharpened, Next), ("SkillViewRefine_900", next.lvl));
        else Compare(now, [Word("SkillViewRefine_1000")], null);
    }

    public override void OnUpgradeClick()
    {
        if (selectItemView?.skillVO is SysSkillRefineVo skill) SkillControl.Instance.UpgradeRefineSkill(skill.id, false);
    }

    /// <summary>
    /// An attribute needs att to hold an id and a value; if it is shorter, only the level is
    /// listed.
    /// </summary>
    private static IEnumerable<string> Lines(SysSkillRefineVo skill, SysSkillBaseVo? sharpened, string[] captions)
    {
        yield return Line(captions[0], skill.skill_lvl);
        if (sharpened != null)
        {
            // A base of 12000 with 250 from the refinement reads 120% +2.5%, the gain in its own
            // colour. A gain of 0 adds nothing to the line.
            yield return Line(captions[1], Percent(sharpened.data_per) + (skill.data_per > 0 ? $"[09C600] +{Percent(skill.data_per)}[-]" : ""));
            yield return Line(captions[2], sharpened.data_fixed + (skill.data_fixed > 0 ? $"[09C600] +{skill.data_fixed}[-]" : ""));
        }
        else if (skill.att is [var attribute, var value, ..]) yield return Captioned(PlayerConst.getPropertyNameById((PropertyConst)attribute, false), value);
    }
}
