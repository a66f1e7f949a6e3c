namespace Lanternvale.Roads;

public sealed class ExplorationRoads : AdventuringRoad
{
    private static ExplorationMode Mode => ExplorationMode.Instance;

    public void Other_ways_are_bought_and_one_is_walked_and_one_swept()
    {
        AsVeteran();
        Join("Exploration");
        Reads("copy_1/title", "The Heather Track");
        Hold("copy_3/question");
        Station("offer");
        Release();
        Falls(() => Hero.Count(Currency.Gold), () => Click("btn_refresh"));
        Expect(() => !Mode.data!.id.SequenceEqual<byte>([1, 3, 5]));
        Click("copy_2/btn_fight");
        Arrive(ExplorationMode.Maps + Mode.data!.id[1]);
        Beat(1);
        Wait(2);
        Station("journey");
        Beat(2);
        Until(IsOpen<CopyAwardView>, 15);
        Open(AwardControl.Instance.AwardEnd);
        Arrive(Town);
        Reads("MianView/count", "9/10");
        Click("copy_1/btn_fight");
        Toast("ExplorationItemView_200");
        Click("copy_1/btn_sd"); // brooms can go while the hero rests
        Falls(() => Brooms.Held, () => Confirm("ExplorationItemView_300"));
        PutRewardAway();
        Reads("MianView/count", "8/10");
    }

    public void A_fall_ends_the_journey()
    {
        AsVeteran();
        Enter(ExplorationMode.Maps + 5);
        Until(() => !Me.IsUnbeatable, 10);
        Me.CurHp = 0;
        Until(IsOpen<CopyFailView>, 10);
        Click("bottom/btn_ok");
        Arrive(Town);
        Expect(() => Me.CurHp > 0);
    }
}
