namespace com.game.module.Trump;

/// <summary>What treasures add to the player: by their track, by their training, and in power.</summary>
public sealed partial class TrumpAdvanceTipsView : BaseView<TrumpAdvanceTipsView>
{
    private const int TopStage = 10;

    [Child] private UIWidgetContainer mask;
    [Child("attr/lab_text3")] private Label m_text3;
    [Child("attr/lab_text33")] private Label m_txet33;

    public override string url => "UI/Tips/TrumpTips/TrumpAdvanceTipsView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;

    private static TrumpMode Mode => TrumpMode.Instance;

    /// <summary>It tells of no single skill.</summary>
    public void OpenView(uint skillid, bool isNormal) => OpenView();

    protected override void Init() => mask.onClick = _ => CloseView();

    protected override void HandleAfterOpenView()
    {
        Write("attr/lab_title1", "attr/lab_text1", "attr/lab_text12", "TrumpAdvanceTipsView_200", "TrumpAdvanceTipsView_300", OfTheTrack());
        Write("attr/lab_title2", "attr/lab_text2", "attr/lab_text22", "TrumpAdvanceTipsView_400", "TrumpAdvanceTipsView_500", OfTraining());
        var sumPoint = Mode.AllTrumps.Aggregate(0ul, static (sum, trump) => sum + trump.pTrump!.fightPoint);
        m_txet33.Text = Word("TrumpAdvanceTipsView_600") + sumPoint;
        m_text3.Text = Word("TrumpAdvanceTipsView_700") + Mode.Power + Word("TrumpAdvanceTipsView_800") + (sumPoint + Mode.Power);
    }

    /// <summary>Unlike the track's page it counts the star that has been reached.</summary>
    private static IEnumerable<KeyValuePair<uint, uint>> OfTheTrack()
    {
        var now = Mode.Now;
        if (Mode.StageAt(now.Stage) is not { } stage) yield break;
        var talent = TrackSum.TalentPairs((uint)stage.TalentPill[0]);
        var rate = TrackSum.GrowthRate((uint)stage.GrowthPill[0]);
        foreach (var pair in stage.Attributes(now.Stage == TopStage ? 1 : now.Star))
        {
            var ofPills = talent.Where(point => point[0] == pair[0]).Sum(point => TrackSum.Grown(rate, now.Grow, now.Talent, point[1]) + now.Talent * point[1]);
            var ofPieces = Mode.Worn.Sum(piece =>
                VoUtils.GetEquiptVo(piece)?.extra_attr is [[var attribute, _, var value, ..], ..] && attribute == pair[0] ? TrackPiece.Starred(value, piece) : 0);
            yield return new(pair[0], (uint)(pair[1] + ofPills + ofPieces));
        }
    }

    private static IEnumerable<KeyValuePair<uint, uint>> OfTraining() =>
        Mode.AllTrumps.SelectMany(TrumpWords.Trained).AggregateBy(static one => (uint)one.Attribute, 0u, static (sum, one) => sum + one.Value);

    /// <summary>The lines take turns between the two columns.</summary>
    private void Write(string title, string left, string right, string titleKey, string emptyKey, IEnumerable<KeyValuePair<uint, uint>> attributes)
    {
        var lines = attributes
            .Select(static one => $"{PlayerConst.getPropertyNameById((PropertyConst)one.Key, false)}：{VoUtils.GetAttrValue(one.Key, 0, one.Value)}\n").ToList();
        FindInChild<Label>(title)!.Text = Word(titleKey);
        FindInChild<Label>(left)!.Text = lines is [] ? Word(emptyKey) : string.Concat(lines.Where(static (_, i) => i % 2 == 0));
        FindInChild<Label>(right)!.Text = string.Concat(lines.Where(static (_, i) => i % 2 == 1));
    }
}
