namespace com.game.module.Skill;

/// <summary>Announces a new skill or feature.</summary>
[Unbuilt]
public sealed partial class SkillOpenView : BaseView<SkillOpenView>
{
    public enum Skill { HuanLing, ShenBing, ShengWu, Dancer, Book, Skill1, Skill2, Skill3, Skill4 }

    public void OpenTheView(Skill type, bool isSkill) { }
}
