namespace Lanternvale.Roads;

public sealed class CornerRoads : FightingRoad
{
    public void The_menu_takes_the_place_of_the_skills()
    {
        AsVeteran(level: 30);
        Station("resting");
        RaiseMenu();
        See("container/btn_renwu");
        Station("menu");
        Click("container/btn_renwu");
        Opened<RoleView>();
    }
}
