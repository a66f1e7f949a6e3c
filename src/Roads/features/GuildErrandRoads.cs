namespace Lanternvale.Roads;

public sealed class GuildErrandRoads : TaskRoad
{
    private const uint Clerk = 100101;

    public void A_member_runs_an_errand_for_devotion()
    {
        AsVeteran(map: Meadow, level: 30);
        Until(() => AppMap.Instance.GetNpcDisplay(Clerk) is { isCreatedModeSucced: true });
        WalkTo(AppMap.Instance.GetNpcDisplay(Clerk)!.GoBase.Transform.Position, near: 2);
        Tap(AppMap.Instance.GetNpcDisplay(Clerk));
        Hear("The wolves have not paid");
        Station("errand");
        Click("btn_task");
        Until(() => Held(TaskType.Guild) is { IsOffered: false });
        Click(Row(TaskType.Guild));
        Until(() => GuildMode.Instance.Devotion == 2020, 180);
    }

    public void Who_leaves_the_guild_is_led_to_its_errand_no_more()
    {
        AsVeteran(level: 30);
        var objective = $"{(int)TaskType.Guild}/tips";
        Reads(objective, "Clerk");
        Hero.LeaveGuild();
        Reads(objective, "TaskNavigator_200");
    }
}
