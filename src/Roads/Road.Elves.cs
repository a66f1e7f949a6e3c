namespace Lanternvale.Roads;

public abstract partial class Road
{
    /// <summary>The hero's elf of a kind, as the server has it.</summary>
    protected PElf ElfOf(uint kind, int nth = 0) => Hero.Elves().Where(elf => elf.elfId == kind).ElementAt(nth);

    /// <summary>The cell that shows an elf in a list.</summary>
    protected ElfItem CellOf(ElfPages list, PElf elf)
    {
        Expect(() => list.Cells.Any(cell => cell.m_ElfVo?.id == elf.id));
        return list.Cells.First(cell => cell.m_ElfVo?.id == elf.id);
    }

    protected void Pick(ElfPages list, params PElf[] elves)
    {
        foreach (var elf in elves) Click(CellOf(list, elf).gameobject);
    }
}
