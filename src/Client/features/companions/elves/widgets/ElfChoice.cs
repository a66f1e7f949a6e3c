namespace com.game.module.Elf;

/// <summary>The ids of up to so many elves, in the order chosen.</summary>
public sealed class ElfChoice(int most) : List<uint>
{
    public bool IsFull => Count >= most;

    /// <summary>Tells whether it was new and had room.</summary>
    public bool Take(uint id)
    {
        if (IsFull || Contains(id)) return false;
        Add(id);
        return true;
    }

    public void Become(IEnumerable<uint> ids)
    {
        Clear();
        AddRange(ids.Take(most));
    }

    /// <summary>A click on a cell: its elf is chosen or let go, and the cell shows which.</summary>
    public void Switch(ElfItem cell)
    {
        if (cell.m_ElfVo is { } elf) cell.Select = !Remove(elf.id) && Take(elf.id);
    }

    /// <summary>The same where a new choice takes the old one's place.</summary>
    public void SwitchAlone(ElfItem cell, ElfPages list)
    {
        RemoveAll(id => id != cell.m_ElfVo?.id);
        list.SetSelect();
        Switch(cell);
    }
}
