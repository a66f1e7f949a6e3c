namespace com.game.module.WeekCalendar;

/// <summary>What takes place when, all week: a page of the activity window.</summary>
[InTemplate(ExperienceView.Template, "week")]
public sealed partial class WeekView : BaseView<WeekView>
{
    [Child("items/Grid")] private RowList gridItems;

    private static List<SysWeekActivityVo> Slots => BaseDataMgr.instance.GetDataListByType<SysWeekActivityVo>();

    public void updateInfos()
    {
        var today = TimeUtil.GetServerDateTime().DayOfWeek;
        gridItems.Show(Slots, (WeekItem row, SysWeekActivityVo slot) => row.SetInfo(slot, today));
    }

    /// <summary>Brings the hour that has begun last into view.</summary>
    public void setPos()
    {
        var now = TimeUtil.GetServerDateTime().TimeOfDay.TotalSeconds;
        if (gridItems.Count > 0) gridItems.ScrollTo(Math.Max(0, Slots.FindLastIndex(slot => slot.id <= now)));
    }

    protected override void HandleAfterOpenView()
    {
        updateInfos();
        setPos();
    }

    protected override void Fill() => updateInfos();
}

/// <summary>One hour of the calendar: the time, and then Monday to Sunday.</summary>
[InTemplate(ExperienceView.Template, "week/items/Grid/item")]
public sealed partial class WeekItem : ListRow
{
    private const int Days = 7;

    [Child("cell{0}", 1 + Days)] private Sprite[] cells;

    public void SetInfo(SysWeekActivityVo vo, DayOfWeek today)
    {
        string[] texts = [TimeUtil.GetTimeDdHhmm((int)vo.id), vo.monday, vo.tuesday, vo.wednesday, vo.thursday, vo.friday, vo.saturday, vo.sunday];
        foreach (var (column, cell) in cells.Index())
        {
            var isToday = column != 0 && (DayOfWeek)(column % Days) == today;
            cell.SpriteName = isToday ? "diban05" : Index % 2 == 0 ? "liebiaodi1" : "liebiaodi2";
            var label = cell.Object.Get<Label>("Label")!;
            label.Text = texts[column];
            label.Color = isToday ? ColorConst.Color1_color : ColorConst.Color4_color;
        }
    }
}
