namespace com.game.module.ClimbTower;

/// <summary>A page of the tower's window about one floor, and who lives there.</summary>
[InTemplate(ClimbTowerView.Template, "Info")]
public sealed partial class ClimbTowerInfoView : BaseView<ClimbTowerInfoView>
{
    private const int BossQuality = 3;

    [Child("btn_close")] private Button btnClose;
    [Child("btn_fight")] private Button btnOpenFight;
    [Child] private Label fb_name;
    [Child("desc")] private Label labDesc;
    [Child("fb_lvl")] private Label labLvl;
    [Child("monsters/{0}", 4)] private MonsterContainer[] monsterContainerList;

    private ClimbTowerItem? item;

    public override ViewLayer layerType => ViewLayer.TopLayer;

    public void ShowItem(ClimbTowerItem item)
    {
        OpenView();
        this.item = item;
        if (ClimbTowerMode.MapOf(item.ThroughVo) is not { } map) return;
        fb_name.Text = map.name;
        labLvl.Text = Word("ClimbTowerInfoView_100") + map.lvl;
        labDesc.Text = map.desc;
        var tables = BaseDataMgr.instance;
        var monsters = tables.GetMapMonList(map.unikey, true).Select(id => tables.getSysMonsterVo(id)).OfType<SysMonsterVo>()
            .Where(static monster => !MonsterConst.IsFilteredMonster(monster)).OrderByDescending(static monster => monster.quality == BossQuality).ToList();
        foreach (var (i, slot) in monsterContainerList.Index())
        {
            slot.SetActive(i < monsters.Count);
            if (i < monsters.Count) slot.setMonster(monsters[i].unikey, ViewLayer.TopUILabyer, bigDiemension: false, showTips: true);
        }
    }

    public void OpenFight(SceneObject? obj)
    {
        if (item is { IsFightMap: true, ThroughVo: { } floor })
            TrumpListView.Instance.OpenToSelectPet(TRUMP_GROUP_TYPE.Temp, () => ClimbTowerControl.Instance.StartFight(floor));
    }

    protected override void Init()
    {
        btnClose.onClick = _ => CloseView();
        btnOpenFight.onClick = OpenFight;
    }
}
