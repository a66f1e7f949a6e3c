namespace com.game.module.Elf;

/// <summary>Every kind of elf; those that the player never had are veiled. Any other may be chosen to follow the player.</summary>
[InTemplate(ElfView.Template, "map/list")]
public sealed partial class ElfElfListView : ElfPanel<ElfElfListView>
{
    [Child] private Button rule, btn_get, btn_h;
    [Child] private SceneObject tog, skill;
    [Child("storelist/grid")] private RowList cards;
    [Child("power")] private Label lab_zhanli;
    [Child("arr")] private Label lab_arr;
    [Child("btn_h/label")] private Label figureCaption;

    private QualityTabs qualities = null!;
    private ElfCard card = null!;

    /// <summary>The kind that is shown at large; it stays when the list is narrowed.</summary>
    public SysElfVo? m_CurElfVo { get; private set; }

    public bool isJiHuo => m_CurElfVo != null && Mode.HasEarned(m_CurElfVo.id);

    private static List<SysElfVo> Kinds => BaseDataMgr.instance.GetDataListByType<SysElfVo>();
    private IEnumerable<ElfItem> Cells => Enumerable.Range(0, cards.Count).Select(GetElfItem);

    public void TopAfterOpenView()
    {
        qualities.Reset();
        ShowQuality();
    }

    public void UpdateListInfo() => cards.Show(Kinds.Where(kind => qualities.Quality == 0 || kind.qlty == qualities.Quality), (ElfRow row, SysElfVo kind) =>
    {
        row.Cell.SetSysElfVo(kind);
        row.Cell.Select = kind == m_CurElfVo;
        row.OnClick(() => Choose(kind));
    });

    public ElfItem GetElfItem(int index) => ((ElfRow)cards[index]).Cell;

    public void HideElfItem() => cards.Clear();

    public void UpdateElfInfo()
    {
        if (m_CurElfVo is not { } kind) return;
        var attributes = ElfMode.ClaceElfBaseProperty(kind);
        lab_zhanli.Text = Word("ElfStoreView_300", Mode.FightValueCC(attributes, kind));
        lab_arr.Text = attributes.Select(ElfMode.AttributeLine).FirstOrDefault("");
        ShowFigureButton("ElfElfListView_100", "ElfElfListView_200");
        ElfSkillBlock.ShowOwn(skill, ElfMode.SkillOf(kind));
        skill.Find("icon")!.SetActive(kind.qlty != ElfMode.R && ElfMode.SkillOf(kind) != null);
        card.Show(kind, (int)kind.initial);
    }

    public void UpdateEarn()
    {
        btn_h.SetActive(isJiHuo);
        if (Mode.m_Earn == null) return;
        foreach (var cell in Cells) cell.SetZheZhao(!Mode.HasEarned(cell.m_SysElfVo!.id));
    }

    protected override void Init()
    {
        card = new(gameObject!);
        qualities = new(tog, ShowQuality);
        rule.onClick = ShowRules;
        btn_get.onClick = _ => GoodsGuideToGetView.Instance.OpenTheView((uint)m_CurElfVo!.item_id);
        btn_h.onClick = _ => SwitchFigure(m_CurElfVo!.id);
    }

    protected override void AskServer() => Control.Send_110_14();

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, UpdateEarn, ElfMode.UPDATE_ELF_EARN_LIST, ElfMode.UPDATE_ELF_STORE_PART);
        WhileOpen.Listen(Mode, () => ShowFigureButton("ElfElfListView_300", "ElfElfListView_400"), ElfMode.UPDATE_ELF_EARN_FIGURE);
        m_CurElfVo = Kinds.FirstOrDefault();
        UpdateListInfo();
        UpdateElfInfo();
        UpdateEarn();
    }

    private void ShowQuality()
    {
        UpdateListInfo();
        UpdateEarn();
        cards.ScrollToStartIfNew();
    }

    private void Choose(SysElfVo kind)
    {
        m_CurElfVo = kind;
        foreach (var cell in Cells) cell.Select = cell.m_SysElfVo == kind;
        UpdateElfInfo();
    }

    private void ShowFigureButton(string following, string other)
    {
        btn_h.SetActive(isJiHuo);
        figureCaption.Text = Word(Mode.elfID == m_CurElfVo?.id ? following : other);
    }

    private static void SwitchFigure(uint kind)
    {
        if (Mode.elfID != kind) Mode.ID = 0;
        Control.Send_110_15(Mode.elfID == kind ? 0 : kind);
    }
}
