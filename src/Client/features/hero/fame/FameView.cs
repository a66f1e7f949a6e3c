namespace com.game.module.Fame;

/// <summary>The rank that the player has, the next one, and the ladder as far as it can be seen from here.</summary>
public sealed partial class FameView : BaseView<FameView>
{
    private const int RanksAhead = 7, LinesOfARank = 5;

    [Child("top/btn_up")] private Button btn_up;
    [Child("top/now")] private Sprite current;
    [Child("top/none")] private SceneObject noRank;
    [Child("top/next")] private Sprite next;
    [Child("top/summit")] private SceneObject noNextRank;
    [Child("top/arrow")] private SceneObject arrow;
    [Child("top/progress")] private ProgressBar progress;
    [Child("top/progress/label")] private Label points;
    [Child("ladder")] private UIArrowScrollMove arrows;
    [Child("ladder/scroll")] private SceneObject scroll;
    [Child("ladder/scroll/grid")] private ItemAsynCreater ranks;
    [Child("ladder/item")] private SceneObject pattern;

    public override string url => "UI/Role/FameView.assetbundle";
    public override ViewLayer layerType => ViewLayer.MiddleLayer;
    public override int panelID => UIGuideConst.UI_FAME;

    private static FameModel Model => FameModel.Instance;
    private static int Rank => MeVo.instance.FameTitleId;

    protected override void Init()
    {
        btn_up.onClick = _ => Model.request84_2LvlUp();
        ranks.itemTemplete = pattern;
        foreach (var rank in BaseDataMgr.instance.GetDataListByType<SysfameVo>()) setItemData(ranks.Add(null), rank);
        arrows.Init(scroll, ranks);
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Model, MoveToRank, FameModel.UPDATE_lvl);
        MoveToRank();
    }

    protected override void Fill()
    {
        updateFameData();
        updateFameLvlInfo();
    }

    private void updateFameData()
    {
        var needed = Model.NextRank?.fame;
        btn_up.isEnabled = Model.MyPoint >= needed;
        (progress.Value, points.Text) = needed is { } goal ? ((float)Model.MyPoint / goal, $"{Model.MyPoint}/{goal}") : (1, Word("FameView_100"));
    }

    private void updateFameLvlInfo()
    {
        foreach (var (index, item) in ranks.itemList.Index())
        {
            item.SetActive(index < Rank + RanksAhead);
            foreach (var widget in item.GetAllBelow<Widget>(includeInactive: true)) widget.Grey = index >= Rank;
        }
        ranks.Reposition();
        FameBadge.Show(current, FameModel.Rank(Rank));
        noRank.SetActive(Rank == 0);
        FameBadge.Show(next, Model.NextRank);
        noNextRank.SetActive(Model.NextRank == null);
        arrow.SetActive(Model.NextRank != null);
        btn_up.SetActive(Model.NextRank != null);
    }

    private void MoveToRank() => arrows.AutoMoveAppointedPosion(Rank);

    private static void setItemData(SceneObject item, SysfameVo rank)
    {
        item.Name = $"{rank.lvl}";
        FameBadge.Show(item.Get<Sprite>("txt")!, rank);
        item.Get<Label>("name")!.Text = rank.title_name;
        for (var i = 0; i < LinesOfARank; i++)
        {
            var line = item.Find($"descGrid/{i}")!;
            line.SetActive(i < rank.att.Length);
            if (rank.att.ElementAtOrDefault(i) is not [var attribute, var value, ..]) continue;
            line.Get<Label>("desc1")!.Text = PlayerConst.getPropertyNameById((PropertyConst)attribute, false) + "：";
            line.Get<Label>("desc2")!.Text = $"{value}";
        }
    }
}
