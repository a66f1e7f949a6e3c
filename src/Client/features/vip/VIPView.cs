namespace com.game.module.Vip;

/// <summary>What each VIP level brings.</summary>
[Unbuilt]
public sealed partial class VIPView : BaseView<VIPView>
{
    public void OpenView(int level) { }

    public void loadWeaponModel() { }
}
