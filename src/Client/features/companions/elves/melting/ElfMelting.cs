namespace com.game.module.Elf;

/// <summary>Four spare elves of one quality may melt into one of the next.</summary>
[InTemplate(ElfView.Template, "melting")]
public sealed partial class ElfMelting : ElfPanel<ElfMelting>
{
    public const int Four = 4;

    [Child] private Button rule;
    [Child("body/tog")] private SceneObject filter;
    [Child("body/storelist")] private SceneObject storelist;
    [Child("body/none")] private SceneObject m_none;
    [Child("body/rongling/items/item{0}", Four)] private SceneObject[] slotNodes;
    [Child("body/rongling/desc")] private Label Lab_desc;
    [Child("body/rongling/btn_rongling")] private Button btn_rongling;
    [Child("body/rongling/btn_auto")] private Button btn_auto;

    /// <summary>The same elves by their slots, where 0 is a gap.</summary>
    private readonly uint[] m_Melting = new uint[Four];
    private QualityTabs qualities = null!;
    private ElfItem[] m_Elfs = [];

    public ElfStoreScroll m_Scroll { get; } = new();
    public ElfChoice m_SelectList { get; } = new(Four);

    private bool IsOfOneQuality => m_SelectList.DistinctBy(QualityOf).Count() == 1;

    public void InitPage() => UpdateInfo();

    public void UpdateInfo()
    {
        m_Scroll.SetSelect(m_SelectList);
        m_Scroll.Show(Mode.MembersFirst(Mode.Spare(qualities.Quality)
            .OrderByDescending(static elf => (ElfMode.QualityOf(elf), elf.star, elf.lvl, elf.id))));
        m_Scroll.DragFrom(ElfStoreScroll.Scrolling);
        m_none.SetActive(m_Scroll.i_Count == 0);
        Lab_desc.Text = Word("ElfMelting_1000");
    }

    /// <summary>The choice outlasts other pages, on which one of it may have been used up or joined the team.</summary>
    public void UpdateElfInfo()
    {
        var spare = Mode.Spare(0).Select(static elf => elf.id).ToHashSet();
        foreach (var (slot, cell) in m_Elfs.Index())
        {
            if (!spare.Contains(m_Melting[slot])) Release(slot);
            cell.Hold(Mode.GetElfByID(m_Melting[slot]));
        }
        m_Scroll.ShowMarks();
        Clues();
    }

    public void Clues() => Lab_desc.Text = Word(!m_SelectList.IsFull ? "ElfMelting_100" : !IsOfOneQuality ? "ElfMelting_400"
        : QualityOf(m_SelectList[0]) == ElfMode.R ? "ElfMelting_200" : "ElfMelting_300");

    public void OnItemClick(ElfItem sel)
    {
        if (m_SelectList.IsFull) return;
        Put(sel.m_ElfVo!.id);
        UpdateElfInfo();
    }

    public void OnItemArrayClick(SceneObject slot)
    {
        Release(Array.IndexOf(slotNodes, slot));
        UpdateElfInfo();
    }

    public void FastInto()
    {
        List<PElf> plain = LeastGrown(ElfMode.R), rare = LeastGrown(ElfMode.SR);
        var (candidates, tooFew) = m_SelectList switch
        {
            [] => (plain.Count >= Four ? plain : rare, "ElfMelting_700"),
            [var first, ..] when QualityOf(first) == ElfMode.R => (plain, "ElfMelting_500"),
            _ => (rare, "ElfMelting_600"),
        };
        if (candidates.Count >= Four) fastList(candidates);
        else MessageManager.Show(Word(tooFew));
        UpdateElfInfo();

        static List<PElf> LeastGrown(int quality) => [.. Mode.Spare(quality).OrderBy(static elf => (elf.star, elf.lvl))];
    }

    public void fastList(List<PElf> candidates)
    {
        foreach (var elf in candidates.Take(Four))
            if (m_SelectList is [] || ElfMode.QualityOf(elf) == QualityOf(m_SelectList[0])) Put(elf.id);
    }

    public void Melting()
    {
        UpdateElfInfo();
        if (!m_SelectList.IsFull) return;
        if (QualityOf(m_Melting[0]) == ElfMode.SSR) MessageManager.Show(Word("ElfMelting_900"));
        else if (!IsOfOneQuality) MessageManager.Show(Word("ElfMelting_800"));
        else
        {
            Control.FreeSoulsOf(m_SelectList);
            Control.Send_110_17(m_SelectList);
            for (var slot = 0; slot < Four; slot++) Release(slot);
            UpdateElfInfo();
        }
    }

    protected override void Init()
    {
        rule.onClick = ShowRules;
        qualities = new(filter, InitPage);
        m_Elfs = ElfItem.On(slotNodes);
        m_Scroll.gameobject = storelist;
        m_Scroll.OnClickElf = OnItemClick;
        foreach (var slot in m_Elfs) slot.m_button.onClick = OnItemArrayClick;
        btn_rongling.onClick = _ => Melting();
        btn_auto.onClick = _ => FastInto();
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, Refresh, ElfMode.UPDATE_ELF_EARN_SOUL, ElfMode.UPDATE_ELF_EARN_COMBINE);
        qualities.Reset();
        Refresh();
    }

    private static int QualityOf(uint id) => Mode.GetElfByID(id) is { } elf ? ElfMode.QualityOf(elf) : 0;

    private void Refresh()
    {
        UpdateInfo();
        UpdateElfInfo();
    }

    private void Put(uint id)
    {
        if (m_SelectList.Take(id)) m_Melting[Array.IndexOf(m_Melting, 0u)] = id;
    }

    private void Release(int slot)
    {
        m_SelectList.Remove(m_Melting[slot]);
        m_Melting[slot] = 0;
    }
}
