namespace Lanternvale.Roads;

public sealed class GoddessLightRoads : Road
{
    private const uint Meadow = 10001;

    private static GoddessLightMode Mode => GoddessLightMode.Instance;
    private static SceneObject? Statue =>
        (Me.mapId == QuizMode.Map ? MapParser.Instance.FarLayer1?.Object : MapParser.Instance.MapObject)?.Find(GoddessLightMode.GODDESS_EFFECT_ID);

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
        WalkTo(Statue!.Transform.Position + new Vector3(-3, 0, -1));
        Station("statue");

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

    public void Her_plain_light_in_the_hall_runs_out_and_the_bright_one_follows()
    {
        AsVeteran();
        AwaitLight(GoddessLightMode.Type.Normal);
        Click("btn_act_49");
        Arrive(QuizMode.Map);
        Expect(() => Mode.IsBlessBegin() && Statue != null);
        Falls(() => Mode.blessLeftTime, () => Rises(() => Me.exp, () => Wait(2)));
        WalkTo(Here + new Vector3(-5, 0, 2)); // from where the question does not hide her
        Station("hall");
        Click("addition");
        var plain = Text("adds/0/value");
        Until(() => !Mode.IsBlessBegin(), GoddessRules.PlainSeconds);
        Stays(() => Mode.exp, () => Wait(3));
        var soFar = Mode.exp;

        AwaitLight(GoddessLightMode.Type.Special);
        Expect(() => Mode.IsBlessBegin() && int.Parse(Text("adds/0/value")) > int.Parse(plain));
        Station("bright");
        AwaitLight(GoddessLightMode.Type.MainCity);
        Expect(() => !Mode.IsBlessBegin() && Mode.exp > soFar);
        SignInAgain();
        Expect(() => Mode.exp > soFar);
        AwaitLight(GoddessLightMode.Type.Normal); // the next evening's
        Expect(() => Mode.exp, 0u);
    }

    public void The_halls_light_ends_outside_and_its_panel_tells_of_the_quiz()
    {
        AsVeteran();
        Expect(() => Mode.type, GoddessLightMode.Type.Normal); // told on signing in
        foreach (var isRight in (bool[])[true, false, true]) Push(new QuizQuizAnswerMsg_46_2 { result = isRight });
        Push(new GoddnessLightInfoMsg_75_2 { type = (byte)GoddessLightMode.Type.Normal, restTime = 100, awardExp = 700, blessState = 1, coupleAddition = 1 });
        Expect(() => !Mode.IsBlessBegin()); // outside the hall the client asks for the end by itself
        Open(UIGuideConst.UI_GODNESS_LIGHT);
        Reads("rate/value", "66%");
        Station("quiz");
    }

    private void AwaitLight(GoddessLightMode.Type kind)
    {
        while (GoddessRules.Shining(Hero.World) is var (now, ends) && now != kind) Advance(TimeSpan.FromSeconds(ends - Hero.Clock.Now + 1));
        Expect(() => Mode.type, kind);
    }
}
