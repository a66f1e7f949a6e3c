namespace com.game.module.Elf;

// What a cell shows, and which are marked: those of the owner's choice if it has given one, else the entry last picked.
public abstract partial class ElfPages
{
    private bool isPieceSelected;

    public DelegateOnclick? OnClickElf { get; set; }

    /// <summary>Told of each cell that has been filled with an owned elf.</summary>
    public DelegateOnclick? OnSetElfInfo { get; set; }

    public List<uint>? m_SelectList { get; private set; }

    /// <summary>The entry last picked: an owned elf's id, or the kind of soul pieces.</summary>
    public uint i_SelectID { get; private set; }

    protected static ElfMode Mode => ElfMode.Instance;

    public void SetSelect()
    {
        foreach (var cell in m_PageItemDic.Values) cell.Select = false;
    }

    /// <param name="SelectList">It is kept: cells filled later are marked by what it holds then.</param>
    public void SetSelect(List<uint>? SelectList)
    {
        m_SelectList = SelectList;
        if (SelectList == null) SetSelect();
        else ShowMarks();
    }

    public void ShowMarks()
    {
        foreach (var cell in m_PageItemDic.Values) cell.Select = IsMarked(cell);
    }

    /// <summary>As a click on the entry's cell would.</summary>
    public void Pick(int index)
    {
        if (!m_PageItemDic.TryGetValue(index, out var cell) || cell.m_SysElfVo == null) return;
        i_SelectID = cell.m_ElfVo?.id ?? cell.m_SysElfVo.id;
        isPieceSelected = cell.m_ElfVo == null;
        OnClickElf?.Invoke(cell);
    }

    /// <summary>Whether a member of the team has the red dot.</summary>
    protected abstract bool CanGrow(PElf member);

    private bool IsMarked(ElfItem cell) => m_SelectList != null ? cell.m_ElfVo is { } elf && m_SelectList.Contains(elf.id)
        : i_SelectID == (isPieceSelected == (cell.m_ElfVo == null) ? cell.m_ElfVo?.id ?? cell.m_SysElfVo?.id : null);

    private void Fill(ElfItem cell, int index)
    {
        if (index < m_InfoList.Count) FillElf(cell, m_InfoList[index]);
        else FillPieces(cell, m_SoulList[index - m_InfoList.Count]);
    }

    private void FillElf(ElfItem cell, PElf elf)
    {
        cell.SetPElfVo(elf);
        cell.SetZheZhao(false);
        cell.Select = IsMarked(cell);
        cell.JiaObj(Mode.IsMember(elf));
        cell.FuLin(elf.state == ElfMode.Attached);
        cell.HHHD(Mode.IsMember(elf) && CanGrow(elf));
        OnSetElfInfo?.Invoke(cell);
    }

    private void FillPieces(ElfItem cell, KeyValuePair<SysElfVo, int> pieces)
    {
        cell.SetPElfVo();
        cell.SetSysElfVo(pieces.Key);
        cell.SetNum(pieces.Value);
        cell.Select = IsMarked(cell);
        cell.JiaObj(false);
        cell.FuLin(false);
        cell.HHHD(pieces.Value >= pieces.Key.compound_soul);
    }
}
