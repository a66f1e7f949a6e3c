namespace com.game.module.Skill;

internal sealed class SkillNotice() : NoticeButton(Notice.SkillTips)
{
    protected override bool IsWanted => CanRaise();

    [At(MainDot.Skills)]
    private static bool CanRaise() => SkillMode.Instance.ShowTips;
}
