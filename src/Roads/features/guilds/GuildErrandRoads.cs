namespace Lanternvale.Roads;

public sealed class GuildErrandRoads : TaskRoad
{
    private const uint Clerk = 100101, Errand = 400001;

    public void A_member_runs_an_errand_for_devotion()
    {
        TakeErrand();
        Click(Row(TaskType.Guild));
        Until(() => GuildMode.Instance.Devotion == 2020, 180);
    }

    public void Who_leaves_the_guild_is_led_to_its_errand_no_more()
    {
        TakeErrand();
        Hero.LeaveGuild();
        Reads(Row(TaskType.Guild, "tips"), "TaskNavigator_200");
    }

    public void The_shoe_asks_before_it_carries_the_hero_away_from_his_fairy()
    {
        AsVeteran(map: Town, level: 30, stage: static hero =>
        {
            TaskRules.StartAt(hero, Errand);
            var errand = hero.Record<TaskBook>().Find(Errand)!;
            errand.Done = errand.Needed();
        });
        Open(UIGuideConst.UI_CONVOY);
        Click("items/0/btnConvoy");
        Confirm();
        Click(Row(TaskType.Guild, "fly"));
        Cancel("BattleView_3200");
    }

    private void TakeErrand()
    {
        AsVeteran(map: Meadow, level: 30);
        Until(() => AppMap.Instance.GetNpcDisplay(Clerk) is { isCreatedModeSucced: true });
        WalkTo(AppMap.Instance.GetNpcDisplay(Clerk)!.GoBase.Transform.Position + System.Numerics.Vector3.UnitZ, near: 0.5f); // from the south it stands under the bar
        Tap(AppMap.Instance.GetNpcDisplay(Clerk));
        Hear("The wolves have not paid");
        Station("errand");
        Click("btn_task");
        Until(() => Held(TaskType.Guild) is { IsOffered: false });
    }
}
