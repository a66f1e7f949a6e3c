namespace com.game.module.Elf;

/// <summary>Gives up spare elves for food, the plainest first. Its pages lie side by side.</summary>
public sealed partial class ElfDestroyView : ElfPanel<ElfDestroyView>
{
    public const int SELECT_MAX = 10, PageItemMax = 21, PageHMax = 7;

    [Child("bottom/btn_destory")] private Button btn_destory;
    [Child("bottom/btn_aotuChoice")] private Button btn_aotuChoice;
    [Child("bottom/count/txt")] private Label lab_count;
    [Child("store/none")] private SceneObject m_none;
    [Child("store/storelist")] private SceneObject storelist;
    [Child("store/storelist/PageView")] private CenterOnChild strip;
    [Child("store/pages")] private PageIndex dots;

    /// <summary>The elf that is being fed, which is not offered.</summary>
    private uint m_CurSelectID;

    public ElfPages m_Scroll { get; } = new Strip();
    public ElfChoice m_SelectList { get; } = new(SELECT_MAX);

    public override string url => "UI/Elf/ElfDestroyView.assetbundle";
    public override ViewLayer layerType => ViewLayer.HighLayer;
    public override bool isDestroy => true;

    public void OpenView(uint id)
    {
        m_CurSelectID = id;
        OpenView();
    }

    public void UpdateInfo()
    {
        m_Scroll.SetSelect(m_SelectList);
        m_Scroll.Show([.. Mode.Spare(0).Where(elf => elf.id != m_CurSelectID)
            .OrderBy(static elf => (ElfMode.QualityOf(elf), elf.star, elf.lvl))], toStart: false);
        m_none.SetActive(m_Scroll.i_Count == 0);
        ShowDots();
    }

    public void UpdateElfInfo() => lab_count.Text = Word("ElfDestroyView_100", m_SelectList.Count, SELECT_MAX);

    public void OnItemClick(ElfItem cell)
    {
        m_SelectList.Switch(cell);
        UpdateElfInfo();
    }

    public void OnCenterFinish()
    {
        if (!int.TryParse(strip.CenteredObject?.Name, out var page)) return;
        Log.Info($"elves to destroy: page {page} of {m_Scroll.i_PageCount}");
        m_Scroll.SetCurPage(page, true);
        ShowDots();
    }

    protected override void Init()
    {
        m_Scroll.gameobject = storelist;
        m_Scroll.OnClickElf = OnItemClick;
        strip.OnFinished.Add(OnCenterFinish);
        btn_aotuChoice.onClick = _ => ChooseUngrown();
        btn_destory.onClick = _ =>
        {
            if (m_SelectList is not []) Control.Send_110_12(m_SelectList);
        };
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, CloseView, ElfMode.UPDATE_ELF_DESTROY);
        UpdateInfo();
        UpdateElfInfo();
    }

    private void ShowDots() => dots.InitPage(m_Scroll.i_CurPage + 1, m_Scroll.i_PageCount);

    private void ChooseUngrown()
    {
        foreach (var cell in m_Scroll.Cells.Where(static cell => cell is { Select: false, m_ElfVo: { star: 1, lvl: 1 } })) m_SelectList.Switch(cell);
        UpdateElfInfo();
    }

    private sealed class Strip() : ElfPages(new(PageHMax, PageItemMax / PageHMax, Across: 88, Down: 100))
    {
        protected override bool CanGrow(PElf member) => false;
    }
}
