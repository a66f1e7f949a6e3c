namespace com.game.module.Elf;

/// <summary>The narrow list at the left of the elves' pages.</summary>
public sealed class ElfStoreScroll() : ElfPages(new(Columns: 3, Rows: 5, Across: 78, Down: 80))
{
    public const int PAGE_SIZE = 15, Scrolling = 12;

    /// <summary>Picks a member of the team that can still gain levels, else the first entry.</summary>
    public void AutoSelect(ElfItem? cur = null)
    {
        var cells = Cells.ToList();
        if (cells is []) return;
        var growing = cells.Find(static cell => cell.m_ElfVo is { } elf && elf.lvl < ElfMode.LevelCap(elf) && Mode.IsMember(elf));
        Pick(m_PageItemDic.First(made => made.Value == (growing ?? cells[0])).Key);
        Scroll(0);
    }

    protected override bool CanGrow(PElf member) => Mode.ElfUpLvlTips(member) || Mode.ElfUpStarTips(member) || Mode.ElfFuLinTips(member);
}
