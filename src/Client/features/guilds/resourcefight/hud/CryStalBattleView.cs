namespace com.game.module.ResourceFight;

/// <summary>In the crystal cavern: how it goes there, or what has been earned today.</summary>
[InBattle(BattleNode.Crystal), InTemplate(BattleView.Template, "BattleView/crystal")]
public sealed partial class CryStalBattleView : FadingCard<CryStalBattleView>
{
    private static readonly uint[] Earnings = [900003, 900000, 900002, 900004];

    [Child("container/container")] private SceneObject mainContainer;
    [Child("container/earnings")] private SceneObject earnings;
    [Child("container/earnings/count")] private Label crystalCount;
    [Child("container/earnings/show{0}", 4, From = 1)] private Label[] amounts;
    [Child("container/function/ckb_1")] private Toggle ckb_1;
    [Child("container/function/ckb_2")] private Toggle ckb_2;

    private TabHost tabs = null!;

    protected override bool IsItsMap => MapParser.Instance.IsCrystal;

    public override void RegisterUpdateHandler() =>
        WhileOpen.Listen<ResourceRobCrystalCountMsg_80_6>(ResourceFightMode.Instance, ResourceFightMode.UPDATE_CRYSTAL, HearCount);

    protected override void Init()
    {
        base.Init();
        tabs = new(WhileOpen, null, new(ckb_1, TabPage.Of(mainContainer)), new(ckb_2, TabPage.Of(earnings)));
        foreach (var (label, goods) in amounts.Zip(Earnings))
        {
            label.Object.Get<Sprite>("Sprite")!.SetItemIcon(goods);
            label.Object.Name = $"{goods}";
        }
        ShowEarnings([]);
    }

    protected override void HandleAfterOpenView() => tabs.Show(ckb_2);

    private void HearCount(ResourceRobCrystalCountMsg_80_6 today)
    {
        crystalCount.Text = Word("WildBossBattleView_800", today.count, BaseDataMgr.instance.GetDataById<SysDailyActivityVo>(UIGuideConst.UI_CRYSTAL)?.limit);
        ShowEarnings(today.reward);
    }

    private void ShowEarnings(List<PKeyValue> reward)
    {
        foreach (var (label, goods) in amounts.Zip(Earnings)) label.Text = $"x{reward.FindLast(earned => earned.key == goods)?.val ?? 0}";
    }
}
