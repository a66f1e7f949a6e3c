namespace com.game.module.Elf;

public sealed partial class ElfMode
{
    /// <summary>The player's elf of a kind, if there is one.</summary>
    public PElf? GetElfByElfID(uint elfId) => m_ElfStoreList.Find(elf => elf.elfId == elfId);
}
