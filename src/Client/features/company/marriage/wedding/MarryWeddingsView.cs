using static com.game.module.marry.MarryWords;

namespace com.game.module.marry;

/// <summary>The matchmaker's book, and the wedding that is next or on.</summary>
[Guide(UIGuideConst.UI_GUIDE_MARRY_SHOW_WEDDING)]
public sealed partial class MarryWeddingsView : WindowView<MarryWeddingsView>
{
    [Child("list0/grid")] private RowList log;
    [Child("list1/none")] private SceneObject noWedding;
    [Child("list1/0")] private SceneObject current;
    [Child("list1/0/heads/left/background")] private HeadSpriteIcon headSpriteL;
    [Child("list1/0/heads/right/background")] private HeadSpriteIcon headSpriteR;
    [Child("list1/0/label")] private Label label;
    [Child("list1/0/btn_ok")] private Button btn_ok;

    public override string url => "UI/Marry/MarryWeddings.assetbundle";
    public override int panelID => UIGuideConst.UI_GUIDE_MARRY_SHOW_WEDDING;

    protected override void Init()
    {
        btn_ok.onClick = static _ => MarryPrayView.Instance.OpenView();
        log.Clear();
        current.SetActive(false);
    }

    protected override void AskServer() => MarryControl.Instance.ShowLogAndCurrentWeddings();

    private static void ShowLine(ListRow row, PMarryLog line)
    {
        var key = line.type switch { 1 or 5 => "MarryWeddingsView_100", 2 => "MarryWeddingsView_200", 3 => "MarryWeddingsView_300", _ => null };
        row.Text("label", $"[09C600]{TimeUtil.GetTimeHhmm(line.time)}[-]    {(key == null ? "" : Word(key, Name(line.nameA), Name(line.nameB)))}");
        row.Stripe();
    }

    protected override void Fill()
    {
        if (MarryMode.Instance.MarryShowLogAndCurrentWeddingsMsg is not { } book) return;
        log.Show(book.logList, ShowLine);
        noWedding.SetActive(book.currentList is []);
        current.SetActive(book.currentList is not []);
        if (book.currentList is not [var wedding, ..]) return;
        headSpriteL.SetInfo(wedding.ridA, wedding.jobA, wedding.customIconA);
        headSpriteR.SetInfo(wedding.ridB, wedding.jobB, wedding.customIconB);
        label.Text = Word("MarryWeddingsView_400", Name(wedding.nameA), Name(wedding.nameB), Hour((ushort)wedding.time));
        btn_ok.isEnabled = wedding.isGoing;
        btn_ok.label!.Text = Word(wedding.isGoing ? "MarryWeddingsView_500" : "MarryWeddingsView_600");
        btn_ok.Object.SetActive(MeVo.instance.Id != wedding.ridA && MeVo.instance.Id != wedding.ridB);
    }
}
