namespace com.game.module.Elf;

[Unbuilt]
public sealed partial class ElfSkillTips : BaseView<ElfSkillTips>;
