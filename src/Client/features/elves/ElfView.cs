namespace com.game.module.Elf;

[Unbuilt]
public sealed partial class ElfView : BaseView<ElfView>;
