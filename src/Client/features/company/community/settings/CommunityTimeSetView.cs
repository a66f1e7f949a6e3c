namespace com.game.module.Community;

public delegate void SetDataCallBack(uint year, uint month, uint day);

/// <summary>Picks a date on three drums. Every month has 31 days here; whoever takes the date judges it.</summary>
public sealed partial class CommunityTimeSetView : WindowView<CommunityTimeSetView>
{
    private const int FirstYear = 1949;

    [Child] private Button btn_ok;
    [Child] private UIWidgetContainer year, month, day;

    private SetDataCallBack? callback;
    private (uint Year, uint Month, uint Day) start = (FirstYear, 1, 1);

    public override string url => "UI/Community/CommunityTimeSetView.assetbundle";

    public void OpenView(SetDataCallBack callback, uint year, uint month, uint day)
    {
        this.callback = callback;
        start = (year, month, day);
        OpenView();
    }

    protected override void Init()
    {
        var years = new Drum(year, start.Year, FirstYear, Profile.Today.Year);
        var months = new Drum(month, start.Month, 1, 12);
        var days = new Drum(day, start.Day, 1, 31);
        btn_ok.onClick = _ =>
        {
            callback?.Invoke(years.Value, months.Value, days.Value);
            CloseView();
        };
    }

    /// <summary>A column of numbers that goes round. Its fifth label shows the chosen one.</summary>
    private sealed class Drum
    {
        private const int Middle = 4;
        private const float PerDrag = 0.5f;

        private readonly Label[] labels;
        private readonly int min, max;
        private float place;

        public Drum(UIWidgetContainer column, uint value, int min, int max)
        {
            labels = [.. column.Object.Children.Select(static child => child.Get<Label>()).OfType<Label>()];
            this.min = min;
            this.max = max;
            place = value;
            column.onDrag = (_, way) => Turn(way.Y > 0 ? PerDrag : -PerDrag);
            column.onScroll = (_, way) => Turn(-Math.Sign(way));
            Turn(0);
        }

        public uint Value => (uint)place;

        private void Turn(float by)
        {
            place = place + by > max ? min : place + by < min ? max : place + by;
            var count = max - min + 1;
            foreach (var (index, label) in labels.Index()) label.Text = $"{min + (Value - min + index - Middle + count) % count}";
        }
    }
}
