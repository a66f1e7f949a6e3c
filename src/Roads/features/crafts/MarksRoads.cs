namespace Lanternvale.Roads;

public sealed class MarksRoads : CraftRoad
{
    private static MarkMode Marks => MarkMode.Instance;

    public void A_mark_is_summoned_set_upgraded_and_another_recycled()
    {
        AsVeteran();
        WalkTo(AppMap.Instance.GetNpcDisplay(NpcIdConst.Identify_Npc)!.GoBase.Transform.Position, near: 3);
        Tap(AppMap.Instance.GetNpcDisplay(NpcIdConst.Identify_Npc));
        Click("Marks");
        Reads("MarkView/price", "Ten cost 100 bound diamonds");
        Station("free");
        Stays(() => Me.bindingDiamond, () => Click("btn_summon"));
        Reads("MarkView/price", "One costs 10 bound diamonds");
        Station("marks");
        Click("hole2/btn");
        Reads("hole2/name", "level 1");
        Falls(() => Marks.wakan, () => Click("hole2/btn"));
        Reads("hole2/name", "level 2");

        Falls(() => Me.bindingDiamond, () => Click("btn_ten"));
        Toast("Summoned 10 times");
        Rises(() => Marks.wakan, () => Click("btn_recycle"));
        Gone("btn_recycle");

        Hero.Set(Currency.Diamonds, 0);
        Hero.Set(Currency.BoundDiamonds, 0);
        Click("btn_summon");
        Refused(No.Diamonds);
        Advance(TimeSpan.FromDays(1));
        Expect(() => Marks.isMarkFree);
    }
}
