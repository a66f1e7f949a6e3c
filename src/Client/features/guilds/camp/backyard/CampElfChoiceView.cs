namespace com.game.module.Camp;

/// <summary>The wide list of the yard's choice.</summary>
public sealed class ElfStoreScrollN() : ElfPages(new(Columns: 5, Rows: 3, Across: 85, Down: 85))
{
    public const int PAGE_SIZE = 15;

    protected override float SinglePageScale => 0.8f;

    public void AutoSelect()
    {
        if (m_PageItemDic.Count == 0) return;
        Pick(m_PageItemDic.Keys.First());
        Scroll(0);
    }

    protected override bool CanGrow(PElf member) => Mode.ElfUpLvlTips(member);
}

/// <summary>Which elves are to lodge in the yard.</summary>
public sealed partial class CampElfChoiceView : WindowView<CampElfChoiceView>
{
    private const int ElvesOfASkill = 4;

    private readonly ElfChoice m_SelectList = new(CampBackyardMode.MostLodgers);
    private readonly ElfStoreScrollN m_Scroll = new();

    [Child] private SceneObject store;
    [Child("store/tool/btn_cancel")] private Button btn_cancel;
    [Child("store/tool/btn_ok")] private Button btn_ok;
    [Child("store/tog")] private SceneObject tog;
    [Child("store/storelist")] private SceneObject storelist;
    [Child("store/none")] private SceneObject none;
    [Child("store/count")] private Label count;

    private QualityTabs filter = null!;
    private ElfCard card = null!;
    private uint m_CurElfID;

    public override string url => "UI/CampBackyard/CampElfChoiceView.assetbundle";
    public override int panelID => UIGuideConst.UI_GUILD_ELF;

    private static ElfMode Elves => ElfMode.Instance;

    /// <summary>For scripts: a skill of the team, with the elves that it takes.</summary>
    public static void SetSkillItem(SceneObject row, SysElfSkillVo skill)
    {
        row.Get<Label>("lab_name")!.Text = BaseDataMgr.instance.GetSysSkillBaseVo(skill.unikey)?.name ?? "";
        for (var i = 0; i < ElvesOfASkill; i++)
        {
            var cell = row.Find($"item{i}")!;
            cell.SetActive(i < skill.elf_team.Length);
            if (i < skill.elf_team.Length) new ElfItem(cell).SetSysElfVo((uint)skill.elf_team[i]);
        }
    }

    public override void OpenView()
    {
        m_SelectList.Become(CampBackyardMode.Instance.elfCampHouseListMsg.Select(static lodger => lodger.key));
        base.OpenView();
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Elves, CloseView, ElfMode.UPDATE_ELF_ACTICE);

    public override void CloseView()
    {
        base.CloseView();
        if (CampBackyardView.Existing is { IsOpened: true, gameObject: not null } yard) yard.ShowLodgers(true);
        if (ElfView.Existing is { IsOpened: true } elves) elves.gameObject?.SetActive(true);
    }

    protected override void Init()
    {
        btn_cancel.onClick = _ => CloseView();
        btn_ok.onClick = _ =>
        {
            CampBackyardControl.Instance.RequestElfCampHouseSelectMsg(m_SelectList);
            CloseView();
        };
        filter = new(tog, ListElves);
        card = new(store);
        m_Scroll.gameobject = storelist;
        m_Scroll.OnClickElf = OnItemClick;
    }

    protected override void HandleAfterOpenView()
    {
        ListElves();
        ShowCount();
        ShowDetails(Elves.GetElfGroupByPos(ElfMode.Leader) ?? m_Scroll.m_InfoList.FirstOrDefault());
    }

    private void ListElves()
    {
        m_Scroll.SetSelect(m_SelectList);
        m_Scroll.Show([.. Elves.OfQuality(filter.Quality).OrderByDescending(static elf => elf.pos == ElfMode.Leader)
            .ThenByDescending(static elf => CampBackyardMode.Instance.IsElfCampHouseListById(elf.id)).ThenByDescending(ElfMode.QualityOf)]);
        none.SetActive(m_Scroll.i_Count == 0);
    }

    private void OnItemClick(ElfItem item)
    {
        ShowDetails(item.m_ElfVo);
        m_SelectList.Switch(item);
        ShowCount();
    }

    private void ShowCount() => count.Text = Word("Backyard.Chosen", m_SelectList.Count, CampBackyardMode.MostLodgers);

    private void ShowDetails(PElf? elf)
    {
        if (elf == null || elf.id == m_CurElfID || ElfMode.KindOf(elf.elfId) is not { } kind) return;
        m_CurElfID = elf.id;
        card.Show(kind, elf.star);
    }
}
