/*
 * Two ways into the camps: one opens the camp window for members, the other counts down to the end
 * of the double hand-ins.
 */
namespace com.game.module.Camp;

internal sealed class CampButton() : MenuButton(MenuEntry.btn_camp)
{
    protected override void Open()
    {
        if (Camps.CheckMember()) CampView.Instance.OpenView();
    }
}

/// <summary>Leads to the kitchens while hand-ins count double.</summary>
internal sealed class DoubleHelpingsButton() : FeatureButton(BarButton.btn_CampKitchenDouble)
{
    /// <summary>
    /// Worked out anew at each reading, so a new time in CampMode counts at once.
    /// </summary>
    private static Deadline End => Deadline.At(CampMode.Instance.CampKitchenDoubleTime);

    protected override bool IsWanted => !End.IsOver;

    protected internal override void Tick() => CountDown(End, TimeUtil.GetTimeMmss, blankAfter: true);

    protected override void Open() => Camps.GoToWar();
}
