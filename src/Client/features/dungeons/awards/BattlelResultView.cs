/*
 * Shows the outcome of a fight from a BattleResultViewVO that the caller fills: up to three
 * labelled values, a text, the outcome and the rewards. OpenViewByVO stores it with a callback and
 * opens the window, and HandleAfterOpenView draws it. The way-back piece, by its button or when
 * its countdown ends, leads to OnCloseBtnClick, which runs the callback and closes.
 */
namespace com.game.module.Copy;

/// <summary>What <see cref="BattlelResultView"/> shows.</summary>
/// <param name="result">1 won, 2 lost, 3 drawn.</param>
public sealed class BattleResultViewVO(int result, string desc)
{
    public readonly List<(string Label, string Value)> valList = [];
    public string desc = desc;
    public int result = result;
    public List<PKeyValue>? reward;
    public bool isShowResult = true;

    /// <summary>
    /// More than three pairs can be added, but the window draws only the first three.
    /// </summary>
    public void addVal(string label, string val) => valList.Add((label, val));
}

/// <summary>The result of any fight, for scripts that bring one of their own.</summary>
public sealed partial class BattlelResultView : WindowView<BattlelResultView>
{
    private const int Lines = 3;
    private static readonly Color Yellow = new(1, 0.92f, 0.016f), Orange = new(243 / 255f, 152 / 255f, 0);

    [Child] private Label title, desc;
    [Child] private RewardStrip grid;
    [Child("AutoGoCity")] private SceneObject autoGoCity;

    /// <summary>
    /// Result 0 matches no outcome, so this placeholder would leave the title unchanged.
    /// </summary>
    private BattleResultViewVO resultVO = new(0, "");
    private Action? closeCallBack;

    public override string url => "UI/GuildBattle/BattlelResultView.assetbundle";
    public override ViewType viewType => ViewType.BattleView;

    public void OpenViewByVO(BattleResultViewVO vo, Action? closeCallBack)
    {
        resultVO = vo;
        this.closeCallBack = closeCallBack;
        // The base method is called on purpose, since the override below throws.
        base.OpenView();
    }

    /// <summary>
    /// Opening without a value object would show the last fight's result or an empty one, so it is
    /// refused.
    /// </summary>
    public override void OpenView() => throw new InvalidOperationException(Word("BattlelResultView_100"));

    /// <param name="result">1 won, 2 lost, 3 drawn; any other leaves the label as it is.</param>
    public static void ShowOutcome(Label title, int result) => (title.Text, title.Color) = result switch
    {
        1 => (Word("PvPDuelResultView_100"), Yellow),
        2 => (Word("PvPDuelResultView_200"), Color.White),
        3 => (Word("PvPDuelResultView_300"), Orange),
        _ => (title.Text, title.Color),
    };

    /// <summary>
    /// The callback runs before the window closes, both for the button and for the end of the
    /// countdown.
    /// </summary>
    public void OnCloseBtnClick()
    {
        closeCallBack?.Invoke();
        CloseView();
    }

    protected override void Init() => autoGoCity.GetOrAdd<BattleResultAutoGoCity>().callBack = OnCloseBtnClick;

    protected override void HandleAfterOpenView()
    {
        for (var i = 0; i < Lines; i++)
        {
            // Past the end of the list the pair is a default one with two nulls, which become
            // empty texts. This also wipes lines left from an earlier result.
            var (label, value) = resultVO.valList.ElementAtOrDefault(i);
            FindInChild<Label>($"lab_{i + 1}")!.Text = label ?? "";
            FindInChild<Label>($"lab_val{i + 1}")!.Text = value ?? "";
        }
        desc.Text = resultVO.desc;
        ShowOutcome(title, resultVO.result);
        title.Object.SetActive(resultVO.isShowResult);
        grid.Show(resultVO.reward ?? []);
    }
}
