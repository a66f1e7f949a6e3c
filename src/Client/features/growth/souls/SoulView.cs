namespace com.game.module.Souls;

/// <summary>The workshop's page of souls: a worn piece with its eight holes, and the next level of the soul that is chosen.</summary>
[InTemplate(AlchemyView.Template, "Soul")]
public sealed partial class SoulView : PlaceTab<SoulView>
{
    [Child("left/lab_fight")] private Label lab_fight;
    [Child("left/equip/icon")] private ItemContainer m_EquipContainer;
    [Child("left/souls/hole{0}", SoulMode.SoulRoleCapacity)] private SceneObject[] holes;

    /// <summary>For a bag that a script may bring: the souls of a page, and the pages.</summary>
    public static int i_bagPageSize = 12, i_PageSize = (SoulMode.i_bagSize + 11) / 12;

    private SoulGameObject[] m_EquipSoulObjList = [];

    public override ViewType viewType => ViewType.CityView;
    public override int panelID => SoulMode.Feature;

    public PEquipPos? m_curEquipPos { get; private set; }

    private static SoulMode Mode => SoulMode.Instance;

    private List<PSoul> Shown => m_curEquipPos == null ? [] : Mode.SoulsIn(m_curEquipPos.pos);

    public void SelectEquip(PEquipPos? equipPos)
    {
        m_curEquipPos = equipPos;
        m_EquipContainer.setEquipPos(equipPos);
        ShowPiece();
        var first = m_EquipSoulObjList[^1].m_SoulItem.IsCanUp() ? m_EquipSoulObjList.First(static hole => hole.m_SoulItem.IsCanUp()) : m_EquipSoulObjList[0];
        UpdateLeftInfo(first.m_SoulItem.data);
    }

    public void UpdateSoulInfo(byte repos)
    {
        if (repos == m_curEquipPos?.pos) ShowHoles();
        UpdateFight();
    }

    public void UpdateFight() => lab_fight.Text = Word("SoulView_1200") + (m_curEquipPos == null ? 0 : Mode.GetFightPoint(m_curEquipPos.pos));

    protected override void Init()
    {
        InitPane();
        m_EquipSoulObjList = Array.ConvertAll(holes, static hole => new SoulGameObject(hole));
    }

    protected override void AskServer() => SoulControl.Instance.request1((byte)SoulRepos.all);

    protected override void HandleAfterOpenView() => SelectEquip(RoleMode.Instance.GetEquipPos(GoodsConst.POS_WEAPON));

    /// <summary>The pane stays with its hole, or follows its soul into another.</summary>
    protected override void Fill()
    {
        ShowPiece();
        UpdateLeftInfo(Shown.Find(soul => soul.pos == ClickSoulData?.pos) ?? Shown.Find(soul => soul.id == ClickSoulData?.id));
    }

    protected override void OnChosen(PEquipPos? place, PGoods? worn)
    {
        if (place != m_curEquipPos) SelectEquip(place);
    }

    private static uint? OpensAt(byte place, int hole) =>
        BaseDataMgr.instance.GetDataListByType<SysSoulEquipVo>().Find(row => row.equip == place)?.soul.ElementAtOrDefault(hole)?[1];

    /// <summary>The weapon's holes say for all places which are open.</summary>
    private void OpenHoles()
    {
        var lastOpen = Enumerable.Range(0, holes.Length).LastOrDefault(static hole => Me.Level >= OpensAt(GoodsConst.POS_WEAPON, hole), -1);
        foreach (var (index, hole) in m_EquipSoulObjList.Index())
        {
            var repos = index > lastOpen ? SoulRepos.locked : SoulRepos.role;
            if (hole.m_SoulItem.repos == repos) continue;
            hole.Init(repos);
            if (index > lastOpen) continue;
            hole.m_SoulItem.SetPos(index + 1);
            hole.m_SoulItem.typeNum = SoulMode.SoulInEquipLeft;
        }
    }

    private void ShowPiece()
    {
        m_EquipContainer.Show(m_curEquipPos == null ? null : RoleMode.Instance.getEquipByPos(m_curEquipPos.pos));
        ShowHoles();
        UpdateFight();
    }

    private void ShowHoles()
    {
        OpenHoles();
        foreach (var (index, hole) in m_EquipSoulObjList.Index())
        {
            hole.SetSoul(Shown.Find(soul => soul.pos == index + 1));
            if (hole.m_SoulItem.data == null && OpensAt(m_curEquipPos?.pos ?? GoodsConst.POS_WEAPON, index) is { } level)
                hole.m_SoulItem.SetLvlTxt(VoUtils.GetLevelString(level, false).First + Word("SoulView_1300"));
        }
        Mode.m_EquipSoulList = m_EquipSoulObjList;
    }
}
