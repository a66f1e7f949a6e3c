namespace Lanternvale.Roads;

public sealed class TreasureSearchRoads : Road
{
    public void Three_searches_are_made_without_a_panel()
    {
        AsVeteran();
        var mode = TreasureMode.Instance;
        Open(mode.ApplyTreasureInfo);
        Expect(() => mode.TreasureInfo is { remainFindTimes: 3, treasure2: "2" });
        Open(() => mode.ApplyGetTreasure(256 + 2));
        Expect(() => mode.GetTreasureList is [100002] && mode.TreasureInfo.takedTreasure1Id == 2);
        Open(() => mode.ApplyGetTreasure(2));
        Refused(No.AlreadyYours);
        Open(() => mode.ApplyGetTreasure(3));
        Open(() => mode.ApplyGetTreasure(1));
        Expect(() => mode is { GetTreasureList: [100001, 100003], AdditionalAwardId: 100003 });
        Open(mode.ApplyFreshTreasureInfo);
        Expect(() => mode.TreasureInfo is { remainFindTimes: 0, takedTreasure1Id: 0 });
    }
}
