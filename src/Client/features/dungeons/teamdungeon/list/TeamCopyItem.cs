namespace com.game.module.TeamDungeon;

/// <summary>The card of one dungeon: who lives there, what they leave, and the entries left or why it is closed.</summary>
[InTemplate(CopyMainView.Template, "TeamCopyView/scrollView/grid/item")]
public sealed partial class TeamCopyItem : ListRow
{
    [Child("firstkill")] private Button btnFirstKill;
    [Child("mapname")] private Label labMapName;
    [Child("condition")] private Label labCondition;
    [Child("fight")] private Label labFight;
    [Child("time")] private Label labTime;
    [Child] private Sprite scene;
    [Child("item{0}", 3, From = 1)] private ItemContainer[] rewards;
    [Child("monster{0}", 3, From = 1)] private MonsterContainer[] monsters;
    [Child("selected")] private SceneObject sprSelect;

    private string tip = "";

    public SysTeamDungeonVo TeamCopyVo { get; private set; } = new();
    public SysMapVo Map { get; private set; } = new();
    public bool IsOpen { get; private set; }
    public int NeedFight => Map.fight_capacity;

    public void Selected(bool value) => sprSelect.SetActive(value);

    public void Set(PTeamDungeon info)
    {
        Map = BaseDataMgr.instance.GetMapVo(info.id) ?? new();
        TeamCopyVo = BaseDataMgr.instance.GetDataById<SysTeamDungeonVo>(info.id) ?? new();
        IsOpen = TeamCopyMode.Instance.IsOpen(info.id, out tip);
        labMapName.Text = Map.name;
        scene.SpriteName = $"team_{info.id}";
        labCondition.Text = tip;
        labFight.Text = Word("TeamCopyItem_100") + NeedFight;
        labTime.Text = $"{Word("TeamCopyItem_200")}{Math.Max(0, info.totalTimes - info.useTimes)}/{info.totalTimes}";
        labCondition.Object.SetActive(!IsOpen);
        labTime.Object.SetActive(IsOpen);
        ShowRewards(StringUtils.GetArrayStringToInt(Rewards.ForJob(TeamCopyVo.reward_show.Split("],["))));
        ShowMonsters(StringUtils.GetArrayStringToInt(TeamCopyVo.mon));
        ShowSpriteGray(!IsOpen);
    }

    protected override void Init()
    {
        btnFirstKill.onClick = _ => TeamCopyMode.Instance.FirstKillerInfo(TeamCopyVo.unikey);
        OnClick(() =>
        {
            if (IsOpen) TeamCopyView.Instance.ClickSelectItem(this);
            else MessageManager.ShowError(tip);
        });
        foreach (var monster in monsters) monster.Init().Get<BoxCollider>()!.Enabled = false; // a click on them chooses the card
    }

    private void ShowRewards(int[] goods)
    {
        foreach (var (i, slot) in rewards.Index())
        {
            if (i < goods.Length) slot.Show((uint)goods[i]);
            else slot.Clear();
        }
    }

    private void ShowMonsters(int[] kinds)
    {
        foreach (var (i, slot) in monsters.Index())
        {
            slot.SetActive(i < kinds.Length);
            if (i < kinds.Length) slot.setMonster((uint)kinds[i], ViewLayer.TopUILabyer, bigDiemension: true, showTips: true);
        }
    }

    private void ShowSpriteGray(bool value)
    {
        scene.Grey = value;
        foreach (var slot in rewards) slot.IsGray = value;
        foreach (var slot in monsters) slot.SpriteIcon.Grey = value;
    }
}
