namespace com.game.module.Elf;

/// <summary>How the elves' panels show skills.</summary>
internal static class ElfSkillBlock
{
    private const int MembersShown = 4;

    /// <summary>An elf's own skill in the piece "elf-skill"; its icon opens the tip.</summary>
    public static void ShowOwn(SceneObject block, SysSkillBaseVo? skill)
    {
        block.Get<Label>("lab_name")!.Text = skill?.name ?? "";
        block.Get<Label>("lab_txt")!.Text = skill?.desc ?? Word("Elf.NoSkill");
        ShowIcon(block.Get<Sprite>("icon")!, skill);
    }

    public static void ShowIcon(Sprite icon, SysSkillBaseVo? skill)
    {
        icon.SpriteName = skill == null ? "" : $"{skill.icon}";
        icon.Object.GetOrAdd<UIWidgetContainer>().onClick = skill == null ? null : _ => ElfSkillTips.Instance.OpenView(skill.unikey, true, false);
    }

    /// <summary>A team skill and those whom it takes, in the piece "elf-team-skill". Answers the label with its name.</summary>
    public static Label ShowTeam(SceneObject cell, SysElfSkillVo team)
    {
        ElfItem.ShowKinds(ElfItem.On(Enumerable.Range(0, MembersShown).Select(i => cell.Find($"item{i}")!)), team.elf_team);
        var name = cell.Get<Label>("lab_name")!;
        name.Text = BaseDataMgr.instance.GetSysSkillBaseVo(team.unikey)?.name ?? "";
        return name;
    }
}
