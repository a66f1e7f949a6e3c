namespace com.game.module.Elf;

// The elf that follows the player. The panels store their choice before they ask.
public sealed partial class ElfMode
{
    private uint _id;
    private (uint Kind, uint Id) acceptedFigure;

    /// <summary>The kind last asked for; 0 for none.</summary>
    public uint elfID { get; set; }

    /// <summary>Which of the owned elves it is: without a choice, the team's leader.</summary>
    public uint ID
    {
        get => elfID == 0 && GetElfGroupByPos(Leader) is { } leader ? leader.id : _id;
        set => _id = value;
    }

    /// <summary>The elf that follows has grown so far that it leaves a trail of light.</summary>
    public bool IsTrailing => Follower?.star >= TopStar;

    /// <summary>The map tells only its kind. Before the team and the choice are known, the best grown of that kind is taken for it.</summary>
    private PElf? Follower => MeVo.instance.m_ElfVo is not { m_ElfId: var kind } ? null
        : GetElfByID(ID) is { } known && known.elfId == kind ? known : m_ElfStoreList.Where(elf => elf.elfId == kind).MaxBy(static elf => elf.star);

    public void UpdateElfFIGURE()
    {
        acceptedFigure = (elfID, _id);
        DataUpdate(UPDATE_ELF_EARN_FIGURE);
    }

    internal void RestoreFigure() => (elfID, _id) = acceptedFigure;

    private void ShowTrail()
    {
        if (AppMap.Instance.me is { m_ElfNDisplay: { } elf } me && elf.IsTrailing != IsTrailing) me.ResetElfNDisplay();
    }

    /// <summary>It may have been chosen on another day.</summary>
    private void LearnFigure(uint kind)
    {
        if (kind == acceptedFigure.Kind) return;
        acceptedFigure = (kind, 0);
        RestoreFigure();
    }
}
