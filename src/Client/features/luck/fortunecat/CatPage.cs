namespace com.game.module.FortuneCat;

/// <summary>A cat's page: a wheel of eight multipliers and the log of all players' draws. One draw is under way at a time.</summary>
public abstract partial class CatPage<T> : BaseView<T> where T : CatPage<T>, new()
{
    private const int Fields = 8;
    private const float ArrowOffset = 2.5f;

    [Child("record/ScrollView/Table")] protected RowList log;
    [Child("choujiang/skipanim")] private Toggle skipanim;
    [Child("choujiang/bg/bgTexture/arrow")] private SceneObject arrow;
    [Child("choujiang/items/{0}/desc", Fields)] private Label[] ratelist;
    [Child] private Button showDescViewBtn;

    public override ViewLayer layerType => ViewLayer.MiddleLayer;

    public ArrowWheel Wheel { get; private set; } = null!;

    protected static FortunecatMode Mode => FortunecatMode.Instance;

    public void TurnToIndex(int index)
    {
        if (skipanim.Value) OnRotationEnd();
        else Wheel.Spin(index, OnRotationEnd);
    }

    protected abstract void OnRotationEnd();

    protected override void Init()
    {
        Wheel = new(arrow, Fields, WhileOpen, ArrowOffset);
        showDescViewBtn.onClick = _ => RulesView.instance.ShowWindow(panelID);
    }

    /// <param name="times">The key of what follows the number.</param>
    protected void ShowRates(List<PKeyValue> fields, string times)
    {
        foreach (var (label, field) in ratelist.Zip(fields)) label.Text = Multiplier(field.val) + Word(times);
    }

    /// <summary>They travel as ten-thousandths.</summary>
    protected static string Multiplier(uint rate) => FormattableString.Invariant($"{rate / 10_000m}");

    protected static string LogLine(string key, string name, string stake, uint rate, uint goodsId, uint count) => "[9d7354]"
        + Word(key, $"[4958c5]{Verbatim(name)}[-]", $"[f96900]{stake}[-]", $"[f96900]{Multiplier(rate)}[-]", $"[f96900]{count} {GoodsNames.Plain(goodsId)}[-]");
}
