namespace Lanternvale.Roads;

/// <summary>The first steps and the main screen, under the channel id of each large edition.</summary>
public sealed class EditionRoads : TaskRoad
{
    public void Mainland() => FirstSteps("000001", static () => !GameConst.IsFantiVer && !GameConst.IsEnglishVer && !GameConst.IsKr);

    public void Traditional_Chinese() => FirstSteps("000401", static () => GameConst.IsFantiVer);

    public void English() => FirstSteps(GameConst.SDK_OFFICIAL_ENGLISH, static () => GameConst.IsEnglishVer);

    public void Korean() => FirstSteps("004001", static () => GameConst.IsKr);

    private void FirstSteps(string channel, Func<bool> isThatEdition)
    {
        Trip.Channel = channel;
        AsNewcomer();
        Expect(isThatEdition);
        Click("btn_go");
        Hear("We put a light in the window");
        Click("btn_task");
        Arrive(Meadow, 120);
        Until(() => Tasks.MainTaskId > 100003, 120);

        Tasks.isAutoTask = false;
        Open(() => Hero.SetLevel(34)); // the editions differ most in the offers that come with levels; at 35 a camp must be chosen
        Wait(3);
        while (IsShown("btn_close")) Click("btn_close");
        Station("main screen");
        Click("btn_beibao");
        Opened<GoodsView>();
    }
}
