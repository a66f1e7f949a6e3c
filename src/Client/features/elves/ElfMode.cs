namespace com.game.module.Elf;

public sealed partial class ElfMode : BaseMode<ElfMode>
{
    /// <summary>The player's elf has grown so far that it leaves a trail of light.</summary>
    public bool IsTrailing { get; set; }
    [Unbuilt] public uint SkillId { get; set; }

    [Unbuilt] public List<PElf> m_ElfStoreList { get; } = [];
    [Unbuilt] public List<PElf> GetElfStroeList(int qlty) => m_ElfStoreList;
}
