namespace com.game.module.BossBook;

/// <summary>The book of bosses and their souls.</summary>
[Unbuilt]
public sealed partial class BossBookMode : BaseMode<BossBookMode>
{
    public void UpdateHhhd() { }
    public uint GetFightPoint() => 0;
}
