namespace Lanternvale.Roads;

public sealed class RenameRoads : Road
{
    public void Each_new_name_takes_a_card()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_CHANGENAME);
        Type("input", "Wren of the Vale");
        Reads("input", "Wrenoft"); // no blanks, and seven letters
        Station("dialog");

        Type("input", "Wren");
        Click("btn_ok");
        Station("question");
        Falls(() => Hero.Count(RenameRules.NameCard), () => Confirm("Wren"));
        Toast("ChangeNameControl_200");
        Closed<ChangeNameView>();
        Expect(() => Me.Name, "Wren");
        See("Wren"); // on the name plate
        Station("renamed");

        Ask("Linnea");
        Refused(RenameRules.NoCard);
        Opened<ChangeNameView>();
    }

    public void Whose_new_name_came_as_the_link_broke_is_not_asked_for_it_again()
    {
        AsVeteran();
        Ask("Wren");
        LoseAnswer<RoleChangeNameMsg_3_7>(() => Confirm("Wren"));
        Expect(() => Me.Name, "Wren");
        Closed<ChangeNameView>();
    }

    public void A_name_that_will_not_do_changes_nothing()
    {
        AsVeteran(stage: hero => hero.World.Create("other", "Wren", job: 1, sex: 1, server: 1));
        Ask("");
        Toast("ChangeNameView_100");
        NotSent("3_8");

        Ask("Wren");
        Refused(RenameRules.NameTaken);
        Opened<ChangeNameView>();
        Station("taken");

        Ask("Linnea");
        Cancel();
        NotSent("3_7");

        Ask("Linnea");
        Hero.Set(RenameRules.NameCard, 0);
        Stays(() => Me.Name, () => Confirm());
        Refused(No.Goods);
    }

    public void A_pet_that_cannot_be_paid_for_leads_to_the_diamonds()
    {
        AsBeginner();
        Open(() => ChangeNameControl.Instance.OpenChangePetNameView(id: 1, price: 50));
        Type("input", "Biscuit");
        Reads("ChangeNameView/money", "50");
        Expect(() => Text("input"), "Biscu");
        Station("pet");
        Click("btn_ok");
        Confirm("GoodsConst_800");
        Closed<ChangeNameView>();
    }

    private static void Opens(ChangeNameView _) => ChangeNameControl.OpenChangeMeNameView();

    private void Ask(string name)
    {
        Open(UIGuideConst.UI_GUIDE_CHANGENAME);
        Type("input", name);
        Click("btn_ok");
    }
}
