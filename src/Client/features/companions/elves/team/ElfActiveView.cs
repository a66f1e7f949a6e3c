namespace com.game.module.Elf;

/// <summary>Chooses the team's leader, or all the others at once.</summary>
public sealed partial class ElfActiveView : ElfPanel<ElfActiveView>
{
    [Child] private Label title;
    [Child] private SceneObject store;
    [Child("store/tog")] private SceneObject filter;
    [Child("store/storelist")] private SceneObject storelist;
    [Child("store/teams")] private RowList teamSkills;
    [Child("store/tool/btn_cancel")] private Button btn_cancel;
    [Child("store/tool/btn_ok")] private Button btn_ok;

    private QualityTabs qualities = null!;
    private ElfCard card = null!;
    private uint m_CurPos, m_CurElfID;

    public ElfStoreScroll m_Scroll { get; } = new();
    public ElfChoice m_SelectList { get; } = new(ElfMode.ELF_GROUP_SIZE - 1);

    public override string url => "UI/Elf/ElfActiveView.assetbundle";
    public override ViewLayer layerType => ViewLayer.MiddleLayer;
    public override bool isDestroy => true;

    private bool IsFirstElf => m_CurPos == ElfMode.Leader;
    private static PElf? Leader => Mode.GetElfGroupByPos(ElfMode.Leader);
    private static IEnumerable<PElf> Followers => Mode.m_elfList?.Where(static elf => elf.pos != ElfMode.Leader) ?? [];

    public void OpenView(uint pos)
    {
        m_CurPos = pos;
        m_SelectList.Become((IsFirstElf ? Leader is { } leader ? [leader] : [] : Followers).Select(static elf => elf.id));
        OpenView();
    }

    public void UpdateInfo()
    {
        m_Scroll.SetSelect(m_SelectList);
        m_Scroll.Show([.. Mode.OfQuality(qualities.Quality).Where(elf => elf.state != ElfMode.Attached && (IsFirstElf || elf.id != Leader?.id))
            .OrderByDescending(elf => (elf.pos == m_CurPos, Mode.IsMember(elf), ElfMode.QualityOf(elf)))]);
    }

    public void OnItemClick(ElfItem sel)
    {
        if (sel.m_ElfVo!.id != m_CurElfID) Present(sel.m_ElfVo);
        if (IsFirstElf) m_SelectList.SwitchAlone(sel, m_Scroll);
        else m_SelectList.Switch(sel);
    }

    public void UpdateElfInfo()
    {
        if (Mode.GetElfByID(m_CurElfID) is not { } elf || ElfMode.KindOf(elf.elfId) is not { } kind) return;
        card.Show(kind, elf.star);
        teamSkills.Show(ElfMode.GetElfSkillByElfID(kind.id).Take(1), (row, skill) => SetSkillItem(row.Object, skill));
    }

    public void SetSkillItem(SceneObject cell, SysElfSkillVo skill) => ElfSkillBlock.ShowTeam(cell, skill);

    /// <summary>An opener may have hidden the window behind.</summary>
    public override void Destroy()
    {
        if (ElfView.Existing is { IsOpened: true } window) window.gameObject?.SetActive(true);
    }

    protected override void Init()
    {
        btn_cancel.onClick = _ => CloseView();
        btn_ok.onClick = _ => Control.Send_110_13(ElfControl.Placed(IsFirstElf ? WithNewLeader() : WithNewFollowers(), from: ElfMode.Leader));
        card = new(store);
        qualities = new(filter, UpdateInfo);
        m_Scroll.gameobject = storelist;
        m_Scroll.OnClickElf = OnItemClick;
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, CloseView, ElfMode.UPDATE_ELF_ACTICE);
        title.Text = Word(IsFirstElf ? "Elf.ChooseLeader" : "Elf.ChooseMembers");
        UpdateInfo();
        if ((Mode.GetElfGroupByPos(m_CurPos) ?? m_Scroll.m_InfoList.FirstOrDefault()) is { } elf) Present(elf);
    }

    private void Present(PElf elf)
    {
        m_CurElfID = elf.id;
        UpdateElfInfo();
    }

    /// <summary>Without a leader the first of the others leads, here as below.</summary>
    private IEnumerable<uint> WithNewLeader() => m_SelectList.Union(Followers.Select(static elf => elf.id));

    private IEnumerable<uint> WithNewFollowers() => Leader is { } leader ? m_SelectList.Prepend(leader.id) : m_SelectList;
}
