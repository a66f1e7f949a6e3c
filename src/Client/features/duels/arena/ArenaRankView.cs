namespace com.game.module.Arena;

/// <summary>The top of the ladder, with what each place is paid every day.</summary>
[InTemplate(ArenaView.Template, "ArenaRankView")]
public sealed partial class ArenaRankView : BaseView<ArenaRankView>
{
    [Child] private UIWidgetContainer background;
    [Child("list/grid")] private RowList rankItems;
    [Child("me/num")] private Label myRank;
    [Child("me/name")] private Label myName;
    [Child("me/level")] private Label myLevel;
    [Child("me/fight")] private Label myFight;
    [Child("me/award")] private Label myAward;

    public override ViewLayer layerType => ViewLayer.NoneLayer;

    private static ArenaMode Mode => ArenaMode.Instance;

    protected override void Init() => background.onClick = _ => CloseView();

    protected override void HandleAfterOpenView() => gameObject!.SetLayer(Layers.Viewport);

    protected override void AskServer() => Mode.ApplyRankInfo();

    protected override void Fill()
    {
        myRank.Text = $"{Mode.myRank}";
        myName.Text = Label.Verbatim(MeVo.instance.Name);
        myLevel.Text = RoleRebornMode.GetRebornAndLv();
        myFight.Text = $"{MeVo.instance.FightPoint}";
        myAward.Text = $"{Mode.myArenaVo.awardArenaCoin}";
        rankItems.Show(Mode.rankList, static (row, hero) =>
        {
            var place = row.Index + 1;
            row.Place(place);
            row.Icon("bg", place % 2 == 1 ? "liebiaodi1" : "liebiaodi2");
            row.Text("name", Label.Verbatim(hero.name));
            row.Text("level", RoleRebornMode.GetRebornAndLv(hero.level));
            row.Text("fight", hero.fightNum);
            row.Text("award", ArenaMode.RewardOf((uint)place)?.arena_reward);
        });
    }
}
