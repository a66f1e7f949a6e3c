namespace com.game.module.ElfAdventure;

public delegate void ElfAGoCallBack(List<uint> elves);

/// <summary>Chooses up to three elves for a task or a robbery. They may go when their power together is enough.</summary>
public sealed partial class ElfAGoView : WindowView<ElfAGoView>
{
    [Child] private Button btn_go;
    [Child("need")] private Label labNeed;
    [Child("fight")] private Label labFight;
    [Child] private SceneObject none, tips, storelist;
    [Child("elfs/{0}", ElfAdventureMode.ElvesInAParty)] private SceneObject[] slotNodes;

    private int needFight;
    private ElfAGoCallBack? callback;
    private SysAdventureElfVo? vo;
    private ElfItem[] selectItems = [];

    public ElfAGoScroll m_Scroll { get; } = new();
    public ElfChoice m_SelectList { get; } = new(ElfAdventureMode.ElvesInAParty);

    /// <summary>Only one may go.</summary>
    public bool IsFirstElf { get; set; }

    public override string url => "UI/ElfAdventure/ElfAGoView.assetbundle";

    /// <param name="vo">The task; none for a robbery.</param>
    public void OpenView(int needFight, ElfAGoCallBack? callback, SysAdventureElfVo? vo)
    {
        this.needFight = needFight;
        this.callback = callback;
        this.vo = vo;
        OpenView();
    }

    public void UpdateInfo()
    {
        m_Scroll.SetSelect(m_SelectList);
        m_Scroll.Show([.. ElfMode.Instance.m_ElfStoreList.Where(MayGo).OrderByDescending(static elf => (ElfMode.QualityOf(elf), elf.lvl, elf.elfId))]);
        none.SetActive(m_Scroll.i_Count == 0);
        tips.SetActive(vo == null);
    }

    public void OnItemClick(ElfItem cell)
    {
        if (IsFirstElf) m_SelectList.SwitchAlone(cell, m_Scroll);
        else m_SelectList.Switch(cell);
        UpdateSelectElfs();
    }

    public void UpdateSelectElfs()
    {
        var party = m_SelectList.ConvertAll(ElfMode.Instance.GetElfByID);
        foreach (var (i, slot) in selectItems.Index())
        {
            slot.gameobject.SetActive(i < party.Count);
            slot.SetPElfVo(party.ElementAtOrDefault(i));
        }
        var power = party.OfType<PElf>().Sum(ElfMode.PowerOf);
        btn_go.isEnabled = power >= needFight;
        labFight.Text = Word("ElfAGoView_300") + power;
        labNeed.Text = Word(btn_go.isEnabled ? "ElfAGoView_500" : "ElfAGoView_400") + needFight;
    }

    public void OnGo(SceneObject button)
    {
        callback?.Invoke(m_SelectList);
        if (callback != null && vo == null) ElfAdventureMode.Instance.usedElfId.AddRange(m_SelectList);
        CloseView();
    }

    protected override void Init()
    {
        btn_go.onClick = OnGo;
        btn_go.isEnabled = false;
        labNeed.Text = Word("ElfAGoView_100") + needFight;
        labFight.Text = Word("ElfAGoView_200");
        m_Scroll.gameobject = storelist;
        m_Scroll.OnClickElf = OnItemClick;
        selectItems = ElfItem.On(slotNodes);
        foreach (var slot in slotNodes) slot.SetActive(false);
    }

    protected override void HandleAfterOpenView() => UpdateInfo();

    private bool MayGo(PElf elf) => elf.isAdventure == 0
        && (vo == null ? !ElfAdventureMode.Instance.usedElfId.Contains(elf.id) : vo.type == 0 || ElfMode.KindOf(elf.elfId)?.type == vo.type);
}

public sealed class ElfAGoScroll() : ElfPages(new(Columns: 6, Rows: 3, Across: 75, Down: 75))
{
    protected override bool CanGrow(PElf member) => Mode.ElfUpLvlTips(member) || Mode.ElfUpStarTips(member);
}
