namespace com.game.module.Elf;

/// <summary>The owned elves and the soul pieces of others, and all that makes the chosen one grow.</summary>
[InTemplate(ElfView.Template, "store")]
public sealed partial class ElfStoreView : ElfPanel<ElfStoreView>
{
    [Child] private Button rule;
    [Child] private SceneObject body;
    [Child("body/tog")] private SceneObject filter;
    [Child("body/storelist")] private SceneObject storelist;
    [Child("body/none")] private SceneObject m_none;

    private QualityTabs qualities = null!;
    private ElfCard card = null!;

    public ElfStoreScroll m_Scroll { get; } = new();

    /// <summary>The chosen elf; 0 while soul pieces are chosen.</summary>
    public uint m_CurSelectID { get; private set; }

    /// <summary>Its kind, or theirs; 0 while nothing is chosen.</summary>
    public uint m_CurSelectElfID { get; private set; }

    private PElf? Chosen => m_CurSelectID == 0 ? null : Mode.GetElfByID(m_CurSelectID);
    private SysElfVo? Kind => m_CurSelectElfID == 0 ? null : ElfMode.KindOf(m_CurSelectElfID);

    public void InitPage()
    {
        UpdateInfo(true);
        ShowPage(tog_lvl);
    }

    public void UpdateInfo(bool isScroll)
    {
        m_Scroll.Show(Mode.MembersFirst(ElfMode.BestFirst(Mode.OfQuality(qualities.Quality))), Mode.GetElfSoulList(qualities.Quality), isScroll);
        m_Scroll.DragFrom(ElfStoreScroll.Scrolling);
        m_none.SetActive(m_Scroll.i_Count == 0);
    }

    public void OnItemClick(ElfItem sel) => Choose(sel.m_ElfVo?.id ?? 0, sel.m_SysElfVo!.id);

    public void OnItemClick(int index)
    {
        m_Scroll.UpdatePage(index / ElfStoreScroll.PAGE_SIZE, true);
        m_Scroll.Pick(index);
    }

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, DataUpdated);
        WhileOpen.Listen(GoodsMode.Instance, UpdateElfInfo);
        WhileOpen.StopWithLink(() => OnStopClick());
    }

    public override void DataUpdated(object sender, int code)
    {
        switch (code)
        {
            case ElfMode.UPDATE_ELF_STORE:
                UpdateInfo(true);
                break;
            case ElfMode.UPDATE_ELF_ELFLIST:
                UpdateInfo(false);
                break;
            case ElfMode.UPDATE_ELF_STORE_PART:
                UpdateInfo(false);
                UpdateElfEquip();
                break;
            case ElfMode.UPDATE_ELF_LVL:
                if (atuojj) OnATJJClick(null);
                UpdateElfInfo();
                break;
            case ElfMode.UPDATE_ELF_ADVANCE:
                UpdateElfInfo();
                break;
            case ElfMode.UPDATE_ELF_STAR:
                UpdateElfInfo();
                ShowPage(m_toggle);
                break;
            case ElfMode.UPDATE_ELF_GENERATE or ElfMode.UPDATE_ELF_EARN_COMBINE:
                UpdateInfo(false);
                UpdateElfInfo();
                break;
            case ElfMode.UPDATE_ELF_EARN_FIGURE or ElfMode.UPDATE_ELF_EARN_LIST:
                ShowFigureButton();
                break;
            case ElfMode.UPDATE_ELF_EARN_SOUL:
                UpdateInfo(false);
                UpdateElfInfo();
                ShowPage(m_toggle);
                break;
        }
    }

    protected override void Init()
    {
        rule.onClick = ShowRules;
        card = new(body);
        qualities = new(filter, ChooseAnew);
        m_Scroll.gameobject = storelist;
        m_Scroll.OnClickElf = OnItemClick;
        InitDetails();
        InitGrowth();
        InitSouls();
        InitTeamSkills();
    }

    protected override void HandleAfterOpenView()
    {
        var wasNarrowed = qualities.Quality != 0;
        qualities.Reset();
        if (wasNarrowed || Kind == null) ChooseAnew();
        else
        {
            InitPage();
            UpdateElfInfo();
        }
    }

    protected override void HandleBeforeCloseView() => OnStopClick();

    private void ChooseAnew()
    {
        OnStopClick();
        InitPage();
        AutoSelect();
    }

    /// <summary>An empty list leaves the details as they are, unless their elf has gone.</summary>
    private void AutoSelect()
    {
        if (m_Scroll.i_Count == 0 && m_CurSelectID != 0 && Chosen != null) return;
        m_CurSelectID = 0;
        m_CurSelectElfID = 0;
        m_Scroll.AutoSelect();
        if (m_CurSelectElfID == 0) ShowNobody();
    }

    private void Choose(uint id, uint kind)
    {
        OnStopClick();
        if ((id, kind) == (m_CurSelectID, m_CurSelectElfID)) return;
        m_CurSelectID = id;
        m_CurSelectElfID = kind;
        m_Scroll.ShowMarks();
        UpdateElfInfo();
    }
}
