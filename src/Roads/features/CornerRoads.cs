namespace Lanternvale.Roads;

public sealed class CornerRoads : FightingRoad
{
    private const string Toggle = "bottomright/btn_hide";

    public void The_menu_takes_the_place_of_the_skills()
    {
        AsVeteran(level: 30);
        Station("resting");
        Click(Toggle);
        See("container/btn_renwu");
        Gone("btn_bigjineng");
        Station("menu");
        Click("container/btn_renwu");
        Opened<RoleView>();
    }
}
