namespace Lanternvale.Roads;

/// <summary>Power gems have no panel, so the control is asked directly.</summary>
public sealed class PowerGemsRoads : Road
{
    private static PowerMode Gems => PowerMode.Instance;
    private static PowerControl Control => PowerControl.Instance;

    public void Gems_are_combined_inlaid_fed_and_taken_out()
    {
        AsVeteran();
        Expect(() => Gems.GetBooldPowerTotalValue(), 120u);
        Expect(() => Gems.bagList.Count, 6);
        Expect(() => !Gems.ShowTips);

        Control.request7(PowerGemRules.Ember, 1, 1);
        Toast("PowerControl_200");
        Expect(() => Gems.bagList is [{ powerId: PowerGemRules.Ember }, _, _, _]);
        var ember = Gems.bagList[0].id;
        Control.request4(3, ember);
        Expect(() => Gems.GetEquipEmbedIdList(3) is [PowerGemRules.Spark, PowerGemRules.Ember] && Gems.GetBagPowerIndexById(ember) == -1);

        Control.request6(3, ember, [.. Gems.bagList.Take(2).Select(static gem => new PKeyValue { key = gem.id, val = 1 })]);
        Expect(() => Gems.GetEquipPowerById(ember)?.level == 2 && Gems.bagList.Count == 1);
        Control.request5(8);
        Open(UIGuideConst.UI_GUIDE_STRONGER);
        Expect(() => Text("share/label", beside: "Power Gems"), "320");
        Control.request3(3, [ember]);
        Expect(() => Gems.GetBagPowerById(ember) != null && Gems.GetBooldPowerTotalValue() == 160);
    }

    public void A_refused_removal_keeps_the_gems()
    {
        AsVeteran();
        Until(() => Gems.bagList.Count > 0, 5);
        Push(new PowerRemoveMsg_56_3 { code = No.Goods.Code, list = [Gems.bagList[0].id] });
        Refused(No.Goods);
        Expect(() => Gems.bagList.Count, 6);
    }
}
