namespace com.game.module.Trump;

/// <summary>What some treasures, owned or rented, have together, and their talents.</summary>
public sealed partial class TrumpTotalAttrTips : BaseView<TrumpTotalAttrTips>
{
    [Child("content/lingbaoshuxing/txtAttr1")] private Label lbTxtAttr1;
    [Child("content/lingbaoshuxing/txtAttr2")] private Label lbTxtAttr2;
    [Child("content/lingbaotianfu/txtAttr1")] private Label lbTxtTianfu;
    [Child("content/fabaotianfu/txtAttr1")] private Label fbTxtSill;

    private List<uint> ids = [];

    public override string url => "UI/Trump/TrumpTotalAttrTips.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;

    public void ShowView(List<uint> ids)
    {
        this.ids = ids;
        OpenView();
    }

    protected override void HandleAfterOpenView()
    {
        var treasures = ids.Select(static id => TrumpChoiceMode.Instance.getTrumpVoById(id, TRUMP_GROUP_TYPE.NORMAL)).OfType<TrumpVo>().ToList();
        var lines = treasures.SelectMany(static trump => trump.Attributes()).AggregateBy(static one => one.Key, 0ul, static (sum, one) => sum + one.Value)
            .Where(static sum => sum.Value != 0).Select(static sum => TrumpWords.Line(sum.Key, $" {sum.Value}")).ToList();
        var left = (lines.Count + 1) / 2;
        var leading = treasures.FindLast(static trump => trump.Attributes().Count > 0)?.Talent();
        lbTxtAttr1.Text = "\n" + OrNone(string.Concat(lines.Take(left)));
        lbTxtAttr2.Text = "\n" + string.Concat(lines.Skip(left));
        lbTxtTianfu.Text = OrNone(Told(leading));
        fbTxtSill.Text = OrNone(string.Concat(treasures.Select(TrumpWords.Talent).Where(talent => talent != leading).Select(Told)));
    }

    private static string OrNone(string lines) => lines == "" ? Word("Trump.NoneSoFar") : lines;

    private static string Told(SysSkillBaseVo? talent) => talent == null ? "" : $"[09C600]【{talent.name}】[-]{talent.desc}\n";
}
