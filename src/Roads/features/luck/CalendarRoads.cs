namespace Lanternvale.Roads;

public sealed class CalendarRoads : Road
{
    public void Today_is_lit_and_the_hour_is_in_view()
    {
        AsVeteran();
        Look(Hero.Clock.Date.DayOfWeek);
        Station("morning");
        Click("ExperienceView/btn_close");

        Advance(TimeSpan.FromSeconds(Hero.Clock.Until(Hero.Clock.WeekEnd() - WorldClock.Hour)));
        Until(() => TimeUtil.GetServerDateTime().DayOfWeek == DayOfWeek.Sunday);
        Wait(2);
        Look(DayOfWeek.Sunday);
        Expect(() => Find<ScrollView>("week/items").Position.Y > 0.99f);
        Station("sunday-night");
    }

    public void Every_hour_of_the_days_list_stands_in_the_calendar()
    {
        AsVeteran();
        var slots = Rows<SysWeekActivityVo>().Select(static slot => TimeSpan.FromSeconds(slot.id)).ToList();
        var missing = from activity in Rows<SysDailyActivityVo>()
            from span in activity.info.Split(", ")
            where span.Contains(':') && !slots.Contains(TimeSpan.Parse(span.Split(" to ")[0]))
            select $"{activity.name} at {span}";
        Expect(() => string.Join(", ", missing), "");
    }

    private void Look(DayOfWeek today)
    {
        Click("btn_lilian");
        Click("togWeek");
        var lit = today == DayOfWeek.Sunday ? 7 : (int)today;
        Expect(() => Find<RowList>("items/Grid") is { Count: > 0 } rows
            && Enumerable.Range(0, 8).All(cell => rows[rows.Count - 1].Get<Sprite>($"cell{cell}").SpriteName == "diban05" == (cell == lit)));
    }
}
