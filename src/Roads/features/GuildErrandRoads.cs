namespace Lanternvale.Roads;

public sealed class GuildErrandRoads : TaskRoad
{
    public void A_member_runs_an_errand_for_devotion()
    {
        AsVeteran(map: Meadow, level: 30);
        Click(Row(TaskType.Guild));
        Hear("The wolves have not paid");
        Station("errand");
        Click("btn_task");
        Until(() => Held(TaskType.Guild) is { IsOffered: false });
        Until(() => GuildMode.Instance.Devotion == 2020, 180);
    }
}
