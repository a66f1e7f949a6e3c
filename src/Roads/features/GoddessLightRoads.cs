namespace Lanternvale.Roads;

public sealed class GoddessLightRoads : Road
{
    private const uint Meadow = 10001;

    private static GoddessLightMode Mode => GoddessLightMode.Instance;
    private static SceneObject? Statue => MapParser.Instance.MapObject?.Find(GoddessLightMode.GODDESS_EFFECT_ID);

    public void Her_light_in_town_brings_experience()
    {
        AsVeteran(map: (int)Meadow);
        AwaitLight(GoddessLightMode.Type.MainCity);
        Click("btn_godnessLight");
        Click("btn_go");
        Arrive(GoddessLightMode.Town);
        Expect(() => Mode.IsBlessBegin() && Statue != null);
        Rises(() => Me.exp, () => Wait(2));
        Station("blessed");

        Click("btn_godnessLight");
        Reads("adds/4/value", "15");
        Expect(() => Text("adds/1/value"), "0");
        Rises(() => Mode.exp, () => Wait(1));
        Click("btn_go");
        Toast("GodnessLightMainCityView_100");
        Station("panel");
        Click("GodnessLightMainCityView/btn_close");

        AwaitLight(GoddessLightMode.Type.Over);
        Expect(() => !Mode.IsBlessBegin() && Statue == null);
        Gone("btn_godnessLight");
        Stays(() => Mode.exp, () => Wait(1));
    }

    private void AwaitLight(GoddessLightMode.Type kind)
    {
        while (GoddessRules.Shining(Hero.World) is var (now, ends) && now != kind) Advance(TimeSpan.FromSeconds(ends - Hero.Clock.Now + 1));
        Expect(() => Mode.type, kind);
    }
}
