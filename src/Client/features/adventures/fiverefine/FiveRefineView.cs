namespace com.game.module.FiveRefine;

/// <summary>The five trials. The first opens the next two, those together the fourth, and that the last.</summary>
[InTemplate(CopyMainView.Template, "FiveRefineView")]
public sealed partial class FiveRefineView : BaseView<FiveRefineView>
{
    /// <summary>For each place, the trials that have to be passed before it.</summary>
    private static readonly int[][] Before = [[], [0], [0], [1, 2], [3]];

    [Child("main/Items/Grid")] private RowList refineList;
    [Child("head/info/jingli")] private Label labEnergy;
    [Child("head/rule")] private Button rule;

    public override int panelID => UIGuideConst.UI_GUIDE_WUXINGSHILIAN;

    private static FiveRefineMode Mode => FiveRefineMode.Instance;

    protected override void Init() => rule.onClick = _ => RulesView.instance.ShowWindow(panelID);

    protected override void AskServer() => Mode.RequestRefineInfo();

    protected override void Fill()
    {
        UpdateEnergy();
        UpdateRefineList();
    }

    public void UpdateEnergy() =>
        labEnergy.Text = ColorConst.Color4Text(Word("FiveRefineView_200")) + ColorConst.Color1Text($"{Mode.CurEnergy}/{FiveRefineMode.MaxEnergy}");

    public void UpdateRefineList() => refineList.Show(Enumerable.Range(0, Before.Length), static (FiveRefineItem item, int place) =>
    {
        item.InitReward(BaseDataMgr.instance.Find<SysStoneHouseVo>((uint)place + 1));
        item.SetInfo(RecordAt(place), [.. Before[place].Select(RecordAt).OfType<PTrialInfo>()]);
        item.InitMonstHead(FiveRefineMode.RefineMonsterIds[TrialAt(place)]);
    });

    /// <summary>Who fights with steel meets the second and the third the other way round.</summary>
    private static int TrialAt(int place) => place is 1 or 2 && MeVo.instance.AttType == AttType.phy ? 3 - place : place;

    private static PTrialInfo? RecordAt(int place) => Mode.GetRefineInfo(FiveRefineMode.RefineMapIds[TrialAt(place)]);
}
