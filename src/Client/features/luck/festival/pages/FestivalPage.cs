namespace com.game.module.Festival;

/// <summary>One activity in the festival's window: its tab, its place in the template, and the feature that tells whether it runs.</summary>
public abstract class FestivalPage(FestivalTab tab, string path) : SimpleView
{
    public FestivalTab Tab => tab;
    public string Path => path;

    /// <summary>The update at which <see cref="Runs"/> is asked.</summary>
    public abstract (IMode Mode, int Code)? Report { get; }

    public abstract bool Runs { get; }

    /// <summary>The dot on its tab.</summary>
    public virtual bool HasNews => false;

    protected SysHoliday Row => HolidayCelebrationsMode.RowOf(tab) ?? new();

    protected static uint Now => (uint)ServerTime.Instance.Timestamp;

    public override void Show()
    {
        base.Show();
        if (FindInChild<Label>("time") is { } time && HolidayCelebrationsMode.SpanOf(Row) is var (start, end))
            time.Text = $"{TimeUtil.GetTimemmddHhmm(start)}—{TimeUtil.GetTimemmddHhmm(end)}";
        FindInChild<Label>("tips")?.Text = Row.desc;
    }

    protected static void Recharge(SceneObject _) => MallMainView.Instance.OpenView(MallMainView.OpenType.Pay);

    protected void CountDown(Label label, uint end) =>
        WhileOpen.CountDown(label, Deadline.At(end), static left => left < 1 ? Word("CostView_400") : Word("CostView_300", TimeUtil.GetTimeDdHhmmss(left)));
}
