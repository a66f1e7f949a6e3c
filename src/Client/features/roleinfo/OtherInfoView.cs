namespace com.game.module.Role;

/// <summary>Another player's sheet.</summary>
[Unbuilt]
public sealed partial class OtherInfoView : BaseView<OtherInfoView>
{
    public void OpenView(ulong playerId) { }
}
